import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, FieldBox, LabelledSwitch, TextField } from '@/core/components'
import type { FieldBoxRef } from '@/core/components/forms/FieldBox'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useLazyRead } from '@/core/state/useOrder'
import { RATE_DOES_NOT_HOLD } from '../../../shared/vocabulary'
import { clearFxDealDetails, setFxDeal } from '../../state'
import { requestExchangeRate } from '../requests'
import type { QuotedTransfer } from '../useTransfer'

/** For a rate agreed with the dealing room. It is valid today only, and not for cards. */
export function FxDealSection({ quoted: { transfer, rateRequest } }: { quoted: QuotedTransfer }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isWithheld = useEntitlement().isActionRestricted(ActionKeys.MONEYTRANSFERS_INTERNATIONALACCOUNT_FXDEAL)
  const { fxDeal, isCard, isNow, source, currency } = transfer
  const [typed, setTyped] = useState('')
  const [error, setError] = useState('')
  const box = useRef<FieldBoxRef>(null)
  const { send, waiting } = useLazyRead(requestExchangeRate, {
    onSuccess: (_, { dealNumber, transactionCurrency }) =>
      fxDeal && transactionCurrency === currency && dispatch(setFxDeal({ dealNumber })),
    onError: ({ errorCode }) => {
      setError(t(errorCode === RATE_DOES_NOT_HOLD ? 'sendMoney.dealUnknown' : 'sendMoney.checkFailed'))
      box.current?.reveal()
    },
  })
  if (isWithheld || isCard || !isNow || source?.currency === currency) return null

  const requestRateWithDeal = () => typed && send({ ...rateRequest, dealNumber: typed })
  const type = (text: string) => {
    setTyped(text)
    setError('')
  }
  return (
    <>
      <LabelledSwitch
        label={t('sendMoney.haveDeal')}
        isSwitchOn={Boolean(fxDeal)}
        handleSwitch={(isOn) => dispatch(isOn ? setFxDeal({}) : clearFxDealDetails())}
      />
      {fxDeal && !fxDeal.dealNumber && (
        <FieldBox ref={box}>
          <TextField
            label={t('sendMoney.dealNumber')}
            format="reference"
            value={typed}
            onChangeText={type}
            onSubmitEditing={requestRateWithDeal}
            error={error}
            maxLength={20}
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="done"
            right={
              <Button link loading={waiting} disabled={!typed} onPress={requestRateWithDeal}>
                {t('sendMoney.apply')}
              </Button>
            }
          />
        </FieldBox>
      )}
    </>
  )
}
