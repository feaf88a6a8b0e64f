import { translate } from '@/core/i18n/texts'
import { BIOMETRIC_TYPES, type BiometricAnswer, type Biometry } from './biometricTypes'

const readPhone = () => localStorage.getItem('biometry') ?? BIOMETRIC_TYPES.FACEID

/**
 * Simulates a phone's sensor with a dialog, in which the developer accepts or refuses. To simulate another phone, set
 * `biometry` in the browser's local storage to "TouchID" or "none", "FaceID unused" (no face is enrolled) or "FaceID
 * added" (another face has been enrolled).
 */
export async function readBiometry(): Promise<Biometry> {
  const [chosen, faces] = readPhone().split(' ')
  const support = Object.values(BIOMETRIC_TYPES).find((kind) => kind === chosen) ?? ''
  return { support, enrolled: support !== '' && faces !== 'unused', hasHardware: support !== '' }
}

async function authenticateWithoutFallback(): Promise<BiometricAnswer> {
  const { enrolled } = await readBiometry()
  if (!enrolled) return { success: false, error: 'not_available' }

  const dialog = document.createElement('dialog')
  dialog.style.cssText =
    'margin:auto;width:270px;padding:24px;border:0;border-radius:16px;text-align:center;font:16px sans-serif'
  const message = document.createElement('p')
  message.textContent = translate('biometricPrompt.message')
  const form = document.createElement('form')
  form.method = 'dialog'
  const button = (value: string, label: string) => {
    const element = document.createElement('button')
    element.value = value
    element.textContent = label
    element.style.cssText = 'min-height:44px;margin:4px;padding:0 20px;border:0;border-radius:22px;font:inherit'
    return element
  }
  form.append(button('accepted', translate('common.confirm')), button('refused', translate('common.cancel')))
  dialog.append(message, form)
  document.body.append(dialog)
  dialog.showModal()
  await new Promise((resolve) => dialog.addEventListener('close', resolve, { once: true }))
  dialog.remove()
  return dialog.returnValue === 'accepted' ? { success: true } : { success: false, error: 'user_cancel' }
}

const SECRET = 'secure:biometrics'

/** Stores the simulated phone with the secret. On any other one the secret is lost, as after enrolling another face. */
export async function storeSecret(secret: string): Promise<BiometricAnswer> {
  const answer = await authenticateWithoutFallback()
  if (answer.success) localStorage.setItem(SECRET, JSON.stringify({ secret, phone: readPhone() }))
  return answer
}

export async function readSecret(): Promise<BiometricAnswer> {
  const { secret, phone } = JSON.parse(localStorage.getItem(SECRET) ?? '{}')
  if (phone !== readPhone()) return { success: false, error: 'lost' }
  return { ...(await authenticateWithoutFallback()), secret }
}

export async function deleteSecret() {
  localStorage.removeItem(SECRET)
}
