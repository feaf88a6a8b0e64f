import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { ApiFailure } from '@/core/state/requestState'
import '../texts'

type Field = 'accountNumber' | 'nickname'

/** The error codes that are about one field, and the keys of their texts. */
export const errorMap: Record<string, { field: Field; text: TextKey }> = {
  'BN-1001': { field: 'accountNumber', text: 'beneficiary.errors.enterValidIban' },
  'BN-4004': { field: 'accountNumber', text: 'beneficiary.errors.beneficiaryAccountNumberAlreadyExists' },
  'BN-4003': { field: 'nickname', text: 'beneficiary.errors.beneficiaryNicknameAlreadyExists' },
  'BN-4011': { field: 'accountNumber', text: 'beneficiary.errors.iBANLengthIsNotValid' },
  'BN-4008': { field: 'accountNumber', text: 'beneficiary.errors.ownAccount' },
  'TN-5100': { field: 'accountNumber', text: 'codes.apiCodes.TN-5100' },
  DUPLICATE_NICKNAME: { field: 'nickname', text: 'beneficiary.errors.beneficiaryNicknameAlreadyExists' },
  Internal: { field: 'accountNumber', text: 'errors.accountNumber' },
}

type Form = { values: object; refuse(name: never, message: string): void }

/** An `onError` that shows a refusal at its field. If the form doesn't have that field, the app shows it. */
export const refuseIn =
  (form: Form, t: Translate) =>
  ({ errorCode }: ApiFailure, { tell }: { tell: () => void }) => {
    const known = errorMap[errorCode ?? '']
    if (known && known.field in form.values) form.refuse(known.field as never, t(known.text))
    else tell()
  }
