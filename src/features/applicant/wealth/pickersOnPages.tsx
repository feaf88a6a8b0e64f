import type { ReactNode } from 'react'
import { ChoicePageField } from '@/core/lists/ChoicePage'
import { getCountryName } from '@/core/utils/countries'
import type { Pickers } from './forms'
import type { Choice } from './wealth'

type Pages = {
  openList: (list: { title: string; data: (Choice & { icon?: ReactNode })[] }, choose: (entry: Choice) => void) => void
  openCountries: (title: string, choose: (country: { code: string }) => void) => void
}

/** The pickers for a journey that shows its lists on separate pages. */
export const pickersOnPages = ({ openList, openCountries }: Pages): Pickers => ({
  List: ({ options, value, onChange, ...field }) => {
    const data = options.map(({ value: key, label: title, icon }) => ({ key, title, icon }))
    return (
      <ChoicePageField
        {...field}
        value={data.find(({ key }) => key === value)?.title}
        onPress={() => openList({ title: field.label, data }, ({ key }) => onChange(key))}
      />
    )
  },
  Country: ({ value, onChange, ...field }) => (
    <ChoicePageField
      {...field}
      value={getCountryName(value)}
      onPress={() => openCountries(field.label, ({ code }) => onChange(code))}
    />
  ),
})
