import type { SavedApplication } from '../../../src/features/casa/onboarding/savedApplication'
import { assumed, controls, type OpenRequest, refuse, remember } from '../../answering'
import type { Applicant, Bank } from '../../bank/Bank'
import type { ShownDocument } from '../../bank/specimens'

export type Application = {
  appRefId: string
  mobile: string
  email: string
  /** Stays the same between visits, and so does the person on the documents. */
  applicant: Applicant
  saved: SavedApplication
  document?: ShownDocument
}

const HALF_FINISHED = { mobile: '971557654321', email: 'dana@example.com' }

export const newApplication = (
  bank: Bank,
  mobile: string,
  email: string,
  saved: SavedApplication = {},
): Application => ({
  appRefId: `AO${mobile.slice(-9)}`,
  mobile,
  email,
  applicant: bank.applicant(),
  saved,
})

/** The applications for a first account, by mobile number. */
export const applications = remember((bank: Bank) => {
  const { mobile, email } = HALF_FINISHED
  const saved = {
    employmentDetailsDto: {
      businessType: '1',
      companyName: 'Marsa Trading',
      designation: 'Accountant',
      salary: 18_000,
      isSalaryTransferred: true,
      otherMonthlyIncome: true,
      otherIncomeSource: { rentalIncome: true, otherIncomeAmount: 2500 },
    },
    selectedProdCode: 'ICRCOB',
  }
  return new Map([[mobile, newApplication(bank, mobile, email, saved)]])
})

controls.show('Applications for a first account', (bank) =>
  [...applications(bank).values()].map(({ mobile, email, saved }) => ({
    text: `${mobile.slice(3)}, ${email}: ${saved.accountCreated ? 'the account is open' : 'can be resumed'}`,
  })),
)

/** The saved steps for a returning applicant. Undefined until the employment details are saved. */
export function savedIn({ saved }: Application): SavedApplication | undefined {
  const { countryOfBirth, accountCreated, appointment, ...steps } = saved
  return steps.employmentDetailsDto && { ...steps, ...assumed({ countryOfBirth, accountCreated, appointment }) }
}

type Proof = { to: string; challengeToken: string; isProved: boolean }

/** The contact details verified so far with this token. */
export const visitOf = remember((_applicant: Applicant): { mobile?: Proof; email?: Proof } => ({}))

/** The application of an applicant whose mobile number and email address are both verified. */
export function provenApplication({ bank, applicant }: Pick<OpenRequest, 'bank' | 'applicant'>) {
  const { mobile, email } = visitOf(applicant)
  const application = mobile?.isProved && email?.isProved ? applications(bank).get(mobile.to) : undefined
  return application ?? refuse('INVALID_REQUEST', 'The mobile number and the e-mail address must be proved first.')
}

/** The same, but only while its steps can still be changed. */
export function openApplication(request: Pick<OpenRequest, 'bank' | 'applicant'>) {
  const application = provenApplication(request)
  if (application.saved.accountCreated) refuse('E_CASA_COMPLETED_STATUS_NOT_ALLOWED', 'The account is open already.')
  return application
}
