/*
 * Manages cards after they are issued: activation, PIN, temporary lock, replacement, and limits on
 * countries, merchants and amounts. Most actions exist at two endpoints, one for the customer's
 * own cards and one for a child's, and share a single handler that receives the card with its
 * holder. Changes go straight into the card or into data remembered per card. Blocking ties these
 * together, as it has to carry that data over to the new card.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { Reason } from '../../../src/features/cards/blocking/state'
import type { Blockable, Continent, LimitControls, temporaryLockInit } from '../../../src/features/cards/control/state'
import { answers, assumed, controls, type CustomerRequest, refuse, remember, type Unread } from '../../answering'
import { countryName } from '../../bank/countries'
import type { Card, Customer } from '../../bank/model'
import { factsOfCard, issueCard } from '../../bank/products'
import { readPin } from '../../crypto/keys'
import { autopayOf, cashbackOf, dealsOf, payProtectOf, pinOf } from './holding'
import { planAutopay } from './payments'

/** Activation, PIN, lock, blocking and limits: of the customer's own cards and, by other endpoints, of a child's. */

type Holder = { holder: Customer; card: Card }

/**
 * Searches for a customer whose parent is the logged-in one and who has the card with this id. A
 * card of anyone else is refused the same way as one that doesn't exist.
 */
function childsCard({ bank, customer, body }: CustomerRequest): Holder {
  const id = body.text('cardNumber')
  const holder = bank.customers.find(
    ({ facts, cards }) => facts.parent === customer.facts.cif && cards.some((card) => card.id === id),
  )
  return holder ? { holder, card: holder.card(id) } : refuse('INVALID_REQUEST', 'This card is not one of your child’s.')
}

/**
 * Registers one handler at both endpoints. For a child's card the holder is the child, while the
 * customer in the request remains the parent, so handlers must use the holder for anything that
 * belongs to the card's owner.
 */
function forBoth<Answer>(own: string, childs: string, answer: (found: Holder, request: CustomerRequest) => Answer) {
  answers.on(
    'POST',
    own,
    [],
    (request): Answer =>
      answer({ holder: request.customer, card: request.customer.card(request.body.text('cardNumber')) }, request),
  )
  answers.on('POST', childs, [], (request): Answer => answer(childsCard(request), request))
}

/**
 * The expiry is stored as month and year without a separator: "09" and "27" must add up to "0927".
 * A month sent without its leading zero doesn't match.
 */
const hasExpiry = ({ expires }: Card, { body }: CustomerRequest) =>
  expires === body.text('expiryMonth') + body.text('expiryYear')

const CARD_FIELDS = ['cardNumber', 'cardName', 'creditCard']
const PIN_FIELDS = [...CARD_FIELDS, 'encryptedPinNo', 'e2eeSid', 'otp', 'challengeToken']

/**
 * Shared by activation and PIN reset. A PIN that can't be read is refused before the assignment,
 * so the old one stays.
 */
function setPin(card: Card, { body }: CustomerRequest) {
  if (body.flag('creditCard') !== (card.kind === 'CREDIT')) refuse('CM-7001', 'This card is of another kind.')
  pinOf(card).pin =
    readPin(body.text('e2eeSid'), body.text('encryptedPinNo')) ?? refuse('CM-7018', 'The PIN cannot be read.')
}

// A wrong date is answered with undefined, not with false or a refusal.
forBoth<true | undefined>(
  Endpoints.CARD_VALIDATE_EXPIRY_DATE_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_VALIDATE_EXPIRY_DATE_ENDPOINT,
  ({ card }, request) => hasExpiry(card, request) || undefined,
)

// The PIN is set before the status changes, so a card whose PIN can't be read stays inactive and
// can be tried again.
forBoth(Endpoints.CARD_ACTIVATE_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_ACTIVATE_ENDPOINT, ({ card }, request) => {
  request.body.only(...PIN_FIELDS, 'expiryMonth', 'expiryYear')
  request.confirm()
  if (!['INACTIVE', 'DIGITAL'].includes(card.status) || !hasExpiry(card, request))
    refuse('CM-7002', 'This card cannot be activated.')
  setPin(card, request)
  card.status = 'ACTIVE'
})

forBoth(
  Endpoints.CARD_PIN_RESET_INIT_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_PIN_RESET_INIT_ENDPOINT,
  ({ card }, request) => {
    request.body.only(...PIN_FIELDS)
    request.confirm()
    // An inactive card gets its first PIN through activation instead. Digital and locked cards may
    // have theirs reset.
    if (['INACTIVE', 'BLOCKED'].includes(card.status)) refuse('CM-7003', 'This card takes no PIN.')
    setPin(card, request)
  },
)

// Lists the expiry dates that activation asks for, for the cards of all customers. A stored "0927"
// is shown as 09/27.
controls.show('Cards to activate', (bank) =>
  bank.customers.flatMap(({ access, cards }) =>
    cards
      .filter(({ status }) => status === 'INACTIVE' || status === 'DIGITAL')
      .map(({ number, expires }) => ({
        text: `${access.userName}: card ${number.slice(-4)} expires ${expires.slice(0, 2)}/${expires.slice(2)}`,
      })),
  ),
)

/**
 * Lets unlocking restore the earlier status: a card that was DIGITAL returns to DIGITAL and not to
 * ACTIVE.
 */
const beforeLock = remember((_card: Card) => ({ status: 'ACTIVE' as Card['status'] }))

forBoth<ResponseOf<typeof temporaryLockInit>>(
  Endpoints.CARD_TEMPORY_LOCK_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_TEMPORY_LOCK_ENDPOINT,
  ({ card }, { body }) => {
    body.only(...CARD_FIELDS, 'temporaryLock')
    const locks = body.flag('temporaryLock')
    // Locking needs an active or digital card, unlocking a locked one. Refusing a second lock also
    // keeps LOCKED from being remembered as the status to return to.
    if (!(locks ? ['ACTIVE', 'DIGITAL'] : ['LOCKED']).includes(card.status))
      refuse('CM-7004', 'The card does not stand so.')
    if (locks) beforeLock(card).status = card.status
    card.status = locks ? 'LOCKED' : beforeLock(card).status
    return assumed({ cardStatus: factsOfCard(card).cardStatus })
  },
)

/**
 * Ids count from 1 in the order of the list, so "lost" is 1 and "captured" is 5. Inserting a
 * reason in the middle would renumber those after it.
 */
const reasons = ['lost', 'stolen', 'damaged', 'fraud', 'captured'].map((label, at): Reason => ({ id: at + 1, label }))
answers.on('GET', Endpoints.CARD_BLOCK_REASONS_ENDPOINT, [], (): Reason[] => reasons)
answers.on('GET', Endpoints.OZA_PIM_CHILD_CARD_BLOCK_REASONS_ENDPOINT, [], (): Reason[] => reasons)

/**
 * Blocks a card and replaces it. The new card takes over everything from the old one; a credit card works in phones
 * while it is in the post.
 */
forBoth(
  Endpoints.CARD_BLOCK_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_BLOCK_ENDPOINT,
  ({ holder, card }, { bank, body }) => {
    body.only(...CARD_FIELDS, 'blockingReason', 'deliveryChannel', 'replFeeCode')
    // A card that is already blocked has its replacement, so it is refused before a second one can
    // be issued.
    if (card.status === 'BLOCKED' || !reasons.some(({ id }) => id === body.number('blockingReason')))
      refuse('CM-7005', 'This card cannot be blocked.')
    const { limit, primary, accountNumber, autoPay, balance, minimumDue, nickname } = card
    const status = card.kind === 'CREDIT' ? 'DIGITAL' : 'INACTIVE'
    // The new card goes to the holder, who may be a child, and keeps the product, the limit and
    // the link to a primary card or account.
    const next = issueCard(holder, card.product, bank.clock, {
      limit,
      primary,
      accountNumber,
      autoPay,
      holder: card.holder,
      status,
    })
    Object.assign(next, { minimumDue, nickname })
    // The copies are shallow, so both cards share the same lists at first. That works because
    // saving puts a new list or limits object in place and doesn't change the old one. The PIN
    // isn't among the copied data.
    for (const dataOf of [cashbackOf, payProtectOf, autopayOf, controlsOf]) Object.assign(dataOf(next), dataOf(card))
    // The copied settings alone schedule nothing, so the payment is planned again for the new
    // card.
    if (autopayOf(next).account) planAutopay(bank, next)
    // Emptying the old list while filling the new one moves the deals, so none is counted on both
    // cards.
    dealsOf(next).push(...dealsOf(card).splice(0))
    // A balance of -1,200 is posted as -1,200 to the new card and as 1,200 to the old one, so the
    // two entries cancel out and the debt isn't doubled.
    if (balance) {
      next.post({ description: `Balance of card ${card.number.slice(-4)}`, amount: balance })
      card.post({ description: `Balance moved to card ${next.number.slice(-4)}`, amount: -balance })
    }
    // Supplementary cards of this holder would otherwise keep pointing to the blocked card.
    for (const other of holder.cards) if (other.primary === card.id) other.primary = next.id
    // This comes last, as the steps above still read from the old card.
    Object.assign(card, { status: 'BLOCKED', minimumDue: 0, autoPay: undefined })
  },
)

/**
 * Starting values for a card nobody has set up: nothing is blocked. The handlers above may refer
 * to this constant because they run on requests, after the module has loaded.
 */
const controlsOf = remember((_card: Card) => ({
  countries: [] as string[],
  merchants: [] as string[],
  limits: { tranAmount: 10_000, dailyTranAmount: 25_000, dailyTranCount: 20 },
}))

/**
 * The country codes are split at the spaces, so a doubled space would add an empty country.
 */
const continents = {
  MIDDLE_EAST: 'BH IQ JO KW LB OM QA SA TR',
  ASIA: 'BD CN HK IN ID JP MY MV NP PK PH SG KR LK TH VN',
  EUROPE: 'AT BE CZ DK FR GE DE GR IE IT NL NO PL PT ES SE CH GB',
  AFRICA: 'DZ EG ET GH KE MA NG ZA TZ TN',
  AMERICAS: 'AR BR CA CL CO MX PE US',
  OCEANIA: 'AU FJ NZ',
}
const merchants = ['ATM', 'ONLINE', 'TRAVEL', 'DINING', 'FUEL', 'GAMES', 'JEWELLERY']

// Lists all countries and marks the blocked ones, so a new card shows none as blocked.
forBoth<Continent[]>(
  Endpoints.CARD_CONTROL_FETCH_COUNTRIES_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_COUNTRIES_ENDPOINT,
  ({ card }) =>
    Object.entries(continents).map(([continent, codes]) => ({
      ...assumed({ code: continent, name: continent }),
      countries: codes.split(' ').map((code) => ({
        ...assumed({ code, name: countryName(code) }),
        blocked: controlsOf(card).countries.includes(code),
      })),
    })),
)
forBoth<Unread>(
  Endpoints.CARD_CONTROL_SAVE_COUNTRIES_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_COUNTRIES_ENDPOINT,
  ({ card }, { body }) => {
    body.assumed(...CARD_FIELDS, 'blocked')
    // The list sent replaces the stored one. If US and FR were blocked and just US is sent, FR is
    // open again.
    return assumed({ blocked: (controlsOf(card).countries = body.texts('blocked')) })
  },
)

forBoth<Blockable[]>(
  Endpoints.CARD_CONTROL_FETCH_MCC_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_MCC_ENDPOINT,
  ({ card }) =>
    merchants.map((code) => ({
      ...assumed({ code, name: code }),
      blocked: controlsOf(card).merchants.includes(code),
    })),
)
forBoth<Unread>(
  Endpoints.CARD_CONTROL_SAVE_MCC_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_MCC_ENDPOINT,
  ({ card }, { body }) => {
    body.assumed(...CARD_FIELDS, 'blocked')
    // As with countries, this replaces the whole list, so the app has to send all blocked
    // merchants and not just the changed ones.
    return assumed({ blocked: (controlsOf(card).merchants = body.texts('blocked')) })
  },
)

function limitsOf(card: Card): LimitControls {
  const { dailyTranAmount, ...guessed } = controlsOf(card).limits
  return { dailyTranAmount, ...assumed(guessed) }
}

forBoth<LimitControls>(
  Endpoints.CARD_CONTROL_FETCH_PRIMARY_LIMIT_CONTROL_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_FETCH_PRIMARY_LIMIT_CONTROL_ENDPOINT,
  ({ card }) => limitsOf(card),
)
forBoth<LimitControls>(
  Endpoints.CARD_CONTROL_SAVE_LIMIT_CONTROL_ENDPOINT,
  Endpoints.OZA_PIM_CHILD_CARD_CONTROL_SAVE_LIMIT_CONTROL_ENDPOINT,
  ({ card }, { body }) => {
    body.assumed(...CARD_FIELDS, 'dailyTranAmount?', 'tranAmount?', 'dailyTranCount?')
    const { limits } = controlsOf(card)
    // A limit that isn't sent keeps its present value. Lowering the daily amount from 25,000 to
    // 5,000 therefore also cuts a single payment of 10,000 to 5,000.
    const dailyTranAmount = body.number('dailyTranAmount', limits.dailyTranAmount)
    // A single payment can't exceed the daily limit.
    const tranAmount = Math.min(body.number('tranAmount', limits.tranAmount), dailyTranAmount)
    const dailyTranCount = body.number('dailyTranCount', limits.dailyTranCount)
    controlsOf(card).limits = { tranAmount, dailyTranAmount, dailyTranCount }
    return limitsOf(card)
  },
)

// Sets the limits of a supplementary card within those of its primary card. Both checks come
// before the assignment, so a refused request changes nothing.
answers.on('POST', Endpoints.CARD_CONTROL_SAVE_SUP_LIMIT_CONTROL_ENDPOINT, [], ({ customer, body }): Unread => {
  body.assumed(...CARD_FIELDS, 'totalCreditLimit?', 'cashLimit?')
  const card = customer.card(body.text('cardNumber'))
  const primary = factsOfCard(customer.card(card.primary ?? ''))
  const before = factsOfCard(card)
  const limit = body.number('totalCreditLimit', before.totalCreditLimit)
  // If no cash limit is sent, the lower of the card's own and the primary card's is taken; either
  // way it is then cut to the credit limit. With 4,000, 3,000 and a credit limit of 2,000, the
  // result is 2,000.
  const cashLimit = Math.min(body.number('cashLimit', Math.min(before.cashLimit, primary.cashLimit)), limit)
  if (limit > primary.totalCreditLimit || cashLimit > primary.cashLimit)
    refuse('CM-4002', 'This is more than the primary card has.')
  // A card with a balance of -1,500 needs a limit of at least 1,500. A balance of zero or more
  // passes with any limit from 0 up.
  if (limit < -card.balance) refuse('CM-4003', 'This is less than is owed.')
  Object.assign(card, { limit, cashLimit })
  return assumed({ limit, cashLimit })
})
