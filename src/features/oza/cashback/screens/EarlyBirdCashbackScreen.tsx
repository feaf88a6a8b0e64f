import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ErrorState, Icon, ICON_SIZE, OutlinedCard, Spacer } from '@/core/components'
import { useBackArrow } from '@/core/components/headers/backArrow'
import { ArrowBackIcon } from '@/core/components/icons/drawings'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BannerPage } from '@/features/oza/offersDashboard/components/BannerPage'
import { setCashbackImageHeaderHeight } from '@/features/oza/offersDashboard/state'
import { useHeaderHeight } from '@/features/oza/offersDashboard/useHeaderHeight'
import { TotalCashbackLabel } from '../components/TotalCashbackLabel'
import {
  CertificateCashbackTile,
  DebitCardCashbackTile,
  InsuranceCashbackTile,
  MotorInsuranceCashbackTile,
  QuickRemitCashbackTile,
} from '../components/tiles'
import {
  getEarlyBirdCashbackDetails,
  inquireInsuranceStatusForCashback,
  inquireVtcCashbackStatus,
  resetTotalCashbackCheckStatus,
} from '../state'

/** The early-bird campaign: the earned and the remaining cashback for each product. */
export default function EarlyBirdCashbackScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const headerHeight = useHeaderHeight('cashbackBgHeight', setCashbackImageHeaderHeight)
  const { offerEndDate } = useAppSelector((state) => state.offersDashboard.earlyBirdCashback.eligibility.response) ?? {}
  const hasFailed = useAppSelector((state) => Boolean(state.offersDashboard.earlyBirdCashback.cashbackDetails.error))
  const tile = { navigation, offerEndDate }

  const fetchAll = () => {
    dispatch(resetTotalCashbackCheckStatus())
    dispatch(getEarlyBirdCashbackDetails())
    dispatch(inquireInsuranceStatusForCashback())
    dispatch(inquireVtcCashbackStatus())
  }
  // The customer may have spent money since. Each product reports its cashback again after the response.
  useOnFocus(fetchAll, useResumeCount())
  useBackArrow(true)

  return (
    <BannerPage
      {...headerHeight}
      top={
        <View style={styles.top}>
          <Icon
            touchable
            isRepeatable
            size={ICON_SIZE.L}
            colour="#ffffff"
            aria-label={t('common.back')}
            onPress={navigation.goBack}
          >
            <ArrowBackIcon />
          </Icon>
          <Spacer size="sm" />
          <Heading variant="heading5" color="#ffffff">
            {t('codes.oza.earlyBirdCashback.header')}
          </Heading>
          {!hasFailed && <TotalCashbackLabel />}
        </View>
      }
    >
      <View style={styles.tiles}>
        {hasFailed ? (
          <OutlinedCard>
            <ErrorState onRetry={fetchAll} />
          </OutlinedCard>
        ) : (
          <>
            <DebitCardCashbackTile {...tile} />
            <QuickRemitCashbackTile {...tile} />
            <MotorInsuranceCashbackTile {...tile} />
            <Spacer size="lg" />
            <CertificateCashbackTile {...tile} />
            <InsuranceCashbackTile {...tile} />
          </>
        )}
      </View>
    </BannerPage>
  )
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', gap: spacing.xs },
  tiles: { paddingHorizontal: GUTTER },
})
