import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ListRow, ResultPage, Section } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { BankIcon, IdCardIcon, LocationIcon, LockIcon } from '@/core/components/icons/drawings'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_ATM_LOCATOR,
  type ROUTE_VEVO_PAYMENT_ERROR,
  type ROUTE_VEVO_PERMISSION_DENIED,
  type ROUTE_VEVO_REGISTRATION_USER_ERROR,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { customToFixed } from '@/core/utils/amounts'
import '@/features/access/otp/texts'
import { backToWallet } from '../backToWallet'
import { saveVevoPaymentTransactionDetails } from '../channel'
import { WalletIllustration } from '../components/pictures'
import { userDataFields } from '../sdk/errorCodes'
import '../texts'

/** It lies over the review, so that what was typed is still there. */
export function VevoPaymentErrorScreen({ navigation, route }: ScreenProps<typeof ROUTE_VEVO_PAYMENT_ERROR>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { heading, subHeading, btnText, requestParams, transactionAmount, error } = route.params.info
  useOnOpen(() => {
    const amount = customToFixed(transactionAmount)
    dispatch(saveVevoPaymentTransactionDetails.request({ ...requestParams, amount, status: 'failure', error }))
  })
  return (
    <ResultPage
      variant="error"
      title={heading}
      text={t(`vevo.sdkErrors.reasons.${error}`, { defaultValue: subHeading })}
      secondary={{ label: btnText, onPress: backToWallet }}
      action={{ label: t('vevo.sdkErrors.backToPayment'), onPress: () => navigation.goBack() }}
    />
  )
}

export function VevoGenericErrorScreen() {
  const { t } = useTranslation()
  return (
    <ResultPage
      variant="warning"
      title={t('vevo.sdkErrors.genericVevoError.title')}
      text={t('vevo.sdkErrors.genericVevoError.message')}
      action={{ label: t('vevo.sdkErrors.genericVevoError.bottomCta'), onPress: backToWallet }}
    />
  )
}

export function VevoRegistrationUserErrorScreen({ route }: ScreenProps<typeof ROUTE_VEVO_REGISTRATION_USER_ERROR>) {
  const { t } = useTranslation()
  const texts = 'vevo.sdkErrors.userDataRegistrationError'
  const field = t(`${texts}.fields.${userDataFields[route.params.info.exception] ?? 'information'}`)
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="error"
      title={t(`${texts}.title`)}
      text={t(`${texts}.message`, { field })}
      action={{ label: t(`${texts}.bottomCta`), onPress: backToDashboard }}
    >
      <Section title={t(`${texts}.subHeading`)}>
        <ListRow icon={<IdCardIcon />} title={t(`${texts}.directive1`)} />
        <ListRow icon={<BankIcon />} title={t(`${texts}.directive2`)} />
        <ListRow
          icon={<LocationIcon />}
          title={t(`${texts}.travellingTitle`)}
          text={t(`${texts}.contactUsText`)}
          onPress={() => finishJourney(NAVIGATOR_ATM_LOCATOR)}
        />
      </Section>
    </ResultPage>
  )
}

export function VevoPermissionDeniedScreen({ navigation, route }: ScreenProps<typeof ROUTE_VEVO_PERMISSION_DENIED>) {
  const { t } = useTranslation()
  return (
    <ResultPage
      picture={<WalletIllustration sign={<LockIcon />} />}
      title={route.params.heading}
      text={route.params.message}
      action={{ label: t('vevo.sendMoney.payByMobileNo.gotIt'), onPress: () => navigation.goBack() }}
    />
  )
}
