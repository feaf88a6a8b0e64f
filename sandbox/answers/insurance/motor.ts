/*
 * Sells, renews and documents motor insurance around one list of quotations per customer, newest
 * first. A quotation holds its offers with their covers, and each price is worked out from them
 * when asked for, so choosing a cover or entering a code only changes the stored quotation.
 * Documents are stored per customer and tied to a quotation by their names, which the purchase
 * checks. A renewal is a quotation that points at its policy. Payment removes the quotation, and
 * the policy is then issued at once or by the back office.
 */
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS } from '../../../src/core/navigation/routeNames'
import { Endpoints } from '../../../src/core/network/endpoints'
import type {
  DocumentSearch,
  Paper,
  RegistrationReading,
  StoredDocument,
} from '../../../src/features/insuranceOnboarding/documents/state'
import type { Cover, MotorQuote, Plan, Promotion } from '../../../src/features/insuranceOnboarding/motor/state'
import type { IssuedPolicy } from '../../../src/features/insuranceOnboarding/shared/state'
import type { RenewalAnswer } from '../../../src/features/products/holdings/types'
import {
  answers,
  assumed,
  controls,
  type CustomerRequest,
  customers,
  refuse,
  remember,
  whole,
  Whole,
} from '../../answering'
import type { Bank } from '../../bank/Bank'
import { Customer, type Policy } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { documentShown, readingOf } from '../../bank/specimens'
import { dayOf } from '../../bank/statement'
import { keepScan } from '../profile/vault'
import { openClaim } from './claims'
import {
  addPolicy,
  isCurrent,
  mail,
  momentOf,
  nextNumber,
  particularsOf,
  payPremium,
  policyNumbered,
  withVat,
} from './policies'

/** Motor quotations, their documents, and policies that are bought or renewed. */

const PROMO_CODE = 'DRIVE10'
/**
 * Read at the time of purchase, after the payment; it decides whether the customer gets a policy
 * number or an answer that it is still being issued.
 */
const issuing = controls.choice('Motor policies are issued', ['At once', 'Later'])

/**
 * A plan before it is priced. `base` excludes the optional covers, the discount and VAT.
 */
type Offer = Pick<Plan, 'planId' | 'name' | 'standardExcess' | 'repairCondition'> & { covers: Cover[]; base: number }
type Quotation = {
  /**
   * What the app gets back when the quotation is resumed, apart from the plans.
   */
  facts: Omit<MotorQuote, 'plans'>
  /**
   * The insured value, which becomes the cover of a new policy.
   */
  cover: number
  offers: Offer[]
  /**
   * The plan that the promo code was entered for; other plans keep their full price.
   */
  promotedPlan?: string
  /**
   * Set for a renewal only. It is the customer's own policy object, which is changed when the
   * renewal is issued.
   */
  renews?: Policy
}

const quotationsOf = remember((_customer: Customer): Quotation[] => [])
/**
 * Holds the documents of all the customer's quotations together.
 */
const storedOf = remember((_customer: Customer): StoredDocument[] => [])

/**
 * `risk` multiplies each base. With a cover of 190,000 and a risk of 1, the bases are 4693 for
 * `COMP`, 6251 for `PLUS` and 750 for `TPL`. The covers are built anew on each call, so a choice
 * in one quotation doesn't show in another.
 */
function offersFor(cover: number, risk: number, isThirdParty: boolean): Offer[] {
  // These covers have no premium of their own, as the base pays for them; the first two are
  // highlighted.
  const included = (...names: string[]): Cover[] =>
    names.map((coverName, at) => ({ coverName, isSelected: true, highlighted: at < 2 }))
  // Starts unselected and adds to the price only once the customer selects it.
  const optional = (coverName: string, premium: number): Cover => ({
    coverName,
    premium,
    isOptional: true,
    isSelected: false,
  })
  const liability = {
    planId: 'TPL',
    name: 'Third Party Liability',
    base: 750 * risk,
    covers: [...included('Damage to others', 'Roadside Assistance'), optional('Personal Accident Cover', 120)],
  }
  // The insured value plays no part here, since the price of liability depends on the risk alone.
  if (isThirdParty) return [liability]
  const own = ['Damage to your car', 'Damage to others', 'Roadside Assistance']
  return [
    {
      planId: 'COMP',
      name: 'Comprehensive',
      base: cover * 0.0247 * risk,
      standardExcess: 500,
      repairCondition: 'Garage Repair',
      covers: [
        ...included(...own),
        optional('Personal Accident Cover', 120),
        optional('Courtesy Car Cash Benefit', 150),
      ],
    },
    {
      planId: 'PLUS',
      name: 'Comprehensive Plus',
      base: cover * 0.0329 * risk,
      standardExcess: 250,
      repairCondition: 'Dealer Repair',
      covers: [
        ...included(...own, 'Windscreen Cover', 'Personal Accident Cover'),
        optional('Courtesy Car Cash Benefit', 150),
      ],
    },
    liability,
  ]
}

/**
 * Adds the selected covers to the base, then applies the share, then VAT. A base of 4693 with a
 * cover of 120 gives 4813, and a share of 0.9 makes that 4331.70 before VAT.
 */
const priceOfOffer = ({ base, covers }: Offer, share = 1) =>
  withVat(covers.reduce((sum, { isSelected, premium = 0 }) => sum + (isSelected ? premium : 0), base) * share)
/**
 * The amount that is charged, as opposed to the full price that `shown` gives.
 */
const dueFor = (quotation: Quotation, offer: Offer) =>
  priceOfOffer(offer, quotation.promotedPlan === offer.planId ? 0.9 : 1)

/**
 * Prices are given without the discount, even if a code was entered; the route for the promotion
 * returns the reduced ones.
 */
const shown = ({ facts, offers }: Quotation): MotorQuote => ({
  quoteId: facts.quoteId,
  plans: offers.map((offer) => {
    // Takes the base out, so that it doesn't reach the app.
    const { base: _, ...plan } = offer
    const { premium, vat, total } = priceOfOffer(offer)
    const covers = plan.covers.map(({ premium: price, ...cover }) => ({ ...cover, ...assumed({ premium: price }) }))
    return { ...plan, covers, actualPremium: premium, actualPremiumVat: vat, actualPremiumTotalCost: total }
  }),
})

/** A resumed quotation, which includes the holder's details. */
function resumed(quotation: Quotation): MotorQuote {
  // These three are taken out of the holder's details so that they go out through `assumed`.
  const { createdDate, vehicleMakeDesc, vehicleModelDesc, ...holder } = quotation.facts
  return { ...holder, ...shown(quotation), ...assumed({ createdDate, vehicleMakeDesc, vehicleModelDesc }) }
}

/** Choices that the app sends as a code and as the text on the screen. */
const described = [
  'countryOfFirstDrivingLicense',
  'drivingExperience',
  'specification',
  'placeOfRegistration',
  'vehicleYear',
  'vehicleMake',
  'vehicleModel',
].flatMap((name) => [name, `${name}Desc`])

/**
 * The number and the day are written after the given facts and so can't be set by them. The new
 * quotation goes to the front of the list.
 */
function keepQuotation(bank: Bank, customer: Customer, facts: Partial<MotorQuote>, rest: Omit<Quotation, 'facts'>) {
  const quotation = { ...rest, facts: { ...facts, quoteId: `MQ${nextNumber(bank)}`, createdDate: dayOf(bank.clock()) } }
  quotationsOf(customer).unshift(quotation)
  return quotation
}

/**
 * Finds an open quotation of this customer. One that is paid for, too old or another customer's is
 * refused in the same way.
 */
const quotationOf = ({ bank, customer }: CustomerRequest<never>, quoteId: string) =>
  quotationsOf(customer).find(({ facts }) => facts.quoteId === quoteId && isCurrent(bank, facts)) ??
  refuse('INVALID_REQUEST', 'This quotation is no longer open.')
const offerOf = ({ offers }: Quotation, planId: string) =>
  offers.find((offer) => offer.planId === planId) ?? refuse('INVALID_REQUEST', 'There is no such plan.')

answers.on('POST', Endpoints.MOTOR_INSURANCE_GET_QUOTE, [], ({ bank, customer, body }): Whole<MotorQuote> => {
  body.only(
    ...['title', 'firstName', 'lastName?', 'dateOfBirth', 'mobileNo', 'emailAddress', ...described],
    ...['vehicle', 'bodyType', 'seats', 'cylinders', 'sumInsured', 'isModified', 'isNonGccVehicle'],
    ...['isMortgaged', 'mortgageBank?', 'isThirdParty', 'isUninsured', 'isDependent', 'purchaseType'],
    ...['isEligible', 'isKFSReadAndAgreed', 'isSharePersonalDetailsAgreed'],
  )
  // Refused before anything is kept, so such a car leaves no saved quotation.
  if (body.flag('isModified') || body.flag('isNonGccVehicle')) refuse('MI-4001', 'This car is priced by hand.')
  // Years are counted as 365 days without leap days, so the surcharge ends about six days before
  // the 25th birthday.
  const isYoung = bank.clock() - momentOf(body.text('dateOfBirth')) < 25 * 365 * DAY
  // An experience of 3 adds nothing and each step below it adds 0.15. A young, uninsured driver
  // with an experience of 1 comes to 1 + 0.30 + 0.25 + 0.10 = 1.65.
  const risk =
    1 + (3 - body.number('drivingExperience')) * 0.15 + (isYoung ? 0.25 : 0) + (body.flag('isUninsured') ? 0.1 : 0)
  // Only these texts are kept for later; the rest of the form serves the price or isn't used.
  const names = [
    'firstName',
    'lastName',
    'placeOfRegistration',
    'placeOfRegistrationDesc',
    'vehicleMakeDesc',
    'vehicleModelDesc',
    'purchaseType',
  ]
  const facts = {
    ...Object.fromEntries(names.map((name) => [name, body.text(name)])),
    dependent: body.flag('isDependent'),
  }
  const cover = body.number('sumInsured')
  return whole(
    shown(keepQuotation(bank, customer, facts, { cover, offers: offersFor(cover, risk, body.flag('isThirdParty')) })),
  )
})

// Renewals are left out, because the app reaches them through their policy.
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_GET_QUOTE,
  [],
  ({ bank, customer }): Whole<MotorQuote[]> =>
    whole(
      quotationsOf(customer)
        .filter(({ facts, renews }) => !renews && isCurrent(bank, facts))
        .map(resumed),
    ),
)

answers.on('POST', Endpoints.MOTOR_INSURANCE_UPDTE_QUOTE, [], (request): Whole<MotorQuote> => {
  const { body } = request
  body.assumed('quoteId', 'planId', 'coverName', 'isSelected')
  const quotation = quotationOf(request, body.text('quoteId'))
  // A cover that is part of the plan has no `isOptional`, so it isn't found and can't be switched
  // off.
  const cover = offerOf(quotation, body.text('planId')).covers.find(
    ({ coverName, isOptional }) => isOptional && coverName === body.text('coverName'),
  )
  if (!cover) refuse('INVALID_REQUEST', 'This cover can’t be changed.')
  // Changes the stored offer of this plan alone, so the next price and the payment include the
  // choice.
  cover.isSelected = body.flag('isSelected')
  return whole(shown(quotation))
})

answers.on('POST', Endpoints.MOTOR_INSURANCE_PLAN, [], (request): Whole<Promotion> => {
  const { body } = request
  body.only('code?', 'quoteId', 'planId')
  const quotation = quotationOf(request, body.text('quoteId'))
  const offer = offerOf(quotation, body.text('planId'))
  const code = body.text('code', '')
  // A wrong code is refused before the next step, so a promotion entered earlier stays.
  if (code && code !== PROMO_CODE) refuse('INVALID_REQUEST', 'This code is not valid.')
  // A request without a code ends the promotion, and one for another plan moves it there, so at
  // most one plan is reduced.
  quotation.promotedPlan = code && offer.planId
  const { premium, vat, total } = dueFor(quotation, offer)
  return whole(code ? { discountedPremium: premium, discountedPremiumVat: vat, discountedPremiumTotalCost: total } : {})
})

// Documents

answers.on('POST', Endpoints.MOTOR_DOCUMENT_OCR, [], (request): { data: Paper | RegistrationReading } => {
  const { first_name, last_name, issue_date, expiry_date, place_of_issue, identity_number } = readingOf(
    documentShown(request),
  )
  // The numbers of the papers come from the holder's identity number, so the same document gives
  // the same reading each time. If it ends in 12345678, the licence is 2345678, the traffic file
  // 12345678 and the plate 45678.
  const digits = identity_number.slice(-8)
  // Any other type of document is read as the car's registration.
  return request.body.text('documentType') === 'Driving Licence'
    ? {
        data: {
          first_name,
          last_name,
          issue_date,
          expiry_date,
          place_of_issue,
          licence_number: digits.slice(1),
          traffic_file_number: digits,
        },
      }
    : {
        data: {
          chassis_number: `SHL4RV7C0${digits}`,
          eng_number: `EN${digits}`,
          traffic_plate_number: { plate_code: 'K', plate_number: digits.slice(-5) },
          number_of_pass: 5,
          place_of_issue,
        },
      }
})

answers.on('POST', Endpoints.MOTOR_DOC_SEND_OIC, [], (request): void => {
  const { bank, customer, body } = request
  body.assumed('quoteId', 'documentType', 'frontDocument', 'backDocument?')
  // Refuses the upload if the quotation is no longer open.
  const { quoteId } = quotationOf(request, body.text('quoteId')).facts
  const sides = body.all.backDocument ? ['front', 'back'] : ['front']
  for (const side of sides) {
    // A front side for quotation MQ41 is named `VEHICLE_REGISTRATION_FRONT_MQ41`. The purchase
    // looks for exactly this name, so both places must change together.
    const partner = `${body.text('documentType')}_${side.toUpperCase()}_${quoteId}`
    storedOf(customer).push({
      partner,
      docIndex: keepScan(customer, body.file(`${side}Document`)),
      createddateandtime: new Date(bank.clock()).toISOString(),
    })
  }
})

answers.on(
  'GET',
  Endpoints.MOTOR_DOC_SEARCH,
  [],
  ({ customer }): Whole<DocumentSearch> =>
    whole({ status: 'SUCCESS', currentDocs: storedOf(customer), historyDocs: [] }),
)

// Renewals, from 60 days before a policy ends

const daysLeft = (bank: Bank, { ends }: Policy) => (Date.parse(dayOf(ends)) - Date.parse(dayOf(bank.clock()))) / DAY
/**
 * Compares the policy object itself and not its number, so the caller must pass the one from the
 * customer's list.
 */
const renewalOf = (bank: Bank, customer: Customer, policy: Policy) =>
  quotationsOf(customer).find(({ renews, facts }) => renews === policy && isCurrent(bank, facts))

answers.on('GET', Endpoints.MOTOR_RENEWAL, [], ({ bank, customer }): Whole<RenewalAnswer> => {
  // There is no lower limit, so a policy that has ended is listed too, with a negative number of
  // days.
  const ending = customer.policies.filter((policy) => policy.kind === 'MOTOR' && daysLeft(bank, policy) <= 60)
  return whole({
    vehicleRenewalEligibleList: ending.map((policy) => {
      const { vehicleMake = '', vehicleModel = '', needsDocuments } = particularsOf(policy)
      return {
        policyNumber: policy.number,
        quoteExists: Boolean(renewalOf(bank, customer, policy)),
        daysToPolicyExpiry: daysLeft(bank, policy),
        simplifiedJourney: !needsDocuments,
        vehicleMake,
        vehicleModel,
      }
    }),
  })
})

answers.on('POST', Endpoints.MOTOR_RENEWAL_QUOTE, [], ({ bank, customer, body }): Whole<MotorQuote> => {
  body.only('policyNumber')
  const policy = policyNumbered(customer, body.text('policyNumber'))
  // Both limits are included: a policy that ends today, with 0 days left, can still be renewed,
  // and so can one with 60.
  if (daysLeft(bank, policy) < 0 || daysLeft(bank, policy) > 60) refuse('MI-4001', 'This policy can’t be renewed now.')
  // Asking again returns the open renewal with the covers already chosen in it. A new one is made
  // only if there is none, with a risk of 0.92, which is 8% below a new quotation at a risk of 1.
  return whole(
    shown(
      renewalOf(bank, customer, policy) ??
        keepQuotation(
          bank,
          customer,
          {},
          {
            cover: policy.cover,
            offers: offersFor(policy.cover, 0.92, false),
            renews: policy,
          },
        ),
    ),
  )
})

answers.on('GET', Endpoints.MOTOR_RENEW_LEAD, [], ({ customer, query }): void =>
  mail(customer, `Renewal ${query.policyNumber}`),
)

// A renewal starts without any facts about the holder, so this is where it gets the name.
answers.on('POST', Endpoints.MOTOR_SAVE_USER_INFO, [], (request): void => {
  const { body } = request
  body.only(
    ...['title', 'firstName', 'lastName?', 'dateOfBirth', 'mobileNo', 'emailAddress'],
    ...['nationality', 'dependent', 'quoteId'],
  )
  // The result isn't used: the date of birth is not kept with the quotation.
  momentOf(body.text('dateOfBirth'))
  // Changes the stored facts in place; the number, the day and the car stay.
  Object.assign(quotationOf(request, body.text('quoteId')).facts, {
    firstName: body.text('firstName'),
    lastName: body.text('lastName'),
  })
})

const ofPayer = ['transactionType', 'cardNumber?', 'fromAccount?', 'fromAccountBranch?', 'otp', 'challengeToken']
/**
 * The parts of the request that describe the driver and the car, each with the fields that it may
 * have.
 */
const details = {
  PersonalDetail: ['AdressLine1', 'AdressLine2', 'EmiratesID', 'EmiratesOfResidence', 'Gender', 'POBox'],
  DrivingLicenseDetail: ['LicenseIssueDate', 'LicenseExpiryDate', 'LicenseNumber', 'LicenseIssuePlace'],
  VehicleDetail: [
    ...['ChassisNumber', 'EngineNumber', 'FirstRegistrationDate', 'PlateCategory?', 'PlateCode?'],
    ...['RegistrationNumber?', 'TCFNumber', 'VehicleColor'],
  ],
}

// All checks come before the payment, and the quotation is removed after it, so a refused request
// can be tried again.
answers.on('POST', Endpoints.MOTOR_SUBMIT, [], (request): IssuedPolicy => {
  const { bank, customer, body, confirm } = request
  body.only('isDisclaimerAgreed', 'isPaymentConfirmed', 'isSimplifiedJourney?', 'policyRequest', ...ofPayer)
  confirm()
  const policyRequest = body.record('policyRequest')
  const quotation = quotationOf(request, policyRequest.text('QuoteId'))
  const { facts, renews, cover } = quotation
  // A new policy needs the full details, and so does a renewal marked with `needsDocuments`. Other
  // renewals skip this block, as the bank has the car's papers already.
  if (!renews || particularsOf(renews).needsDocuments) {
    for (const [name, fields] of Object.entries(details)) policyRequest.record(name).only(...fields)
    // The number in the name means that a document uploaded for another quotation doesn't count.
    if (!storedOf(customer).some(({ partner }) => partner === `VEHICLE_REGISTRATION_FRONT_${facts.quoteId}`))
      refuse('INVALID_REQUEST', 'The car’s document is missing.')
  }
  const starts = momentOf(policyRequest.text('PolicyStartDate'))
  // Cover runs for thirteen months less a day: a start on 1 March 2025 gives 1 April 2026 minus
  // one day, which is 31 March 2026. UTC keeps the machine's time zone out of it.
  const ends = new Date(starts).setUTCMonth(new Date(starts).getUTCMonth() + 13) - DAY
  // Worked out for the plan that is bought, so a code entered for another plan gives no discount
  // here.
  const { total } = dueFor(quotation, offerOf(quotation, policyRequest.text('PlanId')))
  const transactionRefNo = payPremium(request, total, 'Motor insurance premium')
  // Removed even if the policy is issued later, so that it can't be paid for twice.
  quotationsOf(customer).splice(quotationsOf(customer).indexOf(quotation), 1)

  // A function, so that the same step can run now or when the back office acts. A renewal moves
  // the end and the premium of the existing policy and keeps its number, while a purchase adds a
  // policy.
  const issue = () =>
    renews
      ? Object.assign(renews, { ends, premium: total })
      : addPolicy(
          bank,
          customer,
          { kind: 'MOTOR', name: 'Motor insurance', cover, premium: total, starts, ends },
          { vehicleMake: facts.vehicleMakeDesc, vehicleModel: facts.vehicleModelDesc, quoteId: facts.quoteId },
        )
  if (issuing(bank) === 'At once') return { policyNumber: issue().number, transactionRefNo }
  bank.backOffice.ask(`Motor policy ${facts.quoteId}`, customer, { Issue: () => void issue() })
  // The customer has paid at this point, so the refusal carries the reference of the payment.
  return refuse('MI-5004', 'The policy is still being issued.', { errorDetails: transactionRefNo })
})

customers.add(
  {
    userName: 'ruqayya',
    name: 'Ruqayya Mansour',
    wealth: 1,
    note: 'Insurance: a full renewal, an expired policy, a saved claim, a claim in progress and two saved quotes. Promo codes DRIVE10 and PAWS10.',
  },
  (customer, bank) => {
    // Adds a policy that ends `days` from now; a negative number makes one that has ended.
    const give = (
      vehicleMake: string,
      vehicleModel: string,
      days: number,
      more: Parameters<typeof addPolicy>[3] = {},
    ) => {
      const ends = bank.clock() + days * DAY
      // The term of 395 days is about the thirteen months of a bought policy. The premium fits the
      // `COMP` plan: 70,000 × 0.0247 = 1729, and with 5% on top 1815.45.
      return addPolicy(
        bank,
        customer,
        { kind: 'MOTOR', name: 'Motor insurance', cover: 70_000, premium: 1815.45, starts: ends - 395 * DAY, ends },
        { vehicleMake, vehicleModel, ...more },
      )
    }
    // Inside the 60 days, and marked so that the renewal asks for all details and the car's
    // document.
    give('Falcon', 'Breeze', 20, { needsDocuments: true })
    // Still listed among the renewals with -12 days, but a quotation for it is refused.
    give('Sahel', 'City', -12)
    // Has a status but no draft, so it counts as submitted and a new claim on this policy is
    // refused.
    give('Oryx', 'Volt', 150, {
      claimStatus: 'UNIT_WITH_CUSTOMER',
      claimReferenceNumber: 'CL69412',
      claimSubmittedDate: dayOf(bank.clock() - 6 * DAY),
    })
    const saved = give('Oryx', 'Dune', 200)
    // `openClaim` returns the stored draft, so these fields are saved with it. No status is set,
    // which leaves the claim open to be completed.
    Object.assign(openClaim(bank, customer, saved), {
      causeOfLoss: '1',
      countryOfAccident: 'Uae',
      emirateOfAccident: 'Dubai',
      accidentDate: dayOf(bank.clock() - DAY),
      resumeRouteId: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
    })
    const facts = {
      firstName: 'Ruqayya',
      lastName: 'Mansour',
      placeOfRegistration: '1',
      placeOfRegistrationDesc: 'Dubai',
      vehicleMakeDesc: 'Falcon',
      vehicleModelDesc: 'Summit',
      purchaseType: 'NEW_CAR',
    }
    // The same holder with another car; the facts are copied, so the two quotations don't share
    // them.
    const other = { ...facts, vehicleMakeDesc: 'Oryx', vehicleModelDesc: 'Crest' }
    keepQuotation(bank, customer, other, { cover: 120_000, offers: offersFor(120_000, 1, false) })
    // Kept last and therefore first in the list of saved quotations.
    keepQuotation(bank, customer, facts, { cover: 190_000, offers: offersFor(190_000, 1, false) })
  },
)
