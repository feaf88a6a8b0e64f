/*
 * Takes an application for a supplementary card through its steps, which share one Applying record
 * per customer. The upload of the holder's Emirates ID opens the application, the confirmation and
 * the details add to it, and the last step either approves at once or leaves the decision to the
 * back office. The later steps find the record through applicationIn, which matches it by
 * reference. Issued cards go into holdersOf, and the next upload reads that list to refuse a
 * second application for the same person and product.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { EidReading } from '../../../src/features/cards/onboarding/application'
import type {
  getEligibleSuppCards,
  suppApplication,
  suppEIDConfirm,
} from '../../../src/features/cards/supplementary/state'
import { answers, assumed, type CustomerRequest, refuse, remember } from '../../answering'
import type { Card, Customer } from '../../bank/model'
import { factsOfCard, issueCard } from '../../bank/products'
import { documentShown } from '../../bank/specimens'
import { cardDecision, eidReadingOf } from './applications'
import { newReference } from './holding'

/** Applications for a supplementary card. */

type Applying = {
  appRefId?: string
  emiratesId?: string
  isConfirmed?: boolean
  card?: { primary: string; holder: string; limit: number }
  isWaiting?: boolean
}
const applyingOf = remember((_customer: Customer): Applying => ({}))
/** The supplementary cards that were requested in the app, with their holders' Emirates IDs. */
const holdersOf = remember((_customer: Customer): { emiratesId?: string; card: Card }[] => [])

/**
 * Returns the stored record itself, so what the callers write to it stays. Each upload replaces
 * the reference, so the reference of an earlier upload is refused here.
 */
function applicationIn({ customer, body }: CustomerRequest) {
  const applying = applyingOf(customer)
  return applying.appRefId === body.text('appRefId') ? applying : refuse('CM-5002', 'There is no such application.')
}

answers.on(
  'GET',
  Endpoints.SUPP_CARD_ONBOARDING_ELIGIBLE_ENDPOINT,
  [],
  ({ customer }): ResponseOf<typeof getEligibleSuppCards> => {
    const eligible = customer.cards.filter(
      ({ kind, primary, status }) => kind === 'CREDIT' && !primary && status !== 'BLOCKED' && status !== 'LOCKED',
    )
    // The variantId is the product code, and the upload compares it with the product of cards
    // already issued.
    return assumed({
      hasOpenApplication: applyingOf(customer).isWaiting,
      cards: eligible.map((card) => ({ ...factsOfCard(card), variantId: card.product.code })),
    })
  },
)

answers.on('POST', Endpoints.SUPP_CARD_ONBOARDING_EID_UPLOAD_ENDPOINT, [], (request): EidReading => {
  const { customer, body } = request
  body.only('documentType', 'front', 'back', 'variantId')
  const shown = documentShown(request, 28)
  const { emiratesId } = shown.holder
  const held = holdersOf(customer).find(
    (one) => one.emiratesId === emiratesId && one.card.product.code === body.text('variantId'),
  )
  if (shown.isExpired) refuse('EID_EXPIRED')
  if (shown.age < 15) refuse('EID_AGE_LIMIT')
  if (emiratesId === customer.facts.emiratesId) refuse('EID_ERROR_OWN_UPLOAD')
  // A closed card still bars the same person from the same product, only with another code. A card
  // of a different product does not.
  if (held) refuse(held.card.status === 'CLOSED' ? 'EID_ERROR_CANCELLED' : 'EID_ERROR_REAPPLIED')
  const appRefId = newReference(customer)
  // Clears the confirmation and details, so that those given for one Emirates ID cannot carry over
  // to the next. isWaiting is left alone, because an earlier application may still be with the
  // back office.
  Object.assign(applyingOf(customer), { appRefId, emiratesId, isConfirmed: false, card: undefined })
  return eidReadingOf(shown, appRefId)
})

answers.on(
  'POST',
  Endpoints.SUPP_CARD_ONBOARDING_EID_CONFIRM_ENDPOINT,
  [],
  (request): ResponseOf<typeof suppEIDConfirm> => {
    request.body.only('appRefId')
    return { processed: (applicationIn(request).isConfirmed = true) }
  },
)

answers.on('POST', Endpoints.SUPP_CARD_ONBOARDING_SUBMIT_APP_DETAILS_ENDPOINT, [], (request): void => {
  const { customer, body } = request
  body.assumed('appRefId', 'cardNumber', 'nameOnCard', 'relationship', 'mobile', 'creditLimit')
  const applying = applicationIn(request)
  const primary = customer.card(body.text('cardNumber'))
  const limit = body.number('creditLimit')
  // A card with a primary of its own cannot be the primary here. The limit may equal that of the
  // primary: with 20,000 there, 20,000 passes and 20,001 is refused.
  if (!applying.isConfirmed || primary.primary || limit > primary.limit)
    refuse('CM-4002', 'These details cannot be taken.')
  applying.card = { primary: primary.id, holder: body.text('nameOnCard'), limit }
})

answers.on('POST', Endpoints.SUPP_CARD_ONBOARDING_APPLY_ENDPOINT, [], (request): ResponseOf<typeof suppApplication> => {
  const { bank, customer, body, confirm } = request
  body.assumed('appRefId', 'otp', 'challengeToken')
  confirm()
  const applying = applicationIn(request)
  const { card, emiratesId } = applying
  if (!card) return refuse('CM-5003', 'The details are missing.')
  const { product } = customer.card(card.primary)
  const approved = cardDecision(bank) === 'Approved at once'
  // Without its reference the record no longer matches in applicationIn, so repeating this request
  // does not apply twice.
  Object.assign(applying, { appRefId: undefined, isWaiting: !approved })

  // The back office may decide much later. Approve therefore uses the card and emiratesId read
  // above, which a newer upload cannot change.
  const Reject = () => void (applying.isWaiting = false)
  const Approve = () => {
    applying.isWaiting = false
    holdersOf(customer).push({ emiratesId, card: issueCard(customer, product, bank.clock, card) })
  }
  if (approved) Approve()
  else bank.backOffice.ask(`Supplementary card for ${card.holder}`, customer, { Approve, Reject })
  return assumed({ approved })
})
