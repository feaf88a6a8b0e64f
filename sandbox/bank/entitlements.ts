/*
 * Works out which action keys are withheld from a customer, and refuses orders on that basis.
 * restrictionsOf turns a segment and a look-only flag into a list of keys, which bareCustomer
 * stores in the customer's restrictedActions. checkEntitled later reads that list and looks the
 * endpoint up in orders, so the two functions meet only in the customer's facts. The key groups
 * are computed once, when the module loads, from the values of ActionKeys and the way these are
 * spelled.
 */
import { type ActionKey, ActionKeys } from '../../src/core/session/actionKeys'
import type { Segment } from '../../src/themes/segments'
import type { EndpointName } from './failures'
import type { Customer } from './model'
import { refuse } from './refusal'

const keys: string[] = Object.values(ActionKeys)
/**
 * Matches the beginning of a key, case included, so a renamed or newly added key joins or leaves a
 * group by its spelling alone.
 */
const named = (...starts: string[]) => keys.filter((key) => starts.some((start) => key.startsWith(start)))

/**
 * An allow-list: restrictionsOf withholds the keys that aren't in it, so a new key stays closed to
 * teenagers until it is added here or starts with one of these prefixes.
 */
const forTeenagers = [
  ...named('PimChild_', 'Notifications_', 'Services_AtmBranchLocator', 'Services_Estatements'),
  ActionKeys.ACCOUNTS_VIEW,
  ActionKeys.PRODUCTS_NICKNAME_VIEW,
  ActionKeys.GMONEY_TRANSFER_VIEW,
  ActionKeys.BENEFICIARY_ADD,
  ActionKeys.BENEFICIARY_MODIFY,
  ActionKeys.MONEYTRANSFERS_BENEFICIARY_ADD,
  ActionKeys.FOOTBALL_FEVER_OZA_PIM_VIEW,
  ActionKeys.CARDS_VIEW,
]
/**
 * Both tests must pass: the ending has to be that of a key for looking, and no word for an action
 * may occur. 'MoneyTransfers_View' has the right ending but contains 'Transfer', so it doesn't
 * count: in orders that key also opens transfers.
 */
const changesNothing = keys.filter(
  (key) =>
    /_(View|ExpireStatus|OffPeriod)$/i.test(key) &&
    !/Transfer|SendMoney|Payment|Vevo_|Personal_Loan|On_Boarding|Ipo_/i.test(key),
)

/**
 * The keys of the features that are withheld from a customer: those of other segments, and those that the person isn't
 * entitled to.
 */
export function restrictionsOf(segment: Segment, mayOnlyLook: boolean): string[] {
  // For this segment everything is withheld except the allow-list; the other segments keep
  // everything except the groups added below.
  if (segment === 'OZA_PIM') return keys.filter((key) => !forTeenagers.includes(key))
  // A set, because the groups can overlap: a look-only customer's keys may already be withheld for
  // the segment.
  const withheld = new Set(named('PimChild_'))
  const add = (more: string[]) => more.forEach((key) => withheld.add(key))
  if (!segment.startsWith('OZA')) add(named('OffersDashboard_', 'Oza_', 'PimParent_', 'Football_Fever_Oza'))
  // Compared in full, so plain 'OZA' keeps these features. The line above goes by the start of the
  // name and so spares these two as well.
  if (segment === 'OZA_SIMPLE' || segment === 'OZA_BUDGET')
    add(named('PimParent_', 'Oza_Pim_', 'Loans_Apply', 'Cards_Apply', 'Investments_', 'Investment_', 'Ipo_'))
  // Adds to the segment's restrictions rather than replacing them.
  if (mayOnlyLook) add(keys.filter((key) => !changesNothing.includes(key)))
  return [...withheld]
}

/** Orders that the bank carries out only for customers with one of the keys, whatever the app shows. */
const orders: [keys: ActionKey[], ...EndpointName[]][] = [
  [
    ['Accounts_Apply'],
    'CREATE_BRIO_SAVER_ACCOUNT_ENDPOINT',
    'CREATE_FCA_ACCOUNT_ENDPOINT',
    'CREATE_WISP_SAVER_ACCOUNT_ENDPOINT',
    'DRIFT_CURRENT_ENDPOINT',
    'KAVO_SAVER_ACCOUNT_CREATE',
    'OPEN_BASIC_SAVINGS_ACCOUNT_ENDPOINT',
    'SOLEN_BOUNS_ENDPOINT',
    'TAMSA_SAVER_ENDPOINT',
    'TAMSA_SAVER_PLUS_ENDPOINT',
    'VANTA_MULTIPLIER_ENDPOINT',
  ],
  [['Accounts_Casa_Closure'], 'CLOSE_CASA_ACCOUNT'],
  [['Accounts_Chequebook_Request'], 'REQUEST_CHEQUE_BOOK_ENDPOINT'],
  [['Accounts_PaperStatement_Request'], 'REQUEST_PAPER_STATEMENTS_ENDPOINT'],
  [['Accounts_WispSaver_Close'], 'COLSE_WISP_SAVER_ACCOUNT_ENDPOINT'],
  [['Deposits_Apply'], 'BOOK_DEPOSIT_ENDPOINT'],
  [['VelmoraTavinor_Apply'], 'CREATE_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT'],

  [['Beneficiary_Add', 'Beneficiary_Modify'], 'ADD_EDIT_BENEFICIARY_ENDPOINT'],
  [['BillPayments_View', 'BillPayments_Beneficiary_View'], 'BILL_PAYMENT_PAY_BILL_ENDPOINT'],
  [['Velmora_CardPayments_CCP_View', 'OtherBank_CardPayments_PMTO_View'], 'CARD_PAYMENT_BOOK_ENDPOINT'],
  [
    [
      'GSendMoney_View',
      'MoneyTransfers_View',
      'MoneyTransfers_Ahsen_Charity_View',
      'MoneyTransfers_Darelber_Charity_View',
      'MoneyTransfers_DubaiCares_Charity_View',
    ],
    'MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT',
  ],
  [['GSendMoney_View', 'MoneyTransfers_View'], 'MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT'],
  [['MoneyTransfer_M2M_Request'], 'REQUEST_M2M_TRANSACTION'],
  [['Services_CardlessCash_Request'], 'CARDLESS_CASH_CREATE_REQUEST'],

  [['Cards_Apply'], 'CARD_ONBOARDING_APPLY_CARD_ETP_ENDPOINT'],
  [['Card_Supplementary_Apply_View'], 'SUPP_CARD_ONBOARDING_APPLY_ENDPOINT'],
  [['Cards_Deals_View'], 'CARD_MAINTAINENCE_BOOK_DEAL_ENDPOINT'],
  [['CardServices_Card_Cancellation_View'], 'CARD_CANCELLATION_ENDPOINT'],
  [['CardServices_Limit_Decrease_View'], 'CARD_LIMIT_MANAGEMENT_DECREASE_LIMIT_CHANGE_ENDPOINT'],
  [['CardServices_PayProtect_Cancellation_View'], 'PAYPROTECT_CANCELLATION_ENDPOINT'],
  [
    ['Cards_CardControl_View'],
    'CARD_CONTROL_SAVE_COUNTRIES_ENDPOINT',
    'CARD_CONTROL_SAVE_LIMIT_CONTROL_ENDPOINT',
    'CARD_CONTROL_SAVE_MCC_ENDPOINT',
    'CARD_CONTROL_SAVE_SUP_LIMIT_CONTROL_ENDPOINT',
  ],
  [['Loans_Postponement_View'], 'LOANS_EXECUTE_POSTPONEMENT'],
  [['Loans_Apply', 'Personal_Loan_View'], 'POST_LOAN_ISSUANCE'],

  [['Insurance_Onboarding_TI', 'Insurance_Onboarding_CI'], 'SUBMIT_INSURANCE'],
  [['Insurance_Onboarding_Motor'], 'MOTOR_SUBMIT'],
  [['Insurance_Onboarding_Home'], 'HOME_INSURANCE_ISSUE_POLICY'],
  [['Insurance_Onboarding_Pet'], 'PET_ISSUE_POLICY'],

  [['Investments_Goldcrest_Apply'], 'CREATE_GOLD_CREST_INVEST_ACCOUNT_ENDPOINT'],
  [['Investments_Saxo_Deposit'], 'PRODUCT_INVESTMENT_DEPOSIT_AMOUNT'],
  [['Investments_Saxo_Withdraw'], 'PRODUCT_INVESTMENT_WITHDRAW_AMOUNT'],
  [['Investment_Cooling_OffPeriod'], 'COOLING_CONFIRMATION'],
  [['Investment_On_Boarding_View'], 'CREATE_IVT_ACCOUNTS', 'WEALTH_CLIENT_CLASSIFICATION_SUBMIT'],
  [['Investment_Secure_Loan_View'], 'SECURE_LOAN_FACILITY_CREATE'],
  [['Ipo_Subscription_View'], 'IPO_SUBMIT_DATA'],

  [['Complaints_Create'], 'SEND_COMPLAINT'],
  [['Service_Request_Create'], 'SUBMIT_SERVICE_REQUEST'],
  [['Services_Estatements_View'], 'SEND_ESTATEMENT_SUBSCRIPTION_DATA'],
  [['Services_Referral_View'], 'ADD_NEW_REFERRAL'],
  [['Oza_Boost_Group_Creation'], 'BOOST_GROUP_CREATE'],
  [['Oza_Boost_Group_Join'], 'BOOST_GROUP_JOIN'],
  [['Oza_Pim_Accounts_Apply'], 'OZA_PIM_ACCOUNT_CREATE_ENDPOINT'],
]

/** Refuses an order that the customer isn't entitled to. */
export function checkEntitled({ facts }: Customer, name: EndpointName) {
  // One key that isn't withheld is enough to allow the order.
  // 'MONEY_TRANSFER_INITIATE_TRANSFER_QR_ENDPOINT' is refused only when both 'GSendMoney_View' and
  // 'MoneyTransfers_View' are withheld, as they are for a look-only customer. An endpoint that no
  // row lists passes.
  const isWithheld = ([keys, ...endpoints]: (typeof orders)[number]) =>
    endpoints.includes(name) && keys.every((key) => facts.restrictedActions.includes(key))
  if (orders.some(isWithheld)) refuse('NOT_ENTITLED', 'This is withheld from the customer.')
}
