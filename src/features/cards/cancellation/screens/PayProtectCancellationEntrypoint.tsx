import { useState } from 'react'
import { Button, ContactUs, ContactUsTypes, Loaded, Page, ResultPage, Sheet } from '@/core/components'
import { ShieldIcon, UmbrellaIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT,
  ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  ROUTE_PAYPROTECT_CANCELLATION_FAIL,
  ROUTE_PAYPROTECT_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { CardIllustration } from '../../shared/pictures'
import { payProtectCancel, payProtectInquiry } from '../state'

type Props = ScreenProps<typeof ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT>

export default function PayProtectCancellationEntrypoint({ navigation, route }: Props) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.payProtectCancellation')
  const cardNumber = route.params.encryptedCardNumber
  const inquiry = useRead(payProtectInquiry, { cardNumber })
  const { subscribed, productName = text('title') } = inquiry.response ?? {}
  const [isConfirming, setIsConfirming] = useState(false)
  const { send, waiting } = useOrder(payProtectCancel, {
    onSuccess: () => finishJourney(ROUTE_PAYPROTECT_CANCELLATION_SUCCESS),
    onError: () => {
      setIsConfirming(false)
      navigation.navigate(ROUTE_PAYPROTECT_CANCELLATION_FAIL, { productName })
    },
    lost: { navTo: ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT, navData: route.params, btnText: text('title') },
  })
  const status = subscribed ? 'subscribed' : 'unsubscribed'
  if (!inquiry.response)
    return (
      <Page title={text('title')}>
        <Loaded state={inquiry}>{() => null}</Loaded>
      </Page>
    )
  return (
    <ResultPage
      header={<PageHeader title={text('title')} />}
      picture={<CardIllustration sign={subscribed ? <ShieldIcon /> : <UmbrellaIcon />} />}
      title={text(`${status}.heading`)}
      text={text(`${status}.subHeading`)}
      secondary={subscribed ? { label: text('cancel'), onPress: () => setIsConfirming(true) } : undefined}
      action={{ label: text('backBtnText'), onPress: () => navigation.goBack() }}
    >
      <Button link onPress={() => navigation.navigate(ROUTE_CARD_ONBOARDING_ABOUT_PAY_PROTECT)}>
        {text('about')}
      </Button>
      {!subscribed && <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />}
      <Sheet
        visible={isConfirming}
        onDismiss={() => setIsConfirming(false)}
        title={text('confirmTitle')}
        text={text('confirmText')}
        secondary={{ label: text('keep'), onPress: () => setIsConfirming(false) }}
        action={{ label: text('confirm'), onPress: () => send({ cardNumber }), loading: waiting }}
      />
    </ResultPage>
  )
}
