import { useDispatch } from 'react-redux'
import { Link, ListRow, Page, Permission, Section, Text } from '@/core/components'
import { BanknoteIcon, CardIcon, ChatIcon, HandHeartIcon, TransferIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import {
  ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION,
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  ROUTE_CASA_ACCOUNT_CLOSURE_REASON,
  ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW,
  ROUTE_LIST_CHARITIES,
  ROUTE_SEND_MONEY_MAIN_SCREEN,
  ROUTE_TRANSFERS_LANDING,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useKeyedState } from '@/core/state/useKeyedState'
import type { Amount } from '@/core/utils/amounts'
import { metalKeys, transferTarget } from '@/features/products/holdings/investments'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import type { AccountDetails } from '@/features/products/shared/types'
import { isCcyXauXag } from '@/features/transfers/shared/vocabulary'
import { CurrencyMark } from '../../shared/cards'
import { currenciesValues } from '../../shared/casaConstants'
import { removeValuesByIds } from '../../shared/records'
import { clearClosureReason } from '../state'

const LEAST_DONATION = 10

type Holding = { accountNumber: string; currency?: string; balance: number; hasCreditCard?: boolean }

function TransferOptionsList({ accountNumber, currency = '', balance, hasCreditCard }: Holding) {
  const text = useTexts('codes.casa.accountClosure.screen3.transferOptions')
  const title = useTexts('codes.casa.accountClosure.screen3')('transferFundsTitle')
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const mayTransfer = useMaySendMoney()
  const metal = useAccLoanDep().investmentProducts?.find(({ accountNo }) => accountNo === accountNumber)
  if (metal) {
    const sale = transferTarget(metal, 'sell')
    return (
      <Permission restrictKeys={[metalKeys[currency === 'XAU' ? 'gold' : 'silver'].sell]}>
        <Section title={title} gap="none">
          <ListRow
            icon={<BanknoteIcon />}
            title={text('sellTitle')}
            text={text('sellDesc')}
            onPress={() => navigation.navigate(sale.route, sale.params)}
          />
        </Section>
      </Permission>
    )
  }
  const mayPayCard = hasCreditCard && !isActionRestricted(ActionKeys.VELMORA_CARDPAYMENTS_CCP_VIEW)
  const isInDirhams = currency === currenciesValues.AED
  const options = removeValuesByIds({
    arr: [
      {
        id: 1,
        key: 'firstItem',
        icon: <CardIcon />,
        to: linkTo(ROUTE_CARD_PAYMENT_WITHIN_VELMORA_CARD_SELECTION, { enableBack: true, fromAccount: accountNumber }),
      },
      {
        id: 2,
        key: 'secondItem',
        icon: <TransferIcon />,
        to: isActionRestricted(ActionKeys.MONEYTRANSFERS_VIEW)
          ? linkTo(ROUTE_SEND_MONEY_MAIN_SCREEN, { repeats: { source: { accountNumber, currency } } })
          : linkTo(ROUTE_TRANSFERS_LANDING, {
              enableBack: true,
              emptying: { accountNumber, returnTo: ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS },
            }),
      },
      {
        id: 3,
        key: 'thirdItem',
        icon: <HandHeartIcon />,
        to: linkTo(ROUTE_LIST_CHARITIES, { fromAccount: accountNumber, amount: isInDirhams ? balance : undefined }),
      },
    ],
    values: [
      !(isInDirhams && mayPayCard) && 1,
      !mayTransfer && 2,
      (!(balance >= LEAST_DONATION) || isCcyXauXag(currency)) && 3,
    ],
  })
  return (
    <Section title={title} gap="none">
      {options.map(({ key, icon, to }) => (
        <ListRow
          key={key}
          icon={icon}
          title={text(`${key}Title`)}
          text={text(`${key}Desc`)}
          onPress={() => navigation.navigate(to.route, to.params)}
        />
      ))}
    </Section>
  )
}

/** The current balance, NaN if it is unknown. It is refetched on focus, as the customer may have moved money out. */
function useBalance(accountNumber: string, before: Amount, found?: AccountDetails) {
  const { accountProducts, investmentProducts = [], error, fetchProductInfo } = useAccLoanDep()
  useOnFocus(fetchProductInfo)
  const account = [...accountProducts, ...investmentProducts].find(({ accountNo }) => accountNo === accountNumber)
  // `found` is newer than the list of accounts until that is refetched.
  const [outdated] = useKeyedState(account, found)
  const newest = found && account === outdated ? found : account
  const available = newest?.availableBalance ?? before
  return {
    balance: available === '' ? Number.NaN : Number(available),
    isStale: Boolean(error),
    retry: fetchProductInfo,
  }
}

export default function ClosurePostChecks({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS>) {
  const text = useTexts('codes.casa.accountClosure.screen3')
  const dispatch = useDispatch()
  const { hasCreditCard, found, ...closing } = route.params
  const { accountClosureTitle, title, accountNumber, currency } = closing
  const { balance, isStale, retry } = useBalance(accountNumber, closing.availableBalance, found)
  const reason = useAppSelector((state) => state.casa.closeReasonReducer.closeReason.item)
  const goOn = () => {
    if (!reason) return
    navigation.navigate(ROUTE_CASA_ACCOUNT_CLOSURE_REVIEW, {
      ...closing,
      availableBalance: balance,
      closeReasonValue: reason.value,
      closeReasonTitle: reason.title,
    })
    dispatch(clearClosureReason())
  }
  const isEmpty = balance === 0
  return (
    <Page title={accountClosureTitle} action={{ label: text('next'), onPress: goOn, disabled: !isEmpty || !reason }}>
      {/* Above the balance, so that it stays in place when a new one arrives. */}
      <Section title={text('plsSelectTheReason')} gap="none">
        <ListRow
          icon={<ChatIcon />}
          title={reason?.title ?? text('closureReasonTitle')}
          onPress={() => navigation.navigate(ROUTE_CASA_ACCOUNT_CLOSURE_REASON, { accountClosureTitle })}
        />
      </Section>
      {!isEmpty && (
        <>
          <Section title={text('header')}>
            <Text heighted grey>
              {text('zerozizeTheAccount')}
            </Text>
            <AccountSlab
              icon={<CurrencyMark currency={currency} />}
              itemTitle={title}
              accountNumber={accountNumber}
              balance={balance || undefined}
              currency={currency}
            />
          </Section>
          <TransferOptionsList {...{ accountNumber, currency, balance, hasCreditCard }} />
          {isStale && <Link text={text('balanceFailed')} onPress={retry} />}
        </>
      )}
    </Page>
  )
}
