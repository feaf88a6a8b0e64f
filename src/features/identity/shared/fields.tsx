import { useTranslation } from 'react-i18next'
import { rules, SelectField } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { translate } from '@/core/i18n/texts'
import { RegEx } from '@/core/utils/validators'

/** The bank stores names and addresses in English. */
export const inLatinLetters = () =>
  rules.matches(new RegExp(RegEx.PROFILE_ADDRESS), translate('codes.oza.shared.latinOnly'))

const emiratesInUAE = ['Abu Dhabi', 'Ajman', 'Dubai', 'Fujairah', 'Ras Al Khaimah', 'Sharjah', 'Umm Al Quwain'] as const

/** Its value is the emirate's English name. */
export function EmirateField(
  field: FieldBoxProps & { label: string; value: string; onChange: (emirate: string) => void },
) {
  const { t } = useTranslation()
  return (
    <SelectField
      options={emiratesInUAE.map((value) => ({
        value: value as string,
        label: t(`codes.oza.shared.emirates.${value}`),
      }))}
      {...field}
    />
  )
}
