import english from 'i18n-iso-countries/langs/en.json'
import { useTranslation } from 'react-i18next'
import { currentLanguage } from '@/core/i18n/texts'
import '@/core/journey/texts'
import { getCountryName } from '@/core/utils/countries'
import { CountryMark } from './CountryCard'
import type { Country } from './countries'
import { PickField, type PickFieldProps } from './PickList'
import { textsOfCountry } from './search'

const world: Country[] = Object.keys(english.countries).map((code) => ({
  code,
  name: getCountryName(code, 'en') ?? code,
}))
const titleOf = ({ code, name }: Country) => getCountryName(code) ?? name

type Props = Omit<PickFieldProps<Country>, 'items' | 'titleOf'> & {
  /** The bank's own list. Defaults to all countries. */
  countries?: readonly Country[] | null
  /** The codes of countries that are chosen elsewhere in the form. */
  taken?: readonly string[]
}

/**
 * A form field for a country. The customer sees its name in their language, and `onChange` gets its code and its
 * English name.
 */
export function CountryField({ countries = world, taken = [], ...field }: Props) {
  const { t } = useTranslation()
  const { compare } = new Intl.Collator(currentLanguage())
  return (
    <PickField
      items={countries && [...countries].sort((one, other) => compare(titleOf(one), titleOf(other)))}
      titleOf={titleOf}
      keywordsOf={textsOfCountry}
      iconOf={({ code }) => <CountryMark code={code} size={30} />}
      whyNot={({ code }) => code !== field.value?.code && taken.includes(code) && t('journey.pick.alreadyAdded')}
      {...field}
    />
  )
}
