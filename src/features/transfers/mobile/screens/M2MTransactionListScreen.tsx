import { useTranslation } from 'react-i18next'
import { ListPage, Text } from '@/core/components'
import type { ROUTE_M2M_GENERATION_TRANSACTION_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useFreshRead } from '@/core/state/useFreshRead'
import { TransactionCard } from '../components/TransactionCard'
import { useRequestsPage } from '../components/useRequestsPage'
import { fetchTransactionList } from '../state'

export default function M2MTransactionListScreen({ route }: ScreenProps<typeof ROUTE_M2M_GENERATION_TRANSACTION_LIST>) {
  const { t } = useTranslation()
  const page = useRequestsPage(route.params?.from)
  const list = useFreshRead(fetchTransactionList)
  const orders = list.response?.orders ?? []
  return (
    <ListPage
      {...page}
      cards
      state={list}
      items={orders}
      empty={t('moneyTransfer.m2m.generating.emptyTransactionMessage')}
      row={(item) => <TransactionCard item={item} />}
    >
      {orders.length > 0 && <Text variant="subtitle2Bold">{t('moneyTransfer.m2m.generating.activeRequest')}</Text>}
    </ListPage>
  )
}
