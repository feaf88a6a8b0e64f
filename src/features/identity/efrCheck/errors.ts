export const EfrCheckErrorCodes = {
  LIVENESS_CHECK_FAILED: 'LIVENESS_CHECK_FAILED',
  LIVENESS_CHECK_MAX_RETRIES: 'LIVENESS_CHECK_MAX_RETRIES',
} as const

export const EfrCheckLivenessCheckCodes = {
  EFR_CHECK_EID_NOT_FOUND: 'DOC-VAULT-1031',
  EFR_CHECK_EID_CARDNUMBER_MISMATCH: 'DOC-VAULT-1221',
  EFR_CHECK_CAPTURE_FACE_FAILED: 'DOC-VAULT-1224',
  /** The identity check still counts as done. */
  EFR_CHECK_CONFIRM_IDENTITY_FAILED: 'DOC-VAULT-1225',
  EFR_CHECK_NO_MATCH_STOP: 'DOC-VAULT-1226',
  EFR_CHECK_TECHNICAL_ERROR: 'DOC-VAULT-5011',
  EFR_CHECK_FLEX_ERROR: 'DOC-VAULT-1206',
} as const
const codes = EfrCheckLivenessCheckCodes

type Message = { texts: `efrCheck.livenessCheck.errors.${string}`; stop?: boolean; fromFace?: boolean }
const messages: Record<string, Message> = {
  [codes.EFR_CHECK_EID_CARDNUMBER_MISMATCH]: {
    texts: 'efrCheck.livenessCheck.errors.eidCardNumberMismatch',
    stop: true,
  },
  [codes.EFR_CHECK_EID_NOT_FOUND]: { texts: 'efrCheck.livenessCheck.errors.eidCardNumberMismatch', stop: true },
  // Starts with the face again, as the same portrait would be refused again.
  [codes.EFR_CHECK_CAPTURE_FACE_FAILED]: { texts: 'efrCheck.livenessCheck.errors.livenessSoftStop', fromFace: true },
  [codes.EFR_CHECK_NO_MATCH_STOP]: { texts: 'efrCheck.livenessCheck.errors.livenessHardStop', stop: true },
  [codes.EFR_CHECK_FLEX_ERROR]: { texts: 'efrCheck.livenessCheck.errors.livenessCheckFailed', stop: true },
  [EfrCheckErrorCodes.LIVENESS_CHECK_FAILED]: { texts: 'efrCheck.livenessCheck.errors.livenessCheckFailed' },
  [EfrCheckErrorCodes.LIVENESS_CHECK_MAX_RETRIES]: {
    texts: 'efrCheck.livenessCheck.errors.livenessCheckMaxRetries',
    fromFace: true,
  },
}

/** The texts of an error code, whether it stops the check, and whether a retry starts with the face. */
export const getErrorMessage = (code = ''): Message =>
  messages[code] ?? { texts: 'efrCheck.livenessCheck.errors.genericError' }
