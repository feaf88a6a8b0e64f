import { useTranslation } from 'react-i18next'
import { nriClickEvents } from '@/core/analytics/journeys'
import { Page } from '@/core/components'
import { CardIcon, ChartIcon, HeadsetIcon, SendIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_NRI_ACCOUNT_EXISTS_SCREEN, ROUTE_NRI_BANK_PREREQUSITE_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { PointList } from '../../shared/PointList'
import { IMG_CONSTANTS } from '../pictures'
import { nriDedupe } from '../state'

const bankBenefitsLists = [SmartphoneIcon, SendIcon, ChartIcon, CardIcon, HeadsetIcon].map((Drawing, at) => ({
  Drawing,
  text: `codes.oza.nriBankPhase2.landingScreen.benefit${at + 1}` as const,
}))

export default function NRIBankBenefitScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dedupe = useLazyRead(nriDedupe, {
    onSuccess: ({ isCustomer }) =>
      navigation.navigate(isCustomer ? ROUTE_NRI_ACCOUNT_EXISTS_SCREEN : ROUTE_NRI_BANK_PREREQUSITE_SCREEN),
  })
  return (
    <Page
      title={t('codes.oza.dariruzBankNRI.landingScreen.heading')}
      picture={<SegmentPicture path={IMG_CONSTANTS.dariruzBankLogo} height={72} />}
      heading={t('codes.oza.nriBankPhase2.landingScreen.title')}
      secondary={{
        label: t('codes.oza.nriBankPhase2.bankOptionsScreen.bankOption2'),
        onPress: () => navigation.navigate(ROUTE_NRI_ACCOUNT_EXISTS_SCREEN),
      }}
      action={{
        label: t('codes.oza.nriBankPhase2.bankOptionsScreen.bankOption1'),
        onPress: () => dedupe.send(),
        loading: dedupe.waiting,
        analyticsId: nriClickEvents.NRI_P2_OPEN_ACCOUNT,
      }}
    >
      <PointList points={bankBenefitsLists} />
    </Page>
  )
}
