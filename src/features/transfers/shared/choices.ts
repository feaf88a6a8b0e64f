/** The options for a transfer, with the same texts in every journey. */
import type { Translate } from '@/core/i18n/textKeys'
import '@/features/beneficiaries/texts'
import '../texts'
import { ChargeBearer, type Currency, type Frequency, type Purpose } from './vocabulary'

/** Who can pay the charges. The first is the default. */
export const SERVICE_CHARGES = [
  { type: ChargeBearer.SENDER, label: 'moneyTransfer.review.charge.sender' },
  { type: ChargeBearer.RECIEVER, label: 'moneyTransfer.review.charge.reciever' },
  { type: ChargeBearer.SHARED, label: 'moneyTransfer.review.charge.shared' },
] as const

/** The options for a `SelectField` or a `RadioField`. */
export const getPaymentCharges = (t: Translate) =>
  SERVICE_CHARGES.map(({ type, label }) => ({
    value: type,
    label: t(`${label}.chargeTitle`),
    text: t(`${label}.chargeSubDesc`),
  }))

export const chargeBearerText = (bearer: ChargeBearer | undefined, t: Translate) =>
  getPaymentCharges(t).find(({ value }) => value === bearer)?.label

export const FAMILY_PURPOSES = ['FAM']

/** Identifies a purpose. */
export const purposeId = ({ purposeCode, purposeDesc }: Purpose = {}) => purposeCode || purposeDesc || ''

/** The bank describes purposes in English, which is the fallback if the app has no text. */
export const purposeText = ({ purposeCode, purposeDesc }: Purpose = {}, t: Translate) =>
  purposeCode ? t(`transfers.purposes.${purposeCode}`, { defaultValue: purposeDesc ?? '' }) : purposeDesc

/** The bank names currencies in English, which is the fallback if the app has no text. */
export const currencyName = ({ code, description }: Currency, t: Translate) =>
  t(`bankSearch.currencies.${code}`, { defaultValue: description ?? code })

export const SI_FREQUENCY: Frequency[] = ['WEEKLY', 'FORTNIGHTLY', 'MONTHLY', 'QUARTERLY']

export const frequencyText = (frequency: Frequency | undefined, t: Translate) =>
  frequency && t(`transfers.frequencies.${frequency}`)

/** The text for a step of a tracker. */
export const stepText = (status: string, t: Translate) => t(`transfers.steps.${status}`, { defaultValue: status })
