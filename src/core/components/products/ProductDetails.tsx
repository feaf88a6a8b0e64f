import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { CardPicture } from '@/core/components/cards/CardPicture'
import { TransferIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { ActionList } from '@/core/components/lists/ActionList'
import { Loader } from '@/core/components/loaders/Loader'
import { Underlined } from '@/core/components/titles/Underlined'
import { type Amount, formatCurrency } from '@/core/utils/amounts'
import { ActionRows, DetailPage, type ProductAction } from './ProductDetailPage'
import { BalanceInfo, DepositDetailInfo, type ProductInfoProps, VTCDetailInfo } from './ProductInfoCards'

type Heading = { title?: string; desc?: string; currency?: string }
type Balances = Heading & { currentBalance?: Amount; availableBalance?: Amount }

type DetailProps<Info> = {
  info?: Info
  labels?: ProductInfoProps['labels']
  actions?: readonly ProductAction[]
  loading?: boolean
  /** called with an action, or without one for the heading */
  onSelect?: (action?: ProductAction) => void
}

type HeadingRowProps = Heading & Pick<Parameters<typeof ActionItem>[0], 'left'> & Pick<DetailProps<unknown>, 'onSelect'>

const HeadingRow = ({ title, desc, left, onSelect }: HeadingRowProps) => (
  <ActionItem left={left} middleText={title} descText={desc} onSelect={() => onSelect?.()} />
)

type BalancesPageProps = DetailProps<Balances> & {
  left?: ReactElement
  fallbackIcon?: ReactElement | null
  /** the look of the button to the transactions, which is hidden without one */
  button?: 'transparent' | 'link'
  onNavigate?: () => void
}

function BalancesPage({ info = {}, labels, onSelect, left, button, onNavigate, ...page }: BalancesPageProps) {
  const { t } = useTranslation()
  const balances = {
    primaryValue: info.currentBalance,
    secondaryValue: info.availableBalance,
    currencyValue: info.currency,
  }
  const header = <HeadingRow {...info} left={left} onSelect={onSelect} />
  return (
    <DetailPage loading={page.loading} info={<BalanceInfo header={header} info={balances} labels={labels} />}>
      <ActionRows actions={page.actions} fallbackIcon={page.fallbackIcon} onSelect={onSelect} />
      {button && (
        <Button transparent={button === 'transparent'} link={button === 'link'} onPress={onNavigate}>
          {t('kit.transactions')}
        </Button>
      )}
    </DetailPage>
  )
}

type PageProps = Pick<BalancesPageProps, 'onNavigate'> & DetailProps<Balances>

export const AccountDetail = (props: PageProps) =>
  props.loading ? <Loader /> : <BalancesPage {...props} button="transparent" />

export const CardDetail = (props: PageProps) => <BalancesPage {...props} left={<CardPicture />} button="link" />

type Loan = Heading & { totalLoanAmount?: Amount; totalOutstanding?: Amount }

export const LoanDetail = ({ info = {}, ...props }: DetailProps<Loan> & { onActionSelect?: unknown }) => (
  <BalancesPage
    {...props}
    info={{ ...info, currentBalance: info.totalLoanAmount, availableBalance: info.totalOutstanding }}
    fallbackIcon={null}
  />
)

type Deposit = Heading & { availableBalance?: Amount; maturityDate?: string; maturityAmount?: Amount }

export const DepositDetail = ({ info = {}, labels, actions, onSelect }: DetailProps<Deposit>) => (
  <DetailPage
    info={
      <DepositDetailInfo
        header={<HeadingRow {...info} onSelect={onSelect} />}
        info={{
          primaryValue: info.availableBalance,
          secondaryValue: info.maturityDate,
          tertiaryValue: info.maturityAmount,
        }}
        labels={labels}
      />
    }
  >
    <ActionRows actions={actions} />
  </DetailPage>
)

type Certificates = Heading & {
  certificateStartNum?: string | number
  certificateEndNum?: string | number
  presentValue?: Amount
}

export const VTCDetail = ({ info = {}, labels, actions, onSelect }: DetailProps<Certificates>) => (
  <DetailPage
    info={
      <VTCDetailInfo
        header={<HeadingRow {...info} onSelect={onSelect} />}
        info={{
          primaryValue: info.certificateStartNum,
          secondaryValue: info.certificateEndNum,
          tertiaryValue: info.presentValue,
        }}
        labels={labels}
      />
    }
  >
    <ActionRows actions={actions} onSelect={onSelect && (() => onSelect())} />
  </DetailPage>
)

type Transaction = { description?: string; amount?: Amount }

const shownTransactions = 6

export function TransactionDetail({
  info = {},
  transactions = [],
  loading,
  onSelect,
}: DetailProps<Heading> & { transactions?: readonly Transaction[] }) {
  const { t } = useTranslation()
  if (loading) return <Loader />
  return (
    <DetailPage info={<BalanceInfo hideInfo header={<HeadingRow {...info} onSelect={onSelect} />} />}>
      <Underlined text={t('kit.transactionHistory')} />
      <ActionList
        data={transactions.slice(0, shownTransactions)}
        renderItem={({ item }) => (
          <ActionItem
            grey
            left={
              <Icon>
                <TransferIcon />
              </Icon>
            }
            middleText={item.description}
            rightText={formatCurrency(item.amount, info.currency)}
            onSelect={() => onSelect?.()}
          />
        )}
      />
    </DetailPage>
  )
}
