import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Page, RadioField, useForm, useUserSegment } from '@/core/components'
import { CashIcon, GlobeIcon, ShieldIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { radius } from '@/core/components/scales'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_CASA_ONBOARDING_FATCA_DECLARATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { debitCardImage } from '../../../shared/debitCards'
import { customerMoreInfoSelector, setdebitCardRequired } from '../../customerRecord'
import { debitCardRules, getDebitCardChoices } from '../debitCard'
import { useStep } from '../../useStep'

const CARD = { width: 222, height: 140 }

export default function DebitCardScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { userSegments } = useUserSegment()
  const { debitCardRequired } = useAppSelector(customerMoreInfoSelector)
  useStep('DebitCard', 'DebitCard', { gaEventName: 'CASA_DebitCard_Request_PageLoaded' })
  const form = useForm({ isWanted: debitCardRequired }, debitCardRules, { keeps: CUSTOMER })
  const next = form.submit(({ isWanted }) => {
    dispatch(setdebitCardRequired(isWanted))
    navigation.navigate(ROUTE_CASA_ONBOARDING_FATCA_DECLARATION)
  })
  return (
    <Page
      title={t('codes.casa.onboarding.debitCard.screen1.heading')}
      progress={0.5}
      heading={t('codes.casa.onboarding.debitCard.screen1.title')}
      intro={t('codes.casa.onboarding.debitCard.screen1.subTitle')}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next }}
    >
      <View style={styles.card}>
        <SegmentPicture path={debitCardImage(userSegments)} height={CARD.height} />
      </View>
      <BenefitRow icon={<GlobeIcon />} text={t('codes.casa.onboostfinh.screen1.benefits.benefit1')} />
      <BenefitRow icon={<CashIcon />} text={t('codes.casa.onboostfinh.screen1.benefits.benefit2')} />
      <BenefitRow
        icon={<ShieldIcon />}
        text={t('codes.casa.onboostfinh.screen1.benefits.benefit3')}
        note={t('codes.casa.onboostfinh.screen1.benefits.benefit3Desc')}
      />
      <RadioField options={getDebitCardChoices()} {...form.choice('isWanted')} />
    </Page>
  )
}

const styles = StyleSheet.create({
  card: { ...CARD, alignSelf: 'center', borderRadius: radius.lg, overflow: 'hidden' },
})
