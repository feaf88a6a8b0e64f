import { useTranslation } from 'react-i18next'
import { Loaded, Page, PageHeading } from '@/core/components'
import { SourceList } from '@/core/journey/SourcePicker'
import { ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardlessCashNoAccountsView } from '../components/CardlessCashNoAccountsView'
import { type CashAccount, cashAccounts } from '../state'

export default function CardlessCashSelectAccountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const listing = useRead(cashAccounts, undefined, {
    onSuccess: ({ accounts: [only, another] }) => {
      if (only && !another)
        navigation.replace(ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN, { accountNumber: only.accountNumber })
    },
  })
  const open = ({ accountNumber }: CashAccount) =>
    navigation.navigate(ROUTE_VIEW_ALL_TRANSACTION_REQUESTS_SCREEN, { accountNumber })
  return (
    <Page title={t('global.cardlessCash')}>
      <Loaded state={listing}>
        {({ accounts }) =>
          accounts.length === 0 ? (
            <CardlessCashNoAccountsView />
          ) : (
            <>
              <PageHeading heading={t('cardlessCash.selectAccountTitle')} intro={t('cardlessCash.selectAccountDesc')} />
              <SourceList sources={accounts} onChange={open} />
            </>
          )
        }
      </Loaded>
    </Page>
  )
}
