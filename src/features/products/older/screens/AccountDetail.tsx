/*
 * Shows the account held in the current product record, with its balances and a row of actions.
 * The figures come from that record, while the loading flag comes from the Redux store; the screen
 * starts no read of its own. Choosing an action leads to the account information route whichever
 * action it was, and onNavigate leads to the account transactions route.
 */
import { useTranslation } from 'react-i18next'
import { AppHeader, Icon, Layout, UIView } from '@/core/components'
import { CardIcon, DocumentIcon, InfoIcon, MoreIcon, SendIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DASH_ACCOUNT_INFO, ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getProductName } from '@/core/utils/products'
import { useProductRecord } from '../useProductRecord'

type Props = { navigation: Navigation }

/**
 * Each key doubles as the text key of its action's label, and the order here is the order in which
 * the view receives the actions.
 */
const actionIcons = {
  accountInformation: <InfoIcon />,
  sendMoney: <SendIcon />,
  manageDebitCard: <CardIcon />,
  statements: <DocumentIcon />,
  others: <MoreIcon />,
}

export default function AccountDetail({ navigation }: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.accountDetails')
  // The raw accountType becomes the title when the name lookup gives nothing. The remaining fields
  // are spread into info first, so title and desc win over fields of the same name in the record.
  const { accountType = '', accountNumber, ...account } = useProductRecord()
  const loading = useAppSelector((state) => state.products.account.accountDetails.loading)
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.AccountDetail
        info={{ ...account, title: getProductName(t, accountType) || accountType, desc: accountNumber }}
        labels={{ primaryLabel: text('currentBalance'), secondaryLabel: text('availableBalance') }}
        actions={Object.entries(actionIcons).map(([key, icon]) => ({
          actionLabel: text(key, { defaultValue: '' }),
          icon: <Icon>{icon}</Icon>,
        }))}
        loading={loading}
        onSelect={() => navigation.navigate(ROUTE_DASH_ACCOUNT_INFO)}
        onNavigate={() => navigation.navigate(ROUTE_DASH_ACCOUNT_TRASACTION_DETAIL)}
      />
    </Layout.Scrollable>
  )
}
