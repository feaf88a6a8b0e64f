import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, Page } from '@/core/components'
import { CardIcon, ChartIcon, DocumentIcon, HeadsetIcon, SendIcon } from '@/core/components/icons/drawings'
import { ROUTE_NRI_DUPLICATION_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type Point, PointList } from '../../shared/PointList'
import { sendKeyFact } from '../state'

const NRIBenifits: Point[] = [
  { Drawing: DocumentIcon, text: 'codes.oza.dariruzBankNRI.landingScreen.benefit1' },
  { Drawing: SendIcon, text: 'codes.oza.dariruzBankNRI.landingScreen.benefit2' },
  { Drawing: CardIcon, text: 'codes.oza.dariruzBankNRI.landingScreen.benefit3' },
  { Drawing: HeadsetIcon, text: 'codes.oza.dariruzBankNRI.landingScreen.benefit4' },
  {
    Drawing: ChartIcon,
    text: 'codes.oza.dariruzBankNRI.landingScreen.benefit5',
    note: 'codes.oza.dariruzBankNRI.landingScreen.footer',
  },
]

export default function NRILandingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const start = () => {
    dispatch(sendKeyFact.request())
    navigation.navigate(ROUTE_NRI_DUPLICATION_SCREEN)
  }
  return (
    <Page
      title={t('codes.oza.dariruzBankNRI.landingScreen.heading')}
      heading={t('codes.oza.dariruzBankNRI.landingScreen.title')}
      intro={t('codes.oza.dariruzBankNRI.landingScreen.subtitle')}
      action={{ label: t('codes.oza.dariruzBankNRI.landingScreen.buttonLabel'), onPress: start }}
    >
      <PointList points={NRIBenifits} />
      <InfoMessageRow infoMessage={t('codes.oza.dariruzBankNRI.landingScreen.disclaimerText')} />
    </Page>
  )
}
