import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, Loaded, Page, successFloatingMessage, TextField } from '@/core/components'
import { useWholeNumber } from '@/core/components/forms/useWholeNumber'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CARD_CONTROL, type ROUTE_CARD_LIMIT_CONTROL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { formatNumber } from '@/core/utils/amounts'
import { CentsField } from '../../shared/CentsField'
import { aed, bodyOf } from '../../shared/card'
import { useOwnCards } from '../../shared/hooks'
import { isShare, limitControls, limitProblem, primaryOf, savedLimits } from '../rules'
import { saveLimitControl, saveSupLimitControl } from '../state'

export default function LimitControl({ route }: ScreenProps<typeof ROUTE_CARD_LIMIT_CONTROL>) {
  const dispatch = useDispatch()
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.limitControl')
  const { type, limits, ...card } = route.params
  const { field, label, info } = limitControls[type]
  const before = Number(limits[field] ?? 0)
  const [value, setValue] = useState(before)
  const [count, typeCount] = useWholeNumber(value, setValue)
  const { state, creditCards } = useOwnCards({ skip: !isShare(type) })
  const { send, waiting } = useOrder(isShare(type) ? saveSupLimitControl : saveLimitControl, {
    onSuccess: (answer) => {
      finishJourney()
      const changes = savedLimits(type, value, limits, answer).map(({ key, field: changed, limit }) =>
        text(key, { limit: changed === 'dailyTranCount' ? formatNumber(limit) : aed(limit) }),
      )
      successFloatingMessage(dispatch, changes.join(' '))
    },
    lost: { navTo: ROUTE_CARD_CONTROL, btnText: text('title') },
  })

  // The limits of a supplementary card can only be validated against those of its primary card.
  if (isShare(type) && !state.response)
    return (
      <Page title={text('title')}>
        <Loaded state={state}>{() => null}</Loaded>
      </Page>
    )

  const problem = limitProblem(type, value, limits, primaryOf(card.encryptedCardNumber, creditCards))
  const input = {
    label: text(label),
    error: problem && text(problem.key, { amount: aed(problem.bound) }),
  }
  // Sends only this limit. The bank would refuse it together with others that are no longer valid.
  const save = () => send({ ...bodyOf(card), [field]: value })
  return (
    <Page
      title={text('title')}
      action={{
        label: t('common.save'),
        onPress: save,
        loading: waiting,
        // With a limit of 0 the card couldn't pay anything.
        disabled: !value || Boolean(problem) || value === before,
      }}
    >
      {type === 'NUMBER_TRANSACTIONS' ? (
        <TextField {...input} format="whole" maxLength={4} value={count} onChangeText={typeCount} />
      ) : (
        <CentsField {...input} value={value} onChange={setValue} />
      )}
      {!!info && <InfoMessageRow infoMessage={text(info)} />}
    </Page>
  )
}
