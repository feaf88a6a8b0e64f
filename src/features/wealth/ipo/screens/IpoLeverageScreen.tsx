import { Page, RadioField } from '@/core/components'
import { Icon } from '@/core/components/icons/Icon'
import { BankIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useIpoStep } from '../useIpoStep'

export default function IpoLeverageScreen({ navigation }: ScreenProps) {
  const { t, w, page, details, selection, choose } = useIpoStep('leverage')
  const leverage = details?.leverage
  const { isLeverage = false } = selection
  const next = () => {
    choose({ isLeverage })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_ASSOCIATEDRISK)
  }
  return (
    <Page {...page} heading={w('leverage.title')} action={{ label: t('common.continue'), onPress: next }}>
      <RadioField
        value={isLeverage}
        onChange={(value) => choose({ isLeverage: value })}
        options={[
          {
            value: false,
            label: w('leverage.without'),
            text: w('leverage.withoutText'),
            icon: (
              <Icon chip>
                <WalletIcon />
              </Icon>
            ),
          },
          {
            value: true,
            label: w('leverage.with'),
            text: leverage
              ? w('leverage.withText', { count: leverage.ratio, fee: leverage.feePercent })
              : w('leverage.unavailable'),
            icon: (
              <Icon chip>
                <BankIcon />
              </Icon>
            ),
            disabled: !leverage,
          },
        ]}
      />
    </Page>
  )
}
