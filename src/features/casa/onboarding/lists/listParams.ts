import type { ReactNode } from 'react'
import type { CountryEntry } from '@/features/applicant/countries'
import type { Choice } from '@/features/applicant/wealth/wealth'

type List = { title?: string; searchRequired?: boolean }

export type TypeListParams = List & {
  data?: (Choice & { icon?: ReactNode })[]
  dataType?: string
  onItemTypeSelected?: (entry: Choice, dataType?: string) => void
}

export type CountryListParams = List & {
  data?: CountryEntry[]
  alreadyselectedCountries?: CountryEntry[]
  args?: unknown
  onCountrySelected?: (country: CountryEntry, args?: unknown) => void
}

export type SearchTextParams = List & {
  dataType?: string
  onItemTypeSelected?: (text: string, dataType?: string) => void
}
