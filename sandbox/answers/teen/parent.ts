/*
 * Answers a parent's requests about her children's accounts, cards, goals, tasks and money. The
 * handlers find the child through `childIn` and leave the child's records to the family module.
 * Payments take two routes: approving a task or request goes through `decideTask` or
 * `decideRequest`, while transfers and pocket money go through `payChild` into the order book.
 * Both take the paying account from `sourceIn` and check the transaction number first, but mark it
 * as used only after the payment has gone through.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ChildCards, PimNotification, Receipt } from '../../../src/features/oza/pim/parent/state'
import { TaskTypes } from '../../../src/features/oza/pim/shared/constants'
import type { Goal, TaskList } from '../../../src/features/oza/pim/shared/types'
import type { AccountProduct } from '../../../src/features/products/holdings/types'
import { STANDING_INSTRUCTION } from '../../../src/features/transfers/shared/vocabulary'
import { answers, assumed, type CustomerRequest, customers, refuse } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { checkKyc } from '../../bank/kyc'
import type { Customer } from '../../bank/model'
import { checkTransactionNumber, freezeOf } from '../../bank/sources'
import { dayOf } from '../../bank/statement'
import { OWN_BANK } from '../beneficiaries/directory'
import { addBeneficiary, beneficiariesOf, beneficiaryOf, personAt } from '../beneficiaries/list'
import { accountOf, cardOf } from '../dashboard'
import { carryOut, type Instruction, schedule } from '../transfers/book'
import { morningOf } from '../transfers/initiate'
import {
  activeAccountOf,
  assignTask,
  childOf,
  childrenOf,
  decideRequest,
  decideTask,
  goalsOf,
  isActivated,
  primaryOf,
  searchTasks,
  teenOf,
} from './family'

/** The endpoints with which a parent sees and manages her children's accounts. */

customers.give(
  'hessa',
  'Sets Zayed tasks, answers his requests and pays him pocket money, which runs as the clock moves on.',
)

/**
 * The child is looked up among those of the asking customer, so the number in the body is not
 * enough by itself. Task requests carry it in `assignedTo` instead of `teenCif`.
 */
const childIn = ({ bank, customer, body }: CustomerRequest, field = 'teenCif') =>
  childOf(bank, customer, body.text(field))

/**
 * Decides both whether the accounts answer offers an application and whether the onboarding
 * accepts one, so the two cannot disagree about the segments.
 */
export const mayOpenForChild = ({ facts }: Customer) => ['OZA', 'OZA_SIMPLE', 'OZA_BUDGET'].includes(facts.segment)

const accountsOf = (child: Customer) =>
  child.accounts.map((account): AccountProduct => {
    const { status, ...details } = accountOf(child, account)
    // The account's own status is taken out of the details and put back only for an activated
    // child; until then each account shows `PENDING_ACTIVATION`, whatever its real status.
    return {
      ...details,
      ...assumed({ status: isActivated(child) ? status : 'PENDING_ACTIVATION' }),
      customerName: child.facts.name,
      gender: child.facts.gender === 'M' ? 'Male' : 'Female',
      avatarLink: teenOf(child).avatarLink,
    }
  })

answers.on(
  'GET',
  Endpoints.OZA_PIM_ACCOUNTS,
  [],
  ({ bank, customer }): { accounts: AccountProduct[]; ozaPimEligible: boolean } => ({
    accounts: childrenOf(bank, customer).flatMap(accountsOf),
    ozaPimEligible: mayOpenForChild(customer),
  }),
)

answers.on(
  'POST',
  Endpoints.OZA_PIM_CHILD_CARD_SUMMARY,
  [],
  (request): ChildCards => ({
    products: { debitCard: childIn(request).cards.map(cardOf) },
  }),
)

answers.on('POST', Endpoints.OZA_PIM_SAVING_GOALS, [], (request): Goal[] => goalsOf(childIn(request)))

// Tasks and requests

answers.on(
  'POST',
  Endpoints.OZA_PIM_CHALLENGES,
  [],
  (request): TaskList => searchTasks(childIn(request, 'assignedTo'), request.body),
)

answers.on('POST', Endpoints.OZA_PIM_ASSIGN_CHALLENGES, [], (request): void => {
  const { bank, body } = request
  body.only('name', 'description?', 'reward', 'deadline?', 'assignedTo', 'taskType')
  // Trimming turns a name of blanks into an empty one, which is refused below. A missing deadline
  // becomes an empty text here, skips the date check and is stored as `undefined`.
  const [name, reward, deadline] = [body.text('name').trim(), body.number('reward'), body.text('deadline', '')]
  const taskType = Object.values(TaskTypes).find((type) => type === body.text('taskType'))
  // `!(reward > 0)` also catches `NaN`, which `reward <= 0` would let through. A deadline of today
  // is accepted. The days are compared as text, which follows the calendar only while both are
  // written with the year first.
  if (!name || !taskType || !(reward > 0) || (deadline && deadline < dayOf(bank.clock())))
    refuse('INVALID_REQUEST', 'This is no task.')
  assignTask(bank, childIn(request, 'assignedTo'), {
    name,
    reward,
    taskType,
    description: body.text('description', ''),
    deadline: deadline || undefined,
  })
})

/**
 * Collects what the parent still has to decide: tasks the child has completed, then money requests
 * still pending. It feeds the notifications and also serves as the check on approvals, so a change
 * to these filters changes what can be paid.
 */
function waitingOf(child: Customer): PimNotification[] {
  const { tasks, requests } = teenOf(child)
  return [
    ...tasks
      .filter(({ status }) => status === 'COMPLETED')
      .map(
        ({ taskId, reward, name, description, comment }): PimNotification => ({
          id: taskId,
          type: 'TASK',
          amount: reward,
          name,
          ...assumed({ description, comment }),
        }),
      ),
    ...requests
      .filter(({ status }) => status === 'PENDING')
      .map(
        ({ id, amount, description }): PimNotification => ({
          id,
          type: 'MONEYREQUEST',
          amount,
          ...assumed({ description }),
        }),
      ),
  ]
}

answers.on('POST', Endpoints.OZA_PIM_NOTIFICATIONS, [], (request): { notifications: PimNotification[] } => ({
  notifications: waitingOf(childIn(request)),
}))

/**
 * Gives the account to pay from, or refuses if the parent's KYC check fails, the account is not in
 * AED or its debits are frozen.
 */
function sourceIn({ customer, body }: CustomerRequest) {
  const account = customer.account(body.text('fromAccount'))
  checkKyc(customer)
  return account.currency === 'AED' && !freezeOf(account).debits
    ? account
    : refuse('TN-5001', 'This account cannot pay.')
}

// Tasks and money requests share one handler and differ only in the function that carries out the
// decision.
for (const [endpoint, decide] of [
  [Endpoints.OZA_PIM_ACTION_CHALLENGES, decideTask],
  [Endpoints.OZA_PIM_ACTION_APPROVE_MONEY_REQUEST, decideRequest],
] as const)
  answers.on('POST', endpoint, [], (request): Receipt => {
    const { bank, customer, body } = request
    body.assumed('teenCif', 'id', 'status', 'amount?', 'fromAccount?', 'finTxnNo?')
    const [child, id, status] = [childIn(request), body.text('id'), body.text('status')]
    // A rejection moves no money, so it is settled before the amount, account and transaction
    // number are looked at; those fields may be absent. The decision may return nothing, hence the
    // optional reference.
    if (status === 'REJECTED') return assumed({ transactionRefNo: decide(bank, child, id)?.reference })
    // The amount must equal the one that waits: a task with a reward of 50 cannot be approved with
    // 40. An id that is not waiting yields `undefined`, which equals no number and is refused too.
    if (status !== 'APPROVED' || waitingOf(child).find((one) => one.id === id)?.amount !== body.number('amount'))
      refuse('INVALID_REQUEST', 'Nothing of this amount waits for a decision.')
    // The number is checked before the payment but used up after it. If `decide` or `sourceIn`
    // refuses, `useNumber` is never reached and the number is not spent on a failed attempt.
    const useNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
    const paid = decide(bank, child, id, sourceIn(request))
    useNumber()
    return assumed({ transactionRefNo: paid?.reference })
  })

// Money. Payments are recorded like other transfers, so that the parent finds them in the history and can stop pocket
// money.

/** Returns the child's entry in the parent's beneficiaries, created on first use, without a cooling period. */
function payeeOf(bank: Bank, parent: Customer, child: Customer) {
  const { number } = primaryOf(child)
  const payee =
    beneficiariesOf(parent).find(({ accountNumber }) => accountNumber === number) ??
    addBeneficiary(parent, personAt(OWN_BANK, 'WAVA', child.facts.name, number), bank.clock())
  // Applies to an existing entry as well as a new one. The entry is changed in place, so the
  // parent's list holds the same object that is returned.
  return Object.assign(payee, { activeFrom: 0 })
}

answers.on('POST', Endpoints.OZA_PIM_FETCH_TEEN_BENE_ID, [], (request): { beneId: string } => ({
  beneId: payeeOf(request.bank, request.customer, childIn(request)).id,
}))

/** Carries out a payment to a child, only once even if it is sent twice. */
function payChild(request: CustomerRequest, place: (instruction: Instruction) => { reference: string }): Receipt {
  const { customer, body } = request
  const useNumber = checkTransactionNumber(customer, body.text('finTxnNo'))
  const beneficiary = beneficiaryOf(customer, body.text('beneId'))
  // The beneficiary comes from the parent's whole list, so its account must be compared with the
  // child's; otherwise this endpoint would pay any saved beneficiary.
  if (beneficiary.accountNumber !== activeAccountOf(childIn(request)).number)
    refuse('INVALID_REQUEST', 'This is somebody else.')
  // `place` either pays at once or records a standing instruction. A refusal inside it leaves this
  // function before the number is used up.
  const { reference } = place({
    kind: 'WAVA',
    source: sourceIn(request),
    beneficiary,
    amount: body.number('amount'),
    currency: 'AED',
  })
  useNumber()
  return { transactionRefNo: reference }
}

answers.on('POST', Endpoints.OZA_PIM_PARENT_TEEN_MONEY_TRANSFER, [], (request): Receipt => {
  request.body.assumed('teenCif', 'beneId', 'fromAccount', 'amount', 'finTxnNo')
  // `carryOut` runs the checks of the order book and refuses if the money is not there, before
  // anything is debited.
  return payChild(request, (instruction) => carryOut(request.bank, request.customer, instruction))
})

/**
 * Translates the app's words into the frequencies of the order book. The cast at the lookup only
 * satisfies the key type; any other text finds nothing and is refused.
 */
const frequencies = new Map([
  ['WEEK', 'WEEKLY'],
  ['MONTH', 'MONTHLY'],
] as const)

answers.on('POST', Endpoints.OZA_PIM_SCHEDULE_POCKET_MONEY, [], (request): Receipt => {
  const { bank, customer, body } = request
  body.assumed('teenCif', 'beneId', 'fromAccount', 'amount', 'finTxnNo', 'frequency', 'startDate', 'endDate')
  // The end is inclusive: weekly money whose last morning is 14 days after the first runs on days
  // 0, 7 and 14, three times. `schedule` refuses a start that is not in the future or an end
  // before the start.
  const when = {
    starts: morningOf(body.text('startDate')),
    ends: morningOf(body.text('endDate')),
    frequency: frequencies.get(body.text('frequency') as 'WEEK') ?? refuse('INVALID_REQUEST', 'This is no frequency.'),
  }
  return payChild(request, (instruction) =>
    schedule(bank, customer, { ...instruction, note: 'Pocket money' }, STANDING_INSTRUCTION, when),
  )
})
