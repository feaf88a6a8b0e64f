import type { ComponentProps } from 'react'
import { TextField } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { CountryField } from '@/core/lists/CountryField'
import { countriesWithout, countryEntry } from './countries'

type CountryProps = FieldBoxProps & {
  label: string
  value: string
  onChange: (code: string) => void
  /** Country codes that aren't offered, e.g. because they are listed already. */
  without?: readonly string[]
  taken?: readonly string[]
}

/** A country field with the two-letter code as its value. */
export const CountryCodeField = ({ value, onChange, without, ...field }: CountryProps) => (
  <CountryField
    {...field}
    countries={without && countriesWithout(without).map(({ code, title }) => ({ code, name: title }))}
    value={value ? { code: value, name: countryEntry(value).title } : null}
    onChange={({ code }) => onChange(code)}
  />
)

/** A field for an amount that is declared, not paid. */
export const DirhamField = (props: ComponentProps<typeof TextField>) => (
  <TextField format="amount" prefix="AED" returnKeyType="done" {...props} />
)

/** Its value is the nine digits after the country code, however the number is typed or pasted. */
export const MobileField = (props: ComponentProps<typeof TextField>) => (
  <TextField prefix="+971" keyboardType="phone-pad" maxLength={9} {...props} />
)
