import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Loaded, LogoLoader, Section, Text } from '@/core/components'
import { NAVIGATOR_MONEY_TRANSFER_DASHBOARD, ROUTE_SEND_MONEY_MAIN_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { ownPayee } from '../../beneficiary/filters'
import { TransactionRow } from '../../history/components/TransactionRow'
import { recentTxnDetails, recentTxnList } from '../../history/state'

/** A press opens the form, filled with the same transfer. */
export function RecentTransfers() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const recent = useRead(recentTxnList)
  const showLoadError = () => errorFloatingMessage(dispatch, t('global.unableToLoadDetails'))
  const { send, waiting } = useLazyRead(recentTxnDetails, {
    onSuccess: (repeats) => {
      const beneficiary = repeats.ownAccount ? ownPayee(repeats.ownAccount) : repeats.beneficiary
      if (!beneficiary) return showLoadError()
      navigation.navigate(ROUTE_SEND_MONEY_MAIN_SCREEN, { beneficiary, repeats })
    },
    onError: showLoadError,
  })
  const seeAll = { label: t('common.seeAll'), onPress: () => navigation.navigate(NAVIGATOR_MONEY_TRANSFER_DASHBOARD) }
  return (
    <Section title={t('sendMoney.landing.recent')} link={recent.response?.length ? seeAll : undefined} gap="none">
      <Loaded state={recent} isEmpty={() => false}>
        {(list) =>
          list.length ? (
            list.map((one) => (
              <TransactionRow
                key={one.transactionReferenceNo}
                transaction={one}
                hint={t('sendMoney.landing.sendAgain')}
                onPress={() => send(one.transactionReferenceNo)}
              />
            ))
          ) : (
            <Text grey>{t('sendMoney.landing.noRecent')}</Text>
          )
        }
      </Loaded>
      {waiting && <LogoLoader />}
    </Section>
  )
}
