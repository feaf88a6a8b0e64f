import { useRead } from '@/core/state/useRead'
import { type CountryRules, QRCountry, TransferType } from '../shared/vocabulary'
import { getCountryRules } from './state'

const known: CountryRules = {
  code: QRCountry.AE,
  name: 'United Arab Emirates',
  nativeCurrency: 'AED',
  iban: { length: 23, required: true },
}

/**
 * An account in the UAE can be added even if the country's rules can't be fetched, because the bank checks it anyway.
 */
export const useUaeRules = (): CountryRules => ({ ...known, ...useRead(getCountryRules, TransferType.LOCAL).response })
