import { View } from 'react-native'
import { Products } from '@/core/components/lists/Products'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import type { Amount } from '@/core/utils/amounts'
import { type DateInput, getFormattedDate } from '@/core/utils/dates'
import { AccountRow } from './AccountRow'
import { getProductIcon } from './productIcons'
import { type ProductKind, ProductShortCode, ProductType } from './productTypes'

type Money = { currency?: string }
type Account = Money & { assetCode?: string; accountNo?: string; availableBalance?: Amount }
type Deposit = Money & { assetCode?: string; dealReferenceNumber?: string; availableBalance?: Amount }
type Certificate = Money & {
  certificateStartNum?: string | number
  certificateEndNum?: string | number
  presentValue?: Amount
}
type Card = Money & { assetCode?: string; cardNo?: string; currentBalance?: Amount }
type Loan = Money & { assetCode?: string; loanClosureDate?: DateInput; totalOutstanding?: Amount }

type Select<Product> = (product: Product, type: ProductKind) => void

type Row = { name?: string; detail?: string; balance?: Amount }

type SectionProps<Item extends Money> = {
  title?: string
  code: string
  type: ProductKind
  items?: readonly Item[] | null
  row: (item: Item) => Row
  onSelect?: (item: Item, type: ProductKind) => void
}

/** One kind of products with its title, which is shown even if there are none. */
const Section = <Item extends Money>({ title = '', code, type, items, row, onSelect }: SectionProps<Item>) => (
  <View>
    <Text variant="subtitle2Bold" role="heading" style={{ marginTop: spacing.md }}>
      {title}
    </Text>
    <Products
      data={items ?? []}
      renderItem={({ item, index }) => {
        const { name, detail, balance } = row(item)
        return (
          <AccountRow
            divided={index > 0}
            left={getProductIcon(code)}
            name={name}
            identifier={detail}
            currency={item.currency}
            amount={balance}
            onSelect={() => onSelect?.(item, type)}
          />
        )
      }}
    />
  </View>
)

type HaveProps = {
  data?: { acc?: Account[]; dep?: Deposit[]; mml?: Certificate[] }
  labels?: { accountsLabel?: string; depositsLabel?: string; velmoraTavrinorLabel?: string; certificatesLabel?: string }
  onSelect?: Select<Account | Deposit | Certificate>
}

/** What the customer has: accounts, deposits and prize certificates. */
export const ProductsIHave = ({ data = {}, labels = {}, onSelect }: HaveProps) => (
  <View>
    <Section
      title={labels.accountsLabel}
      code={ProductShortCode.Account}
      type={ProductType.Account}
      items={data.acc}
      row={(account) => ({
        name: account.assetCode,
        detail: account.accountNo,
        balance: account.availableBalance,
      })}
      onSelect={onSelect}
    />
    <Section
      title={labels.depositsLabel}
      code={ProductShortCode.Deposit}
      type={ProductType.Deposit}
      items={data.dep}
      row={(deposit) => ({
        name: deposit.assetCode,
        detail: deposit.dealReferenceNumber,
        balance: deposit.availableBalance,
      })}
      onSelect={onSelect}
    />
    <Section
      title={labels.velmoraTavrinorLabel}
      code={ProductShortCode.VelmoraTavrinor}
      type={ProductType.VelmoraTavrinor}
      items={data.mml}
      row={({ certificateStartNum, certificateEndNum, presentValue }) => ({
        name: labels.certificatesLabel,
        detail: [certificateStartNum, certificateEndNum].filter(Boolean).join(' - '),
        balance: presentValue,
      })}
      onSelect={onSelect}
    />
  </View>
)

type OweProps = {
  data?: { crd?: Card[]; lon?: Loan[] }
  labels: { creditCardsLabel?: string; loansLabel?: string; untilLabel?: string }
  onSelect?: Select<Card | Loan>
}

/** What the customer owes: credit cards and loans. */
export const ProductsIOwe = ({ data = {}, labels, onSelect }: OweProps) => (
  <View>
    <Section
      title={labels.creditCardsLabel}
      code={ProductShortCode.CreditCard}
      type={ProductType.CreditCard}
      items={data.crd}
      row={({ assetCode, cardNo, currentBalance }) => ({
        name: assetCode,
        detail: cardNo && `...${cardNo.slice(-4)}`,
        balance: currentBalance,
      })}
      onSelect={onSelect}
    />
    <Section
      title={labels.loansLabel}
      code={ProductShortCode.Loan}
      type={ProductType.Loan}
      items={data.lon}
      row={({ assetCode, loanClosureDate, totalOutstanding }) => {
        const day = getFormattedDate(loanClosureDate, isRightToLeft() ? 'D MMMM YYYY' : 'MMMM D, YYYY')
        return { name: assetCode, detail: day && `${labels.untilLabel ?? ''} ${day}`.trim(), balance: totalOutstanding }
      }}
      onSelect={onSelect}
    />
  </View>
)
