import { useDispatch } from 'react-redux'
import { InfoMessageRow, Page, ResultPage, Text } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { BankIcon, ChartIcon, TransferIcon } from '@/core/components/icons/drawings'
import { PdfPage } from '@/core/documents/PdfPage'
import { useFeedback } from '@/core/feedback/useFeedback'
import { ROUTE_CASA_ONBOARDING_CAROUSAL, ROUTE_NEW_OR_EXISTING_USER_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useWealthTexts } from '../../shared/useWealthTexts'
import { Emblem } from '../components/Emblem'
import { ProductInfoCard } from '../components/ProductInfoCard'
import { clearAllDataRequest, setWealthNTBClient } from '@/features/casa/onboarding/wealthBundle/state'
import { useExit } from '../useExit'
import '../texts'

export function BeforeWeStartScreen({ navigation }: ScreenProps) {
  const w = useWealthTexts('investment')
  const dispatch = useDispatch()
  const proceed = () => {
    dispatch(clearAllDataRequest())
    dispatch(setWealthNTBClient({ isNTBWealthJourney: true }))
    navigation.navigate(ROUTE_CASA_ONBOARDING_CAROUSAL)
  }
  return (
    <Page
      {...useExit('initiateWealthJourney')}
      title={w('headerTitle')}
      picture={<Emblem icon={<BankIcon />} />}
      heading={w('beforeWeStart.beforeStart')}
      action={{ label: w('proceed'), onPress: proceed }}
    >
      <Text variant="subtitle2Bold">{w('beforeWeStart.openAccount')}</Text>
      <Text heighted>{w('beforeWeStart.elegibilityOrder')}</Text>
    </Page>
  )
}

/** For somebody who has an account now, and doesn't qualify for the products. */
export function WealthPropositionResultScreen({ navigation }: ScreenProps) {
  const w = useWealthTexts('investment.successData')
  const done = () => navigation.navigate(ROUTE_NEW_OR_EXISTING_USER_SCREEN)
  useBackKey(done)
  useFeedback('wealthBundlePropositionSuccess', 5000, { evenAfterLeaving: true })
  return (
    <ResultPage title={w('forApplying')} text={w('accountStays')} action={{ label: w('done'), onPress: done }}>
      <InfoMessageRow infoMessage={w('unfortunatelyMeet')} textVariant="paragraph4" />
    </ResultPage>
  )
}

export function GlobalStockTradingInfoScreen() {
  const w = useWealthTexts('investment.globalStock')
  return (
    <Page title={w('stockTrading')}>
      <ProductInfoCard
        headTitle={w('oStockAcccount')}
        subTitle={w('stockMarke')}
        subHeadTitle={w('hereaFact')}
        tamsaSaverBenifitsVal={[
          { icon: <ChartIcon />, text: w('startTrading'), subText: w('getAccess') },
          { icon: <TransferIcon />, text: w('withdrawInstantly'), subText: w('stocksVelmoora') },
        ]}
      />
    </Page>
  )
}

export function TamsaSaverPlusKfsScreen({ navigation }: ScreenProps) {
  const w = useWealthTexts('bundlePreposition.initiateWealthJourney')
  return (
    <PdfPage
      title={w('kfsTitle')}
      url={pictureUrl('wealth/common/tamsaSaverPlus/KFS-Conv-Gold.pdf')}
      secondary={{ label: w('kfsFooter'), onPress: () => navigation.goBack() }}
    />
  )
}
