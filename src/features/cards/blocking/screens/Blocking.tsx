import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, ErrorState, InfoMessageRow, Loaded, Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_CARD_BLOCKING,
  ROUTE_CARD_BLOCKING_FAIL,
  ROUTE_CARD_BLOCKING_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { bodyOf } from '../../shared/card'
import { OptionBoxes } from '../../shared/lists'
import { blockingInit, blockingReasons, replacement } from '../state'

export default function Blocking({ navigation, route }: ScreenProps<typeof ROUTE_CARD_BLOCKING>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.blocking')
  const reasons = useRead(blockingReasons, { isChildCard: route.params.isChildCard })
  const [reason, setReason] = useState<number>()
  const { send, waiting } = useOrder(blockingInit, {
    onSuccess: () => finishJourney(ROUTE_CARD_BLOCKING_SUCCESS),
    onError: () => {
      setReason(undefined)
      navigation.navigate(ROUTE_CARD_BLOCKING_FAIL)
    },
  })
  const block = () => reason !== undefined && send({ ...bodyOf(route.params), ...replacement, blockingReason: reason })

  if (reasons.error)
    return (
      <Page title={text('screenTitle')} action={{ label: text('tryAgainLabel'), onPress: reasons.retry }}>
        <ErrorState text={text('errorReasonsLabel')} />
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      </Page>
    )
  return (
    <Page
      title={text('screenTitle')}
      heading={text('pleaseTellUsWhyLabel')}
      action={{ label: text('blockReplaceButton'), onPress: block, disabled: reason === undefined, loading: waiting }}
    >
      <Loaded state={reasons}>
        {(list) => (
          <OptionBoxes
            options={list.map(({ id, label }) => ({
              id,
              label: t(`products.cards.card_blocking_reason.${label}`, { defaultValue: label }),
            }))}
            value={reason}
            onChange={setReason}
          />
        )}
      </Loaded>
      <InfoMessageRow infoMessage={text('warningLabel')} />
    </Page>
  )
}
