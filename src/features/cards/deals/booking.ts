import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import type { DealOption } from '@/features/products/instalments/dealAmounts'
import type { AnyCard } from '../shared/card'

export type DealTransferType =
  'OWN_VELMORA_ACCOUNT' | 'OTHER_BANK_ACCOUNT' | 'CASH_WITHDRAWAL' | 'OTHER_BANK_CREDIT_CARD'

/** For another bank, `accountNo` is the IBAN without "AE". */
export type DestinationAccount = {
  accountNo: string
  accountShortName: string
  bankData?: { bankName: string; swiftCode?: string }
}
type DestinationCreditCard = {
  /** `expiryDate` is MMYY. */
  creditCardDetails: {
    cardNumber: string
    expiryDate: string
    nickName: string
    bankDetails: { bankName: string; countryCode: string; swiftCode?: string }
  }
}

export type Destination =
  | { transferType: 'CASH_WITHDRAWAL' }
  | { transferType: 'OWN_VELMORA_ACCOUNT' | 'OTHER_BANK_ACCOUNT'; destinationAccount: DestinationAccount }
  | { transferType: 'OTHER_BANK_CREDIT_CARD'; destinationCreditCard: DestinationCreditCard }

export type BookADealParams = Destination & {
  creditCard: AnyCard
  dealAmount: string
  repaymentPeriod: DealOption
  /** The available credit on all cards, as it was sent when the plans were fetched. */
  availableCredit?: number
}

const transferTypes: DealTransferType[] = [
  'OWN_VELMORA_ACCOUNT',
  'OTHER_BANK_ACCOUNT',
  'CASH_WITHDRAWAL',
  'OTHER_BANK_CREDIT_CARD',
]

/** Paying another bank's card is a balance transfer (BT). Everything else is easy cash (EC). */
export const plansFor = (type: DealTransferType, deals: readonly DealOption[]) =>
  deals.filter(({ dealType }) => dealType?.includes(type === 'OTHER_BANK_CREDIT_CARD' ? 'BT' : 'EC'))

export const offeredTransferTypes = (deals: readonly DealOption[]) =>
  transferTypes.filter((type) => plansFor(type, deals).length > 0)

const MOST_CASH = 20_000

/** Cash is paid out in multiples of 100, up to a maximum. */
export const reviseForCash = (amount: string) =>
  amount && String(Math.floor(Math.min(Number(amount), MOST_CASH) / 100) * 100)

const terms: Record<string, string | undefined> = {
  IBT: 'cards-balance-transfer',
  RBT: 'cards-revolving-balance-transfer',
}
export const termsOf = ({ dealType = '' }: DealOption) => terms[dealType] ?? 'cards-easy-cash'

const paymentModes = {
  OWN_VELMORA_ACCOUNT: 'A',
  CASH_WITHDRAWAL: 'C',
  OTHER_BANK_ACCOUNT: 'U',
  OTHER_BANK_CREDIT_CARD: 'B',
}

async function receiverOf(deal: Destination) {
  if (deal.transferType === 'CASH_WITHDRAWAL') return {}
  if (deal.transferType === 'OTHER_BANK_CREDIT_CARD') {
    const { cardNumber, expiryDate, bankDetails } = deal.destinationCreditCard.creditCardDetails
    return {
      ...(await encryptNumbers({ accountNo: cardNumber })),
      bicCode: bankDetails.swiftCode,
      instName: bankDetails.bankName,
      benAddr2: bankDetails.countryCode,
      expiryMonth: expiryDate.slice(0, 2),
      expiryYear: `20${expiryDate.slice(2, 4)}`,
    }
  }
  const { accountNo, bankData } = deal.destinationAccount
  if (deal.transferType === 'OWN_VELMORA_ACCOUNT') return { accountNo }
  return { accountNo: `AE${accountNo}`, bicCode: bankData?.swiftCode, instName: bankData?.bankName, benAddr2: 'AE' }
}

/** The body of a booking. A percentage fee is sent as a negative number, and `interestAmount` is the monthly rate. */
export async function prepareDataForFinalAPI(deal: BookADealParams, benName: string) {
  // The input may end in a decimal point.
  const amount = String(Number(deal.dealAmount))
  const { dealType, tenure, interestRate, processingFee = 0, processingFeeType } = deal.repaymentPeriod
  return {
    cardNumber: deal.creditCard.encryptedCardNumber,
    originalAmount: amount,
    dealType,
    paymentMode: paymentModes[deal.transferType],
    tenor: tenure,
    authFlag: deal.transferType === 'OTHER_BANK_ACCOUNT' ? 'Y' : 'N',
    processingFee: processingFeeType === 'P' ? -processingFee : processingFee,
    interestAmount: interestRate,
    transferTo: { amount, benName, ...(await receiverOf(deal)) },
  }
}

/** For the result page, which doesn't need the full card number. */
export function withoutCardNumber(deal: BookADealParams): BookADealParams {
  if (deal.transferType !== 'OTHER_BANK_CREDIT_CARD') return deal
  const card = deal.destinationCreditCard.creditCardDetails
  return {
    ...deal,
    destinationCreditCard: { creditCardDetails: { ...card, cardNumber: card.cardNumber.slice(-4), expiryDate: '' } },
  }
}
