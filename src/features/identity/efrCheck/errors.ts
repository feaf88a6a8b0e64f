export const EfrCheckErrorCodes = {
  LIVENESS_CHECK_FAILED: 'LIVENESS_CHECK_FAILED',
  LIVENESS_CHECK_MAX_RETRIES: 'LIVENESS_CHECK_MAX_RETRIES',
} as const

export const EfrCheckLivenessCheckCodes = {
  EFR_CHECK_EID_NOT_FOUND: 'DOC-VAULT-1031',
  EFR_CHECK_EID_CARDNUMBER_MISMATCH: 'DOC-VAULT-1221',
  EFR_CHECK_CAPTURE_FACE_FAILED: 'DOC-VAULT-1224',
  /** It counts as done. */
  EFR_CHECK_CONFIRM_IDENTITY_FAILED: 'DOC-VAULT-1225',
  EFR_CHECK_NO_MATCH_STOP: 'DOC-VAULT-1226',
  EFR_CHECK_TECHNICAL_ERROR: 'DOC-VAULT-5011',
  EFR_CHECK_FLEX_ERROR: 'DOC-VAULT-1206',
} as const
const codes = EfrCheckLivenessCheckCodes

const messages: Record<string, { group: string; stop?: boolean; fromFace?: boolean }> = {
  [codes.EFR_CHECK_EID_CARDNUMBER_MISMATCH]: { group: 'eidCardNumberMismatch', stop: true },
  [codes.EFR_CHECK_TECHNICAL_ERROR]: { group: 'eidCardNumberMismatch' },
  [codes.EFR_CHECK_EID_NOT_FOUND]: { group: 'eidCardNumberMismatch', stop: true },
  // The same portrait would be refused again.
  [codes.EFR_CHECK_CAPTURE_FACE_FAILED]: { group: 'livenessSoftStop', fromFace: true },
  [codes.EFR_CHECK_NO_MATCH_STOP]: { group: 'livenessHardStop', stop: true },
  [codes.EFR_CHECK_FLEX_ERROR]: { group: 'livenessCheckFailed', stop: true },
  [EfrCheckErrorCodes.LIVENESS_CHECK_FAILED]: { group: 'livenessCheckFailed' },
  [EfrCheckErrorCodes.LIVENESS_CHECK_MAX_RETRIES]: { group: 'livenessCheckMaxRetries', fromFace: true },
}

/** The group of a code's texts, whether there is no use in trying again, and whether that starts with the face. */
export const getErrorMessage = (code = '') => messages[code] ?? { group: 'genericError' }
