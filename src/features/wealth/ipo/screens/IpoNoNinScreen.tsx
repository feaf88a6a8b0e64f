import { useState } from 'react'
import { InfoMessageRow, Page, PageHeading } from '@/core/components'
import { ROUTE_IPO_SUBSCRIPTION_SELECT_NIN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useIpoStep } from '../useIpoStep'

export default function IpoNoNinScreen({ navigation }: ScreenProps) {
  const { w, selection, choose, openSecuritiesAccount } = useIpoStep('nin')
  // Still true when the customer comes back after continuing without leverage.
  const [isLeverage] = useState(selection.isLeverage)
  const texts = isLeverage ? 'noNinOrVs' : 'noNinOrVs.ownFunds'
  const goOnWithout = () => {
    choose({ isLeverage: false })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_NIN)
  }
  const openAccount = () => {
    choose({ isLeverage })
    openSecuritiesAccount?.()
  }
  const without = { label: w(`${texts}.secondaryLable`), onPress: goOnWithout }
  return (
    <Page
      title={w('appHeader.noNinOrVs')}
      action={openSecuritiesAccount ? { label: w('noNinOrVs.primaryLable'), onPress: openAccount } : without}
      secondary={openSecuritiesAccount && without}
    >
      <InfoMessageRow infoMessage={w(`${texts}.infoMsg`)} />
      {openSecuritiesAccount && <PageHeading heading={w('noNinOrVs.title')} intro={w(`${texts}.subtitle`)} />}
    </Page>
  )
}
