import { useTranslation } from 'react-i18next'
import { Image, StyleSheet } from 'react-native'
import { Spacer, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { useTexts } from '@/core/i18n/useTexts'
import { openMoneyTransfer, useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import {
  NAVIGATOR_INSURANCE_ONBOARDING,
  ROUTE_CASA_VALIDATE_USER_VTC_STATUS,
  ROUTE_MOTOR_INSURANCE_COMING_SOON,
  ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS,
} from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import type { DateInput } from '@/core/utils/dates'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { OzaOffers } from '@/features/oza/offersDashboard/offers'
import { useOzaOffers } from '@/features/oza/offersDashboard/useOffers'
import { CashbackCalculationKeys, EarlyBirdCashbacks } from '../campaign'
import { EarlyBirdCashbackTile } from './EarlyBirdCashbackTile'
import { ProductCashbackTile } from './ProductCashbackTile'

type Props = { navigation: Navigation; offerEndDate: DateInput }

export function DebitCardCashbackTile({ navigation, offerEndDate }: Props) {
  const { t } = useTranslation()
  const offers = useOzaOffers(({ dcOffers }) => dcOffers.response) ?? []
  const openOffers = () => {
    if (!offers.length) return navigation.goBack()
    navigation.navigate(ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS, {
      data: offers,
      title: t('codes.oza.dashboard.exclusiveDcOffers.title'),
      offersType: OzaOffers.DC_OFFERS,
    })
  }
  return (
    <ProductCashbackTile
      product={EarlyBirdCashbacks.DEBIT_CARD}
      reportKey={CashbackCalculationKeys.DEBIT_CARD}
      statusNo={1}
      texts="codes.oza.earlyBirdCashback.debitCard"
      caption="spent"
      offerEndDate={offerEndDate}
      action={openOffers}
    />
  )
}

export function QuickRemitCashbackTile({ navigation, offerEndDate }: Props) {
  const maySend = useMaySendMoney()
  return (
    <ProductCashbackTile
      product={EarlyBirdCashbacks.QUICK_REMIT}
      reportKey={CashbackCalculationKeys.QR}
      statusNo={2}
      texts="codes.oza.earlyBirdCashback.qr"
      caption="transferred"
      offerEndDate={offerEndDate}
      isClosed={!maySend}
      action={() => openMoneyTransfer(navigation.navigate)}
    />
  )
}

/** Motor insurance will join the campaign later. */
export function MotorInsuranceCashbackTile({ navigation }: Pick<Props, 'navigation'>) {
  const text = useTexts('codes.oza.earlyBirdCashback.motorInsurance')
  return (
    <EarlyBirdCashbackTile
      statusNo={3}
      header={
        <Text variant="paragraph3">
          {text('title.part1')}
          <Text variant="subtitle2Bold">
            {' '}
            {text('title.part2')}
            {'\u00a075\u00a0'}
            {text('title.part3')}
          </Text>
        </Text>
      }
      cashbackStatus={
        <>
          <Image source={{ uri: pictureUrl('oza/AE/mobile/cashback/motor-cashback.png') }} style={styles.picture} />
          <Spacer size="lg" />
        </>
      }
      ctaText={text('ctaText')}
      ctaAction={() => navigation.navigate(ROUTE_MOTOR_INSURANCE_COMING_SOON)}
      analyticsId={EarlyBirdCashbacks.MOTOR_INSURANCE}
    />
  )
}

export function CertificateCashbackTile({ navigation, offerEndDate }: Props) {
  const { t } = useTranslation()
  const { response } = useAppSelector((state) => state.offersDashboard.earlyBirdCashback.vtc.vtcCashbackStatus)
  const held = Number(useLast(response)?.exVmCert)
  return (
    <ProductCashbackTile
      product={EarlyBirdCashbacks.VTC}
      reportKey={CashbackCalculationKeys.VTC}
      statusNo={4}
      texts="codes.oza.earlyBirdCashback.vtc"
      caption="saved"
      note={held > 0 && t('codes.oza.earlyBirdCashback.vtc.held', { count: held })}
      offerEndDate={offerEndDate}
      action={() => navigation.navigate(ROUTE_CASA_VALIDATE_USER_VTC_STATUS)}
    />
  )
}

export function InsuranceCashbackTile({ navigation, offerEndDate }: Props) {
  const { response } = useAppSelector(
    (state) => state.offersDashboard.earlyBirdCashback.insurance.insuranceStatusForCashback,
  )
  const isOffered = useLast(response)?.isValid !== false
  return (
    <ProductCashbackTile
      product={EarlyBirdCashbacks.INSURANCE}
      reportKey={CashbackCalculationKeys.INSURANCE}
      statusNo={5}
      texts="codes.oza.earlyBirdCashback.insurance"
      caption="spent"
      isClosed={!isOffered}
      offerEndDate={offerEndDate}
      action={() => navigation.navigate(NAVIGATOR_INSURANCE_ONBOARDING, {})}
    />
  )
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: radius.md } })
