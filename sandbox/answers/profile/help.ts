import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { Case, CaseType, requestComplaint } from '../../../src/features/services/complaints/state'
import type {
  Consent,
  ServiceCard,
  ServiceEvaluation,
  submitServiceRequest,
} from '../../../src/features/services/serviceRequests/state'
import { answers, assumed, customers, file, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Card, Customer } from '../../bank/model'
import { cents, DAY, isIban } from '../../bank/numbers'
import { media } from '../../media/serveMedia'

/** Complaints and service requests: cases with a reference, decided by the back office. */

type Filed = Required<Omit<Case, 'resolution' | 'canEscalate'>> &
  Pick<Case, 'resolution'> & { isComplaint: boolean; context?: string }

export const casesOf = remember((_customer: Customer): Filed[] => [])

const complaintTypes: Record<string, string[]> = {
  ACCOUNT: ['TRANSFER_DELAYED', 'WRONG_ENTRY'],
  CARDS: ['UNKNOWN_TRANSACTION', 'CARD_DECLINED'],
  FEES_CHARGES: ['ACCOUNT_CHARGES', 'CREDIT_CARD_CHARGES'],
  ATM: ['CASH_NOT_DISPENSED', 'CARD_RETAINED'],
  SERVICE_QUALITY: ['STAFF', 'APP'],
}

const letterCharges: Record<string, number> = {
  LIABILITY_LETTER_HOME: 85,
  LIABILITY_LETTER_OTHER: 60,
  NO_LETTER_LIABIL: 60,
}
const WITH_VAT = 1.05
const DAYS_TO_ANSWER = 5

function openCase(bank: Bank, customer: Customer, what: Omit<Filed, 'referenceNo' | 'status' | 'createdOn'>) {
  const cases = casesOf(customer)
  const referenceNo = `${what.isComplaint ? 'CP' : 'SR'}${customer.facts.cif.slice(-5)}${String(cases.length + 1).padStart(3, '0')}`
  const filed: Filed = { ...what, referenceNo, status: 'OPEN', createdOn: new Date(bank.clock()).toISOString() }
  cases.unshift(filed)
  return filed
}

const settle = (filed: Filed, status: Case['status'], resolution: string) => () =>
  Object.assign(filed, { status, resolution })

function askToResolve(bank: Bank, customer: Customer, filed: Filed) {
  return bank.backOffice.ask(`Complaint ${filed.referenceNo}`, customer, {
    Resolve: settle(filed, 'RESOLVED', 'We have put this right, and are sorry for the trouble.'),
    Decline: settle(filed, 'DECLINED', 'We have looked into this and found no error on our side.'),
  })
}

/** A complaint can be escalated after a decision, or if there is none in time. */
const canEscalate = ({ isComplaint, status, createdOn }: Filed, now: number) =>
  isComplaint && status !== 'ESCALATED' && (status !== 'OPEN' || now - Date.parse(createdOn) > DAYS_TO_ANSWER * DAY)

customers.give('sara', 'Has a complaint that she can escalate.', (customer, bank) => {
  const description = 'I was charged for a paper statement that I never asked for.'
  const filed = openCase(bank, customer, {
    isComplaint: true,
    caseType: 'FEES_CHARGES',
    caseSubType: 'ACCOUNT_CHARGES',
    description,
  })
  filed.createdOn = new Date(bank.clock() - 12 * DAY).toISOString()
  settle(filed, 'DECLINED', 'The statement was ordered at a branch, so the charge stands.')()
})

answers.on('GET', Endpoints.COMPLAINT_CATEGORY, [], (): CaseType[] =>
  Object.entries(complaintTypes).map(([caseTypeCode, subCaseTypeCodes]) => ({
    caseTypeCode,
    ...assumed({ subCaseTypeCodes }),
  })),
)

answers.on('GET', Endpoints.FETCH_REFRE, [], ({ bank, customer }): Case[] =>
  casesOf(customer).map((filed) => {
    const { caseType, caseSubType, description, referenceNo, status, createdOn, resolution } = filed
    const isLate = canEscalate(filed, bank.clock())
    return {
      caseType,
      caseSubType,
      description,
      referenceNo,
      ...assumed({ status, createdOn, resolution, canEscalate: isLate }),
    }
  }),
)

answers.on('POST', Endpoints.SEND_COMPLAINT, [], ({ bank, customer, body }): ResponseOf<typeof requestComplaint> => {
  body.assumed('caseType', 'caseSubType?', 'compliantContext?', 'description')
  const [caseType, caseSubType] = [body.text('caseType'), body.text('caseSubType', '')]
  if (caseSubType && !complaintTypes[caseType]?.includes(caseSubType))
    refuse('INVALID_REQUEST', 'There is no such kind of complaint.')
  const context = body.text('compliantContext', '')
  if (caseType === 'ACCOUNT' || caseSubType === 'ACCOUNT_CHARGES') customer.account(context)
  if (caseType === 'CARDS' || caseSubType === 'CREDIT_CARD_CHARGES') customer.card(context)
  const filed = openCase(bank, customer, {
    isComplaint: true,
    caseType,
    caseSubType,
    context,
    description: body.text('description'),
  })
  askToResolve(bank, customer, filed)
  return assumed({ referenceNo: filed.referenceNo })
})

answers.on('POST', Endpoints.ESCALATION_COMPLAINT, [], ({ bank, customer, body }): void => {
  body.assumed('referenceNo', 'reason')
  const filed = casesOf(customer).find(({ referenceNo }) => referenceNo === body.text('referenceNo'))
  if (!filed || !canEscalate(filed, bank.clock()))
    return refuse('INVALID_REQUEST', 'This complaint cannot be escalated.')
  if (filed.status !== 'OPEN') askToResolve(bank, customer, filed)
  Object.assign(filed, { status: 'ESCALATED', description: `${filed.description}\n\n${body.text('reason')}` })
})

const services = {
  LETTERS: {
    LIABILITY_LETTER_HOME: 'Home finance liability letter',
    LIABILITY_LETTER_OTHER: 'Liability letter (other)',
    NO_LETTER_LIABIL: 'No liability letter',
    MORE: 'More letters',
  },
  CARDS: { CREDIT_LIMIT_INCREASE: 'Credit limit increase' },
}

answers.on('GET', Endpoints.REQUEST_SERVICE, [], (): CaseType[] =>
  Object.entries(services).map(([caseTypeCode, names]) => ({
    caseTypeCode,
    crmSubCaseTypes: Object.entries(names).map(([subCaseTypeCode, description]) => ({
      caseTypeCode,
      subCaseTypeCode,
      description,
    })),
  })),
)

type Reference = ResponseOf<typeof submitServiceRequest>

answers.on('POST', Endpoints.REQUEST_SERVICE, [], ({ bank, customer, body }): Reference => {
  body.only('caseType', 'caseSubType', 'description')
  const [caseSubType, description] = [body.text('caseSubType'), body.text('description')]
  const charge = cents((letterCharges[caseSubType] ?? refuse('INVALID_REQUEST', 'There is no such letter.')) * WITH_VAT)
  const account = customer.accounts.find(
    ({ currency, status, kind, balance }) =>
      currency === 'AED' && status === 'ACTIVE' && kind !== 'GOAL' && balance >= charge,
  )
  bank.pay(account ?? refuse('TN-4101', 'No account holds the charge.'), charge, 'Letter charge')
  const filed = openCase(bank, customer, { isComplaint: false, caseType: 'LETTERS', caseSubType, description })
  bank.backOffice.ask(`Letter ${filed.referenceNo}`, customer, {
    Issue: settle(filed, 'RESOLVED', 'Your letter is ready at any full-service branch.'),
  })
  return { crmCaseReference: { caseRefNo: filed.referenceNo } }
})

const raisableCards = ({ cards }: Customer) =>
  cards.filter(({ kind, primary, status }) => kind === 'CREDIT' && !primary && status === 'ACTIVE')

const serviceCardOf = ({ id, number, product, limit }: Card): ServiceCard => ({
  id,
  cardNo: number.slice(-4),
  plasticTypeDescription: product.name.toUpperCase(),
  creditLimit: limit,
})

function raiseFor(customer: Customer, id: string) {
  const card = raisableCards(customer).find((one) => one.id === id) ?? refuse('NO_ELIGIBLE_PRODUCTS')
  if (casesOf(customer).some(({ isComplaint, status, context }) => !isComplaint && status === 'OPEN' && context === id))
    refuse('REQUEST_IN_PROGRESS')
  return { card, minLimit: card.limit + 1000, maxLimit: card.limit * 2 }
}

const consentTo = (what: string): Consent => ({
  title: `${what}.title`,
  description: `${what}.description`,
  infoTitle: `${what}.infoTitle`,
  infoDescription: `${what}.infoDescription`,
})

answers.on('POST', Endpoints.REQUEST_SERVICE_DETAILS, [], ({ customer, body }): ServiceEvaluation => {
  body.assumed('caseTypeCode', 'subCaseTypeCode', 'productId?')
  const cards = raisableCards(customer)
  const chosen = body.text('productId', '')
  if (!chosen && cards.length > 1) return { productSelection: assumed({ cards: cards.map(serviceCardOf) }) }
  const { card, ...range } = raiseFor(customer, chosen || (cards[0]?.id ?? ''))
  return {
    tnc: { title: 'title', consents: ['bureau', 'statements'].map(consentTo) },
    details: assumed({ card: serviceCardOf(card), ...range }),
  }
})

answers.on('POST', Endpoints.SUBMIT_SERVICE_REQUEST, [], ({ bank, customer, body }): Reference => {
  body.assumed('caseTypeCode', 'subCaseTypeCode', 'productId', 'creditLimitIncrease', 'iban')
  const { card, minLimit, maxLimit } = raiseFor(customer, body.text('productId'))
  const newLimit = body.number('creditLimitIncrease')
  if (newLimit < minLimit || newLimit > maxLimit || !isIban(body.text('iban'))) refuse('INVALID_REQUEST')
  const filed = openCase(bank, customer, {
    isComplaint: false,
    caseType: 'CARDS',
    caseSubType: 'CREDIT_LIMIT_INCREASE',
    context: card.id,
    description: `AED ${newLimit.toLocaleString('en')}`,
  })
  bank.backOffice.ask(`Higher credit limit ${filed.referenceNo}`, customer, {
    Approve: () => {
      card.limit = newLimit
      settle(filed, 'RESOLVED', 'Your new limit is ready to use.')()
    },
    Decline: settle(filed, 'DECLINED', 'We can’t raise your limit at the moment.'),
  })
  return assumed({ crmCaseReference: { caseRefNo: filed.referenceNo }, slaValue: 3 })
})

const complaintsPage = `<!doctype html><meta name="viewport" content="width=device-width"><title>Complaints</title>
<body style="font-family: sans-serif; line-height: 1.5; margin: 24px"><h2>How we handle complaints</h2>
<p>We answer every complaint within ${DAYS_TO_ANSWER} working days.</p>
<p>If our answer doesn’t satisfy you, escalate it in the app. After that you may turn to the Central Bank.</p>
<div lang="ar" dir="rtl"><h2>كيف نتعامل مع الشكاوى</h2>
<p>نرد على كل شكوى خلال ${DAYS_TO_ANSWER} أيام عمل.</p>
<p>إذا لم يُرضِك ردّنا فصعّد شكواك من التطبيق، ويمكنك بعد ذلك التوجه إلى المصرف المركزي.</p></div>`

media.data(/^site\/complaints$/, () => file(complaintsPage, 'text/html; charset=utf-8'))
