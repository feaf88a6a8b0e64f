import { InfoMessageRow, Page, PageHeading } from '@/core/components'
import { ROUTE_IPO_SUBSCRIPTION_SELECT_NIN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useIpoStep } from '../useIpoStep'

export default function IpoNoNinScreen({ navigation }: ScreenProps) {
  const { w, choose, details, openSecuritiesAccount } = useIpoStep('nin')
  const openAccount = () => {
    choose({ isLeverage: Boolean(details?.leverage) })
    openSecuritiesAccount()
  }
  const goOnWithout = () => {
    choose({ isLeverage: false })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_NIN)
  }
  return (
    <Page
      title={w('appHeader.noNinOrVs')}
      action={{ label: w('noNinOrVs.primaryLable'), onPress: openAccount }}
      secondary={{ label: w('noNinOrVs.secondaryLable'), onPress: goOnWithout }}
    >
      <InfoMessageRow infoMessage={w('noNinOrVs.infoMsg')} />
      <PageHeading heading={w('noNinOrVs.title')} intro={w('noNinOrVs.subtitle')} />
    </Page>
  )
}
