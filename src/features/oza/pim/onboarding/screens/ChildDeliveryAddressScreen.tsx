import { useTranslation } from 'react-i18next'
import { Page, rules, useForm } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { useAddressFields } from '@/features/identity/onboarding/components/useAddressFields'
import { showError } from '../errors'
import { accountRequestOf } from '../rules'
import { pimEtbChildOnBoardingDeliveryDetails, useChildOnboardingInfo } from '../state'

export default function ChildDeliveryAddressScreen() {
  const { t } = useTranslation()
  const { eidOcrEidNo, eidOcrNameFront: name, receiveOffers, setChildInfoData } = useChildOnboardingInfo()
  const text = (key: KeyIn<'codes.oza.pim.etbChildOnboarding.delivery'>) =>
    t(`codes.oza.pim.etbChildOnboarding.delivery.${key}`, { name })
  const deviceId = useAppSelector((state) => state.device.info.deviceId ?? '')
  const address = useAddressFields(eidOcrEidNo)
  const consent = useForm(
    { agreed: false },
    { agreed: rules.required(t('codes.oza.efrOnboarding.deliveryDetails.acceptTerms')) },
    { keeps: false },
  )
  const { send, waiting } = useOrder(pimEtbChildOnBoardingDeliveryDetails, {
    onError: showError,
    lost: { subHeading: text('lost') },
    onSuccess: (account) => {
      setChildInfoData('accountInfo', account)
      finishJourney(ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME)
    },
  })
  const open = address.form.submit(
    consent.submit(() => send(accountRequestOf(address.form.values, { name, deviceId, doNotCall: !receiveOffers }))),
  )
  return (
    <Page
      title={text('header')}
      progress={0.7}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: text('button'), onPress: open, loading: waiting }}
    >
      {address.fields}
      <ConsentLine {...consent.choice('agreed')} links={{ terms: { tncType: 'oza-account' } }} />
    </Page>
  )
}
