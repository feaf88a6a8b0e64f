import { BankAccountType } from '@/features/beneficiaries/shared/vocabulary'
import type { NriAccount, NRIPhase2Status, Phase1Eligibility, Phase2Account, Phase2Eligibility } from './state'

export function phase1EntryOf({ eligible, account }: Phase1Eligibility) {
  if ((eligible && !account?.status) || account?.status === 'EXPIRED') return 'tile'
  return eligible && account?.number ? 'tracker' : undefined
}

export function phase2EntryOf({ eligible, account: [first] = [] }: Phase2Eligibility) {
  if (first ? !first.customerStatus : eligible) return 'tile'
  return eligible ? 'tracker' : undefined
}

const UNFINISHED = ['ACCOUNT_INITATED', 'API_CALLED', 'ONBOARDING_STARTED', 'ONBOARDING_FINISHED']

/** Maps the partner's statuses to the four that the customer sees. */
export function displayStatusOf({ customerStatus, accountStatus }: Phase2Account = {}): NRIPhase2Status | undefined {
  if (customerStatus === 'ACTIVE' && accountStatus === 'ACTIVE') return 'ACTIVATED'
  if (customerStatus === 'STREAMING_FINISHED' || customerStatus === 'AGENT_VERIFIED') return 'CREATED'
  if ([customerStatus, accountStatus].some((status) => status === 'AUDITOR_REJECTED' || status === 'FAILED'))
    return 'REJECTED'
  return UNFINISHED.includes(customerStatus ?? '') ? 'INITIATED' : customerStatus
}

const addNriBeneficiaryParams = {
  bankCountry: 'India',
  bankCountryISO: 'IN',
  bankName: 'Vuvudad BK',
  addressLine3: 'UNITED ARAB EMIRATES',
  addressCountry: { code: 'AE', name: 'UNITED ARAB EMIRATES', nativeCurrency: 'AED' },
  beneficiaryAccountType: BankAccountType.INDIVIDUAL,
  routingCodeType: 'IFSC',
  bankSearchType: 'ACCOUNT',
} as const

export const beneficiaryOf = ({
  number = '',
  name = '',
  city = '',
  state = '',
  uaeAddress = '',
  ifscCode = '',
}: NriAccount) => ({
  ...addNriBeneficiaryParams,
  accountNumber: number,
  bankCity: city,
  bankState: state,
  addressLine1: uaeAddress,
  addressLine2: '',
  fullName: name,
  nickname: name,
  routingCode: ifscCode,
})
