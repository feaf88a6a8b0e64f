import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTimer } from '@/core/state/useTimer'
import { RegEx } from '@/core/utils/validators'
import { InputPinType, PinInputRow, type PinInputRowRef } from './PinInputRow'

const digitsOnly = new RegExp(RegEx.NUMERIC_ONLY)
/** Shows the last digit briefly before the focus moves or the row is cleared, in milliseconds. */
const LAST_DIGIT_SHOWN = 100

type Props = {
  numberOfPins?: number
  /**
   * Called with true and the PIN once both entries match, and with false when they differ or a digit is deleted again.
   */
  allPinsAreSet?: (isSet: boolean, pin: string) => void
  enterPinLabel?: string
  reEnterPinLabel?: string
  pinsMatchLabel?: string
}

/** Asks for a new PIN twice. */
export function Pins({ numberOfPins = 6, allPinsAreSet, enterPinLabel, reEnterPinLabel, pinsMatchLabel }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [pins, setPins] = useState({ first: '', second: '' })
  const [isWrong, setIsWrong] = useState(false)
  const firstRow = useRef<PinInputRowRef>(null)
  const secondRow = useRef<PinInputRowRef>(null)
  const timer = useTimer()

  const refuse = (message: string) => {
    errorFloatingMessage(dispatch, message, true)
    timer.start(() => {
      secondRow.current?.resetPin()
      firstRow.current?.resetPin()
      firstRow.current?.focus()
    }, LAST_DIGIT_SHOWN)
    setPins({ first: '', second: '' })
    setIsWrong(true)
    allPinsAreSet?.(false, '')
  }

  const change = (pin: string, row: InputPinType) => {
    const next = row === InputPinType.SET ? { ...pins, first: pin } : { ...pins, second: pin }
    setIsWrong(false)
    setPins(next)
    if (row === InputPinType.SET && pin.length === numberOfPins)
      timer.start(() => secondRow.current?.focus(), LAST_DIGIT_SHOWN)

    const { first, second } = next
    if (first.length !== numberOfPins || second.length !== numberOfPins) {
      // A digit was deleted from a PIN that had been reported as set.
      if (pins.first.length === numberOfPins && pins.first === pins.second) allPinsAreSet?.(false, '')
      return
    }
    if (!digitsOnly.test(first) || !digitsOnly.test(second)) refuse(t('pinCreation.onlyEnglishDigitsAllowed'))
    else if (first !== second) refuse(pinsMatchLabel ?? t('pinCreation.pinsNotMatch'))
    else allPinsAreSet?.(true, first)
  }

  const row = { numberOfPins, handleChangePin: change, pinConfirmError: isWrong }
  return (
    <View style={styles.column}>
      <PinInputRow
        {...row}
        ref={firstRow}
        inputType={InputPinType.SET}
        labelText={enterPinLabel ?? t('pinCreation.enterPin')}
      />
      <PinInputRow
        {...row}
        ref={secondRow}
        inputType={InputPinType.CONFIRM}
        labelText={reEnterPinLabel ?? t('pinCreation.reEnterPin')}
        containerStyle={styles.second}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginVertical: spacing.lg, flexGrow: 0 },
  second: { marginTop: spacing.xxl },
})
