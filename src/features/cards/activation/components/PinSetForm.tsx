import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, errorFloatingMessage, InputPinType, Page, PinInputRow, Sheet } from '@/core/components'
import type { PinInputRowRef } from '@/core/components/forms/PinInputRow'
import { ShieldIcon } from '@/core/components/icons/drawings'
import type { PageHeaderProps } from '@/core/components/layouts/Page'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { Bullets } from '../../shared/lists'
import '../texts'

type Props = PageHeaderProps & { buttonLabel?: string; loading?: boolean; handleSubmit: (pin: string) => void }

const DIGITS = 4
const FOCUS_DELAY = 100
const noPins = { SET: '', CONFIRM: '' }
const advice = [
  'pinResetHelperModal.uniquePin',
  'pinResetHelperModal.noSequentialNumber',
  'pinResetHelperModal.avoidEasilyAccessibleInfo',
  'pinResetHelperModal.useDiffDigits',
] as const

/** A page on which a new PIN is entered twice. The PIN is cleared as soon as it is submitted. */
export function PinSetForm({ buttonLabel, loading, handleSubmit, ...header }: Props) {
  const dispatch = useDispatch()
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.pinReset')
  const [pins, setPins] = useState(noPins)
  const [isHelperModalOpen, setHelperModalOpen] = useState(false)
  const first = useRef<PinInputRowRef>(null)
  const second = useRef<PinInputRowRef>(null)

  const handleChangePin = (pin: string, type: InputPinType) => {
    setPins((before) => ({ ...before, [type]: pin }))
    if (type === InputPinType.SET && pin.length === DIGITS) setTimeout(() => second.current?.focus(), FOCUS_DELAY)
  }
  const submit = () => {
    if (pins.SET === pins.CONFIRM) handleSubmit(pins.SET)
    else errorFloatingMessage(dispatch, text('pinsNotMatch'), true)
    second.current?.resetPin()
    first.current?.resetPin()
    first.current?.focus()
    setPins(noPins)
  }
  const row = { numberOfPins: DIGITS, handleChangePin }
  const isWhole = pins.SET.length === DIGITS && pins.CONFIRM.length === DIGITS
  return (
    <Page
      {...header}
      heading={text('heading')}
      action={{ label: buttonLabel ?? text('setPinLabel'), onPress: submit, disabled: !isWhole, loading }}
    >
      <PinInputRow {...row} ref={first} labelText={text('enterPinLabel')} inputType={InputPinType.SET} />
      <PinInputRow {...row} ref={second} labelText={text('reenterPinLabel')} inputType={InputPinType.CONFIRM} />
      <Button link onPress={() => setHelperModalOpen(true)}>
        {text('guideText')}
      </Button>
      <Sheet
        visible={isHelperModalOpen}
        onDismiss={() => setHelperModalOpen(false)}
        action={{ label: t('common.gotIt'), onPress: () => setHelperModalOpen(false) }}
        icon={<ShieldIcon />}
        title={text('pinResetHelperModal.title')}
        text={text('pinResetHelperModal.subTitle')}
      >
        <Bullets lines={advice.map((key) => text(key))} />
      </Sheet>
    </Page>
  )
}
