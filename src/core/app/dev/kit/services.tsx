/*
 * Puts two searchable pickers, two checkable items, formatted sample values and two views of terms
 * in one column. Each picker reports through onSelect into state here and gets the choice back as
 * selected. The country picker also has a flag that follows whether its last report carried a
 * choice.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { CheckableListItem } from '@/core/lists/older/CheckableListItem'
import { CountrySelect } from '@/core/lists/older/CountrySelect'
import type { Country } from '@/core/lists/countries'
import { SearchListSelect } from '@/core/lists/older/SearchListSelect'
import type { Entry } from '@/core/lists/searchList'
import { Endpoints } from '@/core/network/endpoints'
import { TermsAndConditions } from '@/core/terms/older/TermsAndConditions'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { formatCurrency, getCurrencyFormattedString } from '@/core/utils/amounts'
import { DateFormat, formatTimeToAmPm, getFormattedDate } from '@/core/utils/dates'

/**
 * Built once when the module loads, and used as the address from which the company picker takes
 * its list. The entries are expected under allCountries and searched by name.
 */
const banks = Endpoints.GET_COUNTRIES_ENDPOINT('INFT')

/** The pickers that forms share, the formatters and the terms. */
export default function ServicesSection() {
  // Undefined until the first choice, which leaves the picker with its default label.
  const [country, setCountry] = useState<Country>()
  // Passed to the country picker as initialLoad.
  const [open, setOpen] = useState(false)
  // The picker allows free text, so what arrives here need not come from the loaded list.
  const [entry, setEntry] = useState<Entry>()
  const [checked, setChecked] = useState(true)
  return (
    <View style={{ gap: 16 }}>
      <CountrySelect
        label="Country"
        defaultLabel="Select a country"
        valueProp="name"
        showLabelInternally
        goBackOnInputClick={false}
        selected={country}
        initialLoad={open}
        countryContainerHeaderProps={{ title: 'Add a beneficiary', progress: 0.3 }}
        onSelect={(chosen) => {
          // A country turns the flag off, and a call without one turns it on.
          setOpen(!chosen)
          // A call without a country keeps the earlier choice instead of clearing it.
          if (chosen) setCountry(chosen)
        }}
      />
      <SearchListSelect
        label="Company"
        defaultLabel="Select your company"
        showLabelInternally
        allowFreeText
        selected={entry as Record<string, unknown>}
        searchListProps={{ url: banks, apiResponseKey: 'allCountries', searchItemKey: 'name', formTitle: 'Company' }}
        onSelect={setEntry}
      />
      <CheckableListItem
        checked={checked}
        title="I am a resident of the UAE"
        desc="You have an Emirates ID"
        onSelect={() => setChecked(!checked)}
      />
      <CheckableListItem fullBorder title="I pay tax in another country" />
      <Text>{['AED', 'KWD', 'JPY', 'XAU'].map((code) => getCurrencyFormattedString(1234.567, code)).join(' · ')}</Text>
      <Text>{`${formatCurrency(-1234.5, 'AED')} · ${getFormattedDate('2026-12-05', DateFormat.DO_MM_YYYY)} · ${formatTimeToAmPm('14:30')}`}</Text>
      <TNCViewer tncType="e-statement" />
      <View style={{ height: 360 }}>
        <TermsAndConditions tncType="m2m" buttonText="Agree and continue" />
      </View>
    </View>
  )
}
