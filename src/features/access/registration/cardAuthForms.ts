import { type FieldDefinition, type FormDefinition, TextInputVariant } from '@/core/components/forms/fieldTypes'
import { buildConfig } from '@/core/config/buildConfig'
import type { KeyIn, TextKey, Translate } from '@/core/i18n/textKeys'
import {
  ROUTE_RETRIEVE_UN_CARD_CONFIRMATION,
  ROUTE_SET_PASSWORD,
  ROUTE_SIGNUP_USERNAME,
} from '@/core/navigation/routeNames'
import type { RouteFor } from '@/core/navigation/screenProps'
import { fillPattern, RegEx } from '@/core/utils/validators'
import { CardAuthType } from '../shared/types'

type MakeField = (t: Translate) => FieldDefinition

const text = (t: Translate, key: KeyIn<'preAuth.authCardDetails'>) => t(`preAuth.authCardDetails.${key}`)
const required = (t: Translate) => ({ required: true, errorMessage: t('validation.cannotBeEmpty') })
const masked = { showSecureText: true, secureTextEntry: true, keyboardType: 'number-pad' } as const

const card: MakeField = (t) => ({
  info: { apicode: 'cardNumber' },
  variant: TextInputVariant.CardTextInput,
  ...masked,
  autoFocus: true,
  maxLength: 19,
  label: text(t, 'cardNumberLabel'),
  tip: text(t, 'cardNumberHelper'),
  validation: [
    required(t),
    {
      regEx: fillPattern(RegEx.NUMERIC_LIMIT_SPL_CHARS, { splChars: ' ', min: 19, max: 19 }).source,
      errorMessage: text(t, 'validation.cardNo'),
    },
  ],
})

const cardOrAccount: MakeField = (t) => ({ ...card(t), linkText: text(t, 'dontHaveCard') })

const account: MakeField = (t) => ({
  info: { apicode: 'identifier' },
  ...masked,
  autoFocus: true,
  maxLength: 12,
  label: text(t, 'accCIFNumber'),
  tip: text(t, 'cifAccTip'),
  validation: [required(t), { regEx: RegEx.ACC_CIF, errorMessage: text(t, 'validation.AccountCif') }],
})

const cvv: MakeField = (t) => ({
  info: { apicode: 'cvv' },
  variant: TextInputVariant.CvvTextInput,
  ...masked,
  maxLength: 3,
  label: text(t, 'CVVLabel'),
  tip: text(t, 'CVVHelper'),
  validation: [
    required(t),
    { regEx: fillPattern(RegEx.NUMERIC_LIMIT, { min: 3, max: 4 }).source, errorMessage: text(t, 'validation.CVV') },
  ],
})

const dob: MakeField = (t) => ({
  info: { apicode: 'dob' },
  variant: TextInputVariant.DobTextInput,
  keyboardType: 'number-pad',
  maxLength: 10,
  label: text(t, 'dobLabel'),
  placeholder: text(t, 'DOBPlaceholder'),
  validation: [required(t), { regEx: RegEx.DOB, errorMessage: text(t, 'validation.DOB') }],
})

const referal: MakeField = (t) => ({
  info: { apicode: 'referral' },
  keyboardType: 'number-pad',
  prefix: buildConfig.MOBILE_PREFIX,
  maxLength: 9,
  label: text(t, 'referralLabel'),
  tip: text(t, 'referralTip'),
  validation: [
    { regEx: fillPattern(RegEx.NUMERIC_LIMIT, { min: 9, max: 9 }).source, errorMessage: text(t, 'referalError') },
  ],
})

const username: MakeField = (t) => ({
  info: { apicode: 'username' },
  keyboardType: 'default',
  autoCapitalize: 'none',
  autoCorrect: false,
  autoComplete: 'username',
  textContentType: 'username',
  maxLength: 30,
  label: text(t, 'usernameLabel'),
  validation: [required(t)],
})

type Journey = { headerText: TextKey; fields: Record<string, MakeField>; next?: RouteFor<{ type: CardAuthType }> }

/** The form that identifies the customer in each journey, and the screen after the one-time password. */
const journeys: Partial<Record<CardAuthType, Journey>> = {
  [CardAuthType.SIGN_UP]: {
    headerText: 'signup.headerText',
    fields: { creditCard: cardOrAccount, cvv, dob, referal },
    next: ROUTE_SIGNUP_USERNAME,
  },
  [CardAuthType.GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT]: {
    headerText: 'signup.headerText',
    fields: { creditCard: account, dob },
    next: ROUTE_SIGNUP_USERNAME,
  },
  [CardAuthType.GENERATE_PASSWORD]: {
    headerText: 'resetPassword.headerText',
    fields: { creditCard: cardOrAccount, cvv, dob, username },
    next: ROUTE_SET_PASSWORD,
  },
  [CardAuthType.GENERATE_PASSWORD_CIF_ACCOUNT]: {
    headerText: 'resetPassword.headerText',
    fields: { creditCard: account, dob, username },
    next: ROUTE_SET_PASSWORD,
  },
  [CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC]: {
    headerText: 'resetPassword.headerText',
    fields: { creditCard: account, dob },
  },
  [CardAuthType.RETRIEVE_USERNAME]: {
    headerText: 'retrieveUn.headerText',
    fields: { creditCard: card, cvv, dob },
    next: ROUTE_RETRIEVE_UN_CARD_CONFIRMATION,
  },
}

/** The header text and the form of a journey. */
export function getType(type: CardAuthType, t: Translate) {
  const journey = journeys[type]
  if (!journey) return undefined
  const fields = Object.entries(journey.fields).map(([key, make]) => [key, make(t)] as const)
  return { headerText: t(journey.headerText), data: { fields: Object.fromEntries(fields) } satisfies FormDefinition }
}

/** The form of the older registration: the card number is readable and has a hint. */
export const getFieldData = (t: Translate): FormDefinition => ({
  fields: { cardNumber: { ...card(t), secureTextEntry: false, right: 'info' }, cvv: cvv(t), dob: dob(t) },
})

export const getSuccessByType = (type: CardAuthType) => journeys[type]?.next
