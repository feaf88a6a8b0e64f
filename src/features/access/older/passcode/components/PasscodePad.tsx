import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { BIOMETRIC_TYPES, type BiometricType } from '@/core/device/biometricTypes'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { BIOMETRICS_KEY, PASSCODE_KEY, TEMP_PASSCODE_KEY } from '@/core/device/storageKeys'
import { API_STATUS_SUCCESS } from '../../../shared/types'
import '../texts'
import { BACKSPACE, Keypad, OPTION_KEY, type PasscodeKey } from './Keypad'
import { PASSCODE_STATUS, PasscodeCircleList, type PasscodeStatus } from './PasscodeCircleList'

export const PASSCODE_MODE = { SELECT: 'SELECT', CONFIRM: 'CONFIRM', ENTER: 'ENTER' } as const

type Props = {
  mode: keyof typeof PASSCODE_MODE
  passcodeLength?: number
  /** Changing it to true resets the entry. */
  reset?: boolean
  onReset?: () => void
  /** Called with the chosen passcode, or with "success" after a check. */
  onComplete?: (entry: string) => void
  onError?: () => void
  /** Called when the customer chooses face, finger or help instead. */
  onNavigate?: (key: PasscodeKey) => void
}

/** Chooses, confirms or checks the passcode in the phone's secure storage. */
export function PasscodePad({
  mode,
  passcodeLength = 6,
  reset = false,
  onReset,
  onComplete,
  onError,
  onNavigate,
}: Props) {
  const [entry, setEntry] = useState('')
  const [status, setStatus] = useState<PasscodeStatus>(PASSCODE_STATUS.RESET)
  const [biometry, setBiometry] = useState<BiometricType>()
  const isEntering = mode === PASSCODE_MODE.ENTER

  const [round, setRound] = useState(0)
  const restart = (firstDigit = '') => {
    setEntry(firstDigit)
    setStatus(PASSCODE_STATUS.RESET)
    setRound(round + 1)
  }
  const [wasReset, setWasReset] = useState(reset)
  if (reset !== wasReset) {
    setWasReset(reset)
    if (reset && status !== PASSCODE_STATUS.RESET) restart()
  }

  const begin = useEffectEvent(() => {
    if (isEntering)
      SecureStorageUtils.getValue(BIOMETRICS_KEY).then(
        (stored) => setBiometry(Object.values(BIOMETRIC_TYPES).find((kind) => kind === stored)),
        () => undefined,
      )
    onReset?.()
  })
  useEffect(() => begin(), [round])

  const end = (isRight: boolean, result: string) => {
    setStatus(isRight ? PASSCODE_STATUS.SUCCESS : PASSCODE_STATUS.ERROR)
    if (isRight) onComplete?.(result)
    else onError?.()
  }

  const complete = async (passcode: string) => {
    if (mode === PASSCODE_MODE.SELECT) {
      await SecureStorageUtils.setValue(TEMP_PASSCODE_KEY, passcode)
      onComplete?.(passcode)
    } else if (mode === PASSCODE_MODE.CONFIRM) {
      const isRight = (await SecureStorageUtils.getValue(TEMP_PASSCODE_KEY)) === passcode
      if (isRight) await SecureStorageUtils.setValue(PASSCODE_KEY, passcode)
      end(isRight, passcode)
      if (isRight) await SecureStorageUtils.removeKey(TEMP_PASSCODE_KEY)
    } else end((await SecureStorageUtils.getValue(PASSCODE_KEY)) === passcode, API_STATUS_SUCCESS)
  }

  const press = (key: PasscodeKey) => {
    if (typeof key === 'string') onNavigate?.(key)
    else if (key === BACKSPACE) setEntry(entry.slice(0, -1))
    else if (status === PASSCODE_STATUS.ERROR) restart(String(key))
    else if (entry.length < passcodeLength) {
      const next = entry + key
      setEntry(next)
      // If the secure storage fails, nothing changes.
      if (next.length === passcodeLength) complete(next).catch(() => undefined)
    }
  }

  return (
    <View style={styles.pad}>
      <PasscodeCircleList length={passcodeLength} count={entry.length} status={status} />
      <Keypad
        optionKey={isEntering ? OPTION_KEY.HELP : undefined}
        actionKey={entry ? undefined : biometry}
        onPress={press}
      />
    </View>
  )
}

const styles = StyleSheet.create({ pad: { gap: spacing.xxl } })
