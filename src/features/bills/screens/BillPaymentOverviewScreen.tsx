import { useTranslation } from 'react-i18next'
import { CTAItem, Icon, Page, Permission } from '@/core/components'
import { BillIcon, PlusIcon } from '@/core/components/icons/drawings'
import { ROUTE_ADD_NEW_BENE, ROUTE_BILLPAYMENTS_LANDING_PAGE, ROUTE_LIST_CHARITIES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { lazyComponent } from '@/core/utils/lazyComponent'
import { useBillers } from '../hooks'

const CharityTile = lazyComponent(() =>
  import('@/features/charities/components/CharityTile').then((module) => module.CharityTile),
)

const tiles = [
  {
    title: 'billPaymentBeneficiaries.myBillPayment',
    subtitle: 'beneficiaryOverview.MyBillDescription',
    needs: ActionKeys.BILLPAYMENTS_BENEFICIARY_VIEW,
    route: ROUTE_BILLPAYMENTS_LANDING_PAGE,
    Drawing: BillIcon,
  },
  {
    title: 'beneficiaryOverview.newBillPayment',
    subtitle: 'beneficiaryOverview.NewBillDescription',
    needs: ActionKeys.BENEFICIARY_ADD,
    route: ROUTE_ADD_NEW_BENE,
    Drawing: PlusIcon,
  },
] as const

export default function BillPaymentOverviewScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  // Fetched here, so that the next page can show them immediately.
  useBillers({ fetchOnLoad: true })
  return (
    <Page title={t('myBillPayments.billPayments')} onBack={false}>
      {tiles.map(({ title, subtitle, needs, route, Drawing }) => (
        <Permission key={route} restrictKeys={[needs]}>
          <CTAItem
            text={t(title)}
            subText={t(subtitle)}
            icon={
              <Icon chip>
                <Drawing />
              </Icon>
            }
            onSelect={() => navigation.navigate(route)}
          />
        </Permission>
      ))}
      <CharityTile onSelect={() => navigation.navigate(ROUTE_LIST_CHARITIES)} />
    </Page>
  )
}
