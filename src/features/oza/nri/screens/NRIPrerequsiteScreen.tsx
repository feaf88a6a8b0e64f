import { useTranslation } from 'react-i18next'
import { nriClickEvents } from '@/core/analytics/journeys'
import { Page } from '@/core/components'
import { DocumentIcon, EditIcon, IdCardIcon, SignalIcon } from '@/core/components/icons/drawings'
import { ROUTE_NRI_BANK_PASSPORT_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { PointList } from '../../shared/PointList'
import { tellFailedCheck } from '../errors'
import { nriBankPrecheck } from '../state'

const bankPrerequsitesLists = [IdCardIcon, DocumentIcon, EditIcon, IdCardIcon, SignalIcon].map((Drawing, at) => ({
  Drawing,
  text: `codes.oza.nriBankPhase2.bankPrerequsiteScreen.requsite${at + 1}` as const,
}))

export default function NRIPrerequsiteScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const precheck = useLazyRead(nriBankPrecheck, {
    onSuccess: () => navigation.navigate(ROUTE_NRI_BANK_PASSPORT_SCREEN),
    onError: tellFailedCheck(t, navigation),
  })
  return (
    <Page
      title={t('codes.oza.dariruzBankNRI.landingScreen.heading')}
      progress={0.2}
      heading={t('codes.oza.nriBankPhase2.bankPrerequsiteScreen.title')}
      action={{
        label: t('codes.oza.nriBankPhase2.bankPrerequsiteScreen.buttonLabel'),
        onPress: () => precheck.send(),
        loading: precheck.waiting,
        analyticsId: nriClickEvents.NRI_P2_PREREQUSITES,
      }}
    >
      <PointList points={bankPrerequsitesLists} />
    </Page>
  )
}
