import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkRequest } from '@/core/network/makeNetworkCall'
import { get, post } from '@/core/network/requests'
import { answered, defineRead, listIn } from '@/core/state/defineRequest'
import { getCountryName } from '@/core/utils/countries'
import { type BankRecord, type Beneficiary, BENEFICIARY_TYPE, type CountryRules, QRCountry } from '../shared/vocabulary'

/** The rules of a country by its code; "LOCAL" gives those of the UAE. */
export const getCountryRules = defineRead<string, CountryRules>(
  'GET_LOCAL_COUNTRY',
  (code) => get(Endpoints.GET_COUNTRIES_ENDPOINT(code)),
  {
    needsData: true,
    // The response may not repeat the country.
    response: ({ data }: { data?: CountryRules }, code) => {
      const name = getCountryName(code, 'en')
      return data && { ...(name && { code, name }), ...data }
    },
  },
)

/**
 * The bank of an IBAN in the UAE. If the customer has already saved that beneficiary, the complete record with its
 * `id`.
 */
export type IbanDetails = Pick<Beneficiary, 'accountNumber' | 'serviceTypeCode'> & Partial<Beneficiary>

export const checkIBanAccount = defineRead<{ accountNumber: string; serviceTypeCode: string }, IbanDetails>(
  'CHECK_IBAN_ACCOUNT',
  (asked) => post(Endpoints.FETCH_IBAN_DETAILS_ENDPOINT, asked),
  {
    types: { clear: 'CLEAR_IBAN_ACCOUNT_DETAILS' },
    needsData: true,
    // The response may not repeat the IBAN.
    response: ({ data }: { data?: Partial<Beneficiary> }, asked) => data && { ...asked, ...data },
  },
)

export type BankSearchType = 'iban' | 'swift' | 'routing-code'

export type BankSearch = {
  type: BankSearchType
  value: string
  countryCode?: string
  routingCodeType?: string
  journeyType?: string
}

export type AccountTitleRequest = { accountNumber: string; bankName?: string; bankCode?: string }

export type AccountSearch = {
  payload: BankSearch
  /** Also requests the account holder's name from a bank in Pakistan. */
  pkPayload?: AccountTitleRequest
  isQuickRemit?: boolean
}

export const BANK_NOT_FOUND = 'BANK_NOT_FOUND'
export const ACCOUNT_NOT_FOUND = 'TN-5100'

const notFound = (errorCode: string) => Object.assign(new Error('Nothing was found.'), { errorCode })
const dataOf = async <Data>(request: NetworkRequest) => (await makeNetworkCall<{ data?: Data }>(request)).data?.data

/** The response may not repeat the code that was searched for. */
function withCode(bank: BankRecord, { type, value }: BankSearch): BankRecord {
  if (type === 'swift') return { ...bank, swiftCode: bank.swiftCode || value }
  return type === 'iban' ? bank : { ...bank, routingCode: bank.routingCode || bank.routingNo || value }
}

/** Quick remit has its own directory for India. */
const checkIMTSearchAccountCall = ({ payload, isQuickRemit }: AccountSearch) =>
  isQuickRemit && payload.countryCode === QRCountry.IN && payload.routingCodeType
    ? get(Endpoints.GET_BANK_DETAILS_QR_MODE(payload.routingCodeType.toLowerCase(), payload.value))
    : post(Endpoints.GET_BANK_DETAILS_ENDPOINT, payload)

/** The branches that match an IBAN, a SWIFT code or a routing code. Fails if there are none. */
export const checkIMTSearchAccount = defineRead<AccountSearch, [BankRecord, ...BankRecord[]]>(
  'CHECK_IMT_SEARCH_ACCOUNT',
  async (search) => {
    const { pkPayload } = search
    const [banks, holder] = await Promise.all([
      dataOf<BankRecord[]>(checkIMTSearchAccountCall(search)),
      pkPayload && dataOf<{ accountTitle?: string }>(post(Endpoints.GET_PAKISTAN_BENEFICIARY_NAME, pkPayload)),
    ])
    if (!banks?.length && !(banks && pkPayload)) throw notFound(BANK_NOT_FOUND)
    if (!pkPayload) return answered(banks.map((bank) => withCode(bank, search.payload)))
    if (!holder) throw notFound(ACCOUNT_NOT_FOUND)
    const fullName = holder.accountTitle ?? ''
    // The customer has chosen the bank, so it is used even if the directory lacks it.
    const { bankName = '', bankCode } = pkPayload
    const found = banks.length ? banks : [{ bankName }]
    return answered(found.map((bank) => ({ ...bank, fullName, bankCode: bankCode ?? bank.bankCode })))
  },
)

export const objectToQueryString = (values: Record<string, string | undefined>) =>
  Object.entries(values)
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&')

export type CommonBank = { bankName: string; bankCode: string }

export const fetchCountryBankList = defineRead<{ countryCode: string }, CommonBank[]>(
  'FETCH_COUNTRY_BANK_LIST',
  (query) => get(Endpoints.GET_COUNTRY_BANK_LIST(objectToQueryString(query))),
  { types: { request: 'FETCH_COUNTRY_BANK_LIST' }, needsData: true },
)

export type BeneficiaryCurrency = { code: string; description: string }

/** The same currencies apply to quick remit and to other transfers abroad. */
export const beneficiaryCurrencies = defineRead<void, BeneficiaryCurrency[]>(
  'GET_CURRENCIES',
  () => get(Endpoints.GET_CURRENCIES_ENDPOINT(BENEFICIARY_TYPE.INTERNATINAL)),
  { types: { request: 'GET_CURRENCIES_START' }, response: listIn },
)

export type BankDataField = 'bankNames' | 'state' | 'city' | 'bankBranches'
export type BankDataQuery = { countryCode: string; bankName?: string; state?: string; city?: string }
/** Branches are records, all other entries are names. */
export type BankDataEntry = string | BankRecord

/** The options for one step of the search for a branch, filtered by the previous choices. */
export const getBankData = defineRead<{ field: BankDataField; query: BankDataQuery }, BankDataEntry[]>(
  'FETCH_BANK_DETAILS',
  ({ field, query }) => get(Endpoints.GET_BANK_DATA(`${field}?${objectToQueryString(query)}`)),
  {
    types: { request: 'FETCH_BANK_DETAILS' },
    response: ({ data }: { data?: Record<string, BankDataEntry[]> }, { field }) => data?.[field] ?? [],
  },
)
