import { AvatarText } from '@/core/components/chips/AvatarText'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { Text } from '@/core/components/typography/Text'
import { getFlag } from '@/core/utils/flags'
import type { Country } from './countries'
import { nameOf } from './search'

const grey = { backgroundColor: '#dde0e9' }

/** A country's flag, or its code if there is no flag. */
export function CountryMark({ code, size }: { code: string; size: number }) {
  const flag = getFlag(code)
  if (typeof flag !== 'string') return <flag.default width={size} height={size} />
  return flag ? <AvatarText label={[...flag].join(' ')} size={size} color="#313131" style={grey} /> : null
}

type Props = { country: Country; onSelectCountry: (country: Country) => void }

export const CountryCard = ({ country, onSelectCountry }: Props) => (
  <ActionItem
    size="xs"
    left={<CountryMark code={country.code} size={40} />}
    middle={
      <>
        <Text bold>{nameOf(country)}</Text>
        <Text grey variant="paragraph5">
          {country.code}
        </Text>
      </>
    }
    accessibilityLabel={nameOf(country)}
    onSelect={() => onSelectCountry(country)}
  />
)
