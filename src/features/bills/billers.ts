import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BoltIcon,
  CardIcon,
  DropletIcon,
  LightbulbIcon,
  RoadIcon,
  SignalIcon,
  SmartphoneIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'

// Makes the build fail if one of the languages lacks a text.
type En = typeof import('./en.json')
type Ar = typeof import('./ar.json')
type TextIn<Section extends keyof En & keyof Ar> = `${Section}.${keyof En[Section] & keyof Ar[Section] & string}`

type Described<Groups> = {
  [Group in keyof Groups]: Groups[Group] extends { name: string; text: string } ? Group : never
}[keyof Groups]
type ServiceGroup =
  | (Described<En['billPaymentBeneficiaries']['billers']> & Described<Ar['billPaymentBeneficiaries']['billers']>)
  // Cards have no description.
  | 'Card Payment Velmora Bank'
  | 'Card Payment Other Bank'

export type Mark = { Drawing: ComponentType<DrawingProps>; colour: string }

/** The app's own data about a biller's service. The limits, steps and subtypes come from the bank. */
export type Biller = {
  /** The bank's name for the biller, and the key of its texts in `billPaymentBeneficiaries.billers`. */
  serviceGroup: ServiceGroup
  /** Without one, the bank's logo is shown. */
  mark: Mark | undefined
  /** The biller and its service in one name: "Etisalat mobile". */
  title: TextIn<'utilityLabel'>
  /** The biller's name for the account number, and where to find it. */
  label: TextIn<'accountNumberLabel'>
  tip: TextIn<'utilityTips'>
  accountNumber: { pattern: RegExp; keyboardType: 'number-pad' | 'default' }
  /** Customers pay a bill. If false, they top up a balance. */
  isPostpaid: boolean
  /** The bank can return the amount due, or the balance. */
  canDetectBill: boolean
  hasPreSelectedAmounts: boolean
  /** Combines several services. The customer chooses one in a second step. */
  isCombined: boolean
  isUtility: boolean
  /** What the biller adds to payments of at least `from`, in dirhams. */
  fee?: { amount: number; from: number }
}

const digits = (pattern: RegExp): Biller['accountNumber'] => ({ pattern, keyboardType: 'number-pad' })
const mobile = digits(/^05\d{8}$/)
const landline = digits(/^0[2-4679]\d{7}$/)
const phone = digits(/^0\d{8,9}$/)
const tenDigits = digits(/^\d{10}$/)

const bill = {
  isPostpaid: true,
  canDetectBill: true,
  hasPreSelectedAmounts: false,
  isCombined: false,
  isUtility: false,
}
const utilityBill = { ...bill, isUtility: true }
const combined = { ...bill, canDetectBill: false, isCombined: true }
const topUp = { ...bill, isPostpaid: false, canDetectBill: false }

const etisalat = { serviceGroup: 'Etisalat', mark: { Drawing: SignalIcon, colour: '#3f6f21' } } as const
const du = { serviceGroup: 'Du', mark: { Drawing: SmartphoneIcon, colour: '#6a3aa5' } } as const
const adc = { serviceGroup: 'AADC/ADDC', mark: { Drawing: BoltIcon, colour: '#a13a2a' } } as const

export const alShamil: Biller = {
  ...etisalat,
  ...bill,
  title: 'utilityLabel.alshamil_form_title',
  label: 'accountNumberLabel.etisalat_al_shamil',
  tip: 'utilityTips.telecom_alshamil_helptext',
  accountNumber: digits(/^\d{6,16}$/),
}
const wasel: Biller = {
  ...etisalat,
  ...topUp,
  title: 'utilityLabel.wasel_prepaid_form_title',
  label: 'accountNumberLabel.etisalat_wasel_prepaid',
  tip: 'utilityTips.telecom_wasel_prepaid_helptext',
  accountNumber: mobile,
  hasPreSelectedAmounts: true,
}

/** The services by the bank's code. To add a biller, add a record here and its texts. */
export const billers: Record<string, Biller> = {
  ETAS: alShamil,
  ETEV: {
    ...etisalat,
    ...bill,
    title: 'utilityLabel.e_vision_form_title',
    label: 'accountNumberLabel.etisalat_evision',
    tip: 'utilityTips.telecom_etisalat_evision_identifier_tip',
    accountNumber: landline,
  },
  ETWR: wasel,
  ETYR: { ...wasel, title: 'utilityLabel.yearly_renewal_form_title', hasPreSelectedAmounts: false },
  ETMP: {
    ...etisalat,
    ...combined,
    title: 'utilityLabel.etisalat_monthly_form_title',
    label: 'accountNumberLabel.etisalat_postpaid_combined',
    tip: 'utilityTips.telecom_etisalat_life_gsm_landline_identifier_tip',
    accountNumber: phone,
  },
  ETMPGSM: {
    ...etisalat,
    ...bill,
    title: 'utilityLabel.etisalat_postpaid_gsm_form_title',
    label: 'accountNumberLabel.etisalat_postpaid_gsm',
    tip: 'utilityTips.telecom_gsm_prepaid_helptext',
    accountNumber: mobile,
  },
  ETMPDEL: {
    ...etisalat,
    ...bill,
    title: 'utilityLabel.etisalat_postpaid_landline_form_title',
    label: 'accountNumberLabel.etisalat_postpaid_landline',
    tip: 'utilityTips.telecom_etisalat_landline_identifier_tip',
    accountNumber: landline,
  },
  ETMPELIFE: {
    ...etisalat,
    ...bill,
    title: 'utilityLabel.etisalat_postpaid_elife_form_title',
    label: 'accountNumberLabel.etisalat_postpaid_elife',
    tip: 'utilityTips.telecom_etisalat_life_identifier_tip',
    accountNumber: landline,
  },
  DUPG: {
    ...du,
    ...topUp,
    title: 'utilityLabel.du_prepaid_form_title',
    label: 'accountNumberLabel.du_pay_as_you_go',
    tip: 'utilityTips.telecom_du_payasugo_landline_identifier_tip',
    accountNumber: mobile,
    hasPreSelectedAmounts: true,
  },
  DUMP: {
    ...du,
    ...combined,
    title: 'utilityLabel.du_monthly_form_title',
    label: 'accountNumberLabel.du_combined',
    tip: 'utilityTips.telecom_du_gsm_landline_identifier_tip',
    accountNumber: phone,
    isPostpaid: false,
  },
  DUMPGSM: {
    ...du,
    ...bill,
    title: 'utilityLabel.du_postpaid_gsm_form_title',
    label: 'accountNumberLabel.du_gsm',
    tip: 'utilityTips.telecom_du_gsm_identifier_tip',
    accountNumber: mobile,
  },
  DUMPLND: {
    ...du,
    ...bill,
    title: 'utilityLabel.du_postpaid_landline_form_title',
    label: 'accountNumberLabel.du_lnd',
    tip: 'utilityTips.telecom_du_landline_identifier_tip',
    accountNumber: landline,
  },
  ADC: {
    ...adc,
    ...combined,
    isUtility: true,
    title: 'utilityLabel.adc_form_title',
    label: 'accountNumberLabel.adc',
    tip: 'utilityTips.utility_services_adc_identifier_tip',
    accountNumber: tenDigits,
  },
  AADC: {
    ...adc,
    ...utilityBill,
    title: 'utilityLabel.aadc_form_title',
    label: 'accountNumberLabel.aadc',
    tip: 'utilityTips.utility_services_aadc_identifier_tip',
    accountNumber: tenDigits,
  },
  ADDC: {
    ...adc,
    ...utilityBill,
    mark: { Drawing: DropletIcon, colour: '#a13a2a' },
    title: 'utilityLabel.addc_form_title',
    label: 'accountNumberLabel.aadc',
    tip: 'utilityTips.utility_services_addc_identifier_tip',
    accountNumber: tenDigits,
  },
  DEWA: {
    ...utilityBill,
    serviceGroup: 'DEWA',
    mark: { Drawing: BoltIcon, colour: '#0b7a5a' },
    title: 'utilityLabel.dewa_form_title',
    label: 'accountNumberLabel.dewa',
    tip: 'utilityTips.utility_services_dewa_identifier_tip',
    accountNumber: tenDigits,
  },
  SEWA: {
    ...utilityBill,
    serviceGroup: 'SEWA',
    mark: { Drawing: DropletIcon, colour: '#1565a8' },
    title: 'utilityLabel.sewa_form_title',
    label: 'accountNumberLabel.sewa',
    tip: 'utilityTips.utility_services_sewa_identifier_tip',
    accountNumber: tenDigits,
    fee: { amount: 10, from: 50 },
  },
  FEWA: {
    ...utilityBill,
    serviceGroup: 'FEWA',
    mark: { Drawing: LightbulbIcon, colour: '#9a6200' },
    title: 'utilityLabel.fewa_form_title',
    label: 'accountNumberLabel.fewa',
    tip: 'utilityTips.utility_services_fewa_identifier_tip',
    accountNumber: digits(/^\d{12}$/),
  },
  SALIK: {
    ...topUp,
    serviceGroup: 'Salik',
    mark: { Drawing: RoadIcon, colour: '#4a5563' },
    title: 'utilityLabel.salik_form_title',
    label: 'accountNumberLabel.salik',
    tip: 'utilityTips.rta_salik_identifier_tip',
    accountNumber: digits(/^\d{8}$/),
    canDetectBill: true,
    hasPreSelectedAmounts: true,
  },
  NOQD: {
    ...topUp,
    serviceGroup: 'Noqodi',
    mark: { Drawing: WalletIcon, colour: '#0f6e84' },
    title: 'utilityLabel.noqodi_form_title',
    label: 'accountNumberLabel.noqodi',
    tip: 'utilityTips.utility_services_noqodi_identifier_tip',
    accountNumber: { pattern: /^[A-Za-z0-9]{6,20}$/, keyboardType: 'default' },
  },
  // Cards have their own payment journey and form.
  CCP: {
    ...alShamil,
    ...topUp,
    serviceGroup: 'Card Payment Velmora Bank',
    mark: undefined,
    title: 'utilityLabel.own_bank_card_title',
  },
  PMTO: {
    ...alShamil,
    ...topUp,
    serviceGroup: 'Card Payment Other Bank',
    mark: { Drawing: CardIcon, colour: '#33457a' },
    title: 'utilityLabel.other_bank_card_title',
  },
}
