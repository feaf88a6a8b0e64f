import { matches, required } from '@/core/components/forms/rules'
import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'
import { billerServiceTypeCodes as Code } from './billerCodes'

/** All that the billers' forms differ in. The texts stand under `accountNumberLabel`, `utilityTips` and `utilityLabel`. */
type BillerKit = { picture: string; rule: Code; label: TextKey; tip: TextKey; title: TextKey }

const kit = (
  picture: string,
  rule: Code,
  label: KeyIn<'accountNumberLabel'>,
  tip: KeyIn<'utilityTips'>,
  title: KeyIn<'utilityLabel'>,
): BillerKit => ({
  picture,
  rule,
  label: `accountNumberLabel.${label}`,
  tip: `utilityTips.${tip}`,
  title: `utilityLabel.${title}`,
})

const EtisalatAlShamil = kit(
  'Etisalat',
  Code.ETAS,
  'etisalat_al_shamil',
  'telecom_alshamil_helptext',
  'alshamil_form_title',
)
const EtisalatWaselPrepaid = kit(
  'Etisalat',
  Code.ETWR,
  'etisalat_wasel_prepaid',
  'telecom_wasel_prepaid_helptext',
  'wasel_prepaid_form_title',
)

// biome-ignore format: a row a biller
const kits: Record<string, BillerKit> = {
  ETAS: EtisalatAlShamil,
  ETWR: EtisalatWaselPrepaid,
  ETYR: { ...EtisalatWaselPrepaid, title: 'utilityLabel.yearly_renewal_form_title' },
  ETEV: kit('Etisalat', Code.ETEV, 'etisalat_evision', 'telecom_etisalat_evision_identifier_tip', 'e_vision_form_title'),
  ETMP: kit('Etisalat', Code.ETMP, 'etisalat_postpaid_combined', 'telecom_etisalat_life_gsm_landline_identifier_tip', 'etisalat_monthly_form_title'),
  ETMPELIFE: kit('Etisalat', Code.ETMPELIFE, 'etisalat_postpaid_elife', 'telecom_etisalat_life_identifier_tip', 'etisalat_postpaid_elife_form_title'),
  ETMPGSM: kit('Etisalat', Code.ETMPGSM, 'etisalat_postpaid_gsm', 'telecom_gsm_prepaid_helptext', 'etisalat_postpaid_gsm_form_title'),
  ETMPDEL: kit('Etisalat', Code.ETMPDEL, 'etisalat_postpaid_landline', 'telecom_etisalat_landline_identifier_tip', 'etisalat_postpaid_landline_form_title'),
  DUMP: kit('Du', Code.DUMP, 'du_combined', 'telecom_du_gsm_landline_identifier_tip', 'du_monthly_form_title'),
  DUMPGSM: kit('Du', Code.DUMPGSM, 'du_gsm', 'telecom_du_gsm_identifier_tip', 'du_postpaid_gsm_form_title'),
  DUMPLND: kit('Du', Code.DUMPLND, 'du_lnd', 'telecom_du_landline_identifier_tip', 'du_postpaid_landline_form_title'),
  DUPG: kit('Du', Code.DUPG, 'du_pay_as_you_go', 'telecom_du_payasugo_landline_identifier_tip', 'du_prepaid_form_title'),
  DEWA: kit('DEWA', Code.DEWA, 'dewa', 'utility_services_dewa_identifier_tip', 'dewa_form_title'),
  SEWA: kit('SEWA', Code.SEWA, 'sewa', 'utility_services_sewa_identifier_tip', 'sewa_form_title'),
  FEWA: kit('FEWA', Code.FEWA, 'fewa', 'utility_services_fewa_identifier_tip', 'fewa_form_title'),
  ADC: kit('ADC', Code.ADC, 'adc', 'utility_services_adc_identifier_tip', 'adc_form_title'),
  AADC: kit('AADC', Code.AADC, 'aadc', 'utility_services_aadc_identifier_tip', 'aadc_form_title'),
  ADDC: kit('ADDC', Code.ADDC, 'aadc', 'utility_services_addc_identifier_tip', 'addc_form_title'),
  NOQD: kit('NOQD', Code.NOQODI, 'noqodi', 'utility_services_noqodi_identifier_tip', 'noqodi_form_title'),
  SALIK: kit('SALIK', Code.SALIK, 'salik', 'rta_salik_identifier_tip', 'salik_form_title'),
  CCP: { ...EtisalatAlShamil, picture: 'Velmora', title: 'utilityLabel.own_bank_card_title' },
  PMTO: { ...EtisalatAlShamil, picture: 'Card', title: 'utilityLabel.other_bank_card_title' },
}

/** A biller that the app doesn't know yet gets the form that takes most numbers. */
export const billerComponent = (code = ''): BillerKit => kits[code] ?? { ...EtisalatAlShamil, picture: '' }

/** The biller and its service in one name: "Etisalat postpaid mobile". */
export const billerName = (t: Translate, code = '', otherwise = code) => (kits[code] ? t(kits[code].title) : otherwise)

const mobile = /^05\d{8}$/
const landline = /^0[2-4679]\d{7}$/
const phone = /^0\d{8,9}$/
const tenDigits = /^\d{10}$/

const accountNumbers: Record<Code, RegExp> = {
  ETAS: /^\d{6,16}$/,
  ETEV: landline,
  ETMP: phone,
  ETWR: mobile,
  ETMPGSM: mobile,
  ETMPDEL: landline,
  ETMPELIFE: landline,
  DUPG: mobile,
  DUMP: phone,
  DUMPGSM: mobile,
  DUMPLND: landline,
  AADC: tenDigits,
  ADDC: tenDigits,
  ADC: tenDigits,
  DEWA: tenDigits,
  FEWA: /^\d{12}$/,
  SEWA: tenDigits,
  NOQODI: /^[A-Za-z0-9]{6,20}$/,
  SALIK: /^\d{8}$/,
}

/** The rules of a number; what is wrong with it is said in the words of the tip. */
export const getAccountNumberShape = ({ rule, tip }: BillerKit, t: Translate) => [
  required(t('validation.cannotBeEmpty')),
  matches(accountNumbers[rule], t('myBillPayments.checkNumber', { tip: t(tip) })),
]
