import type { ReactNode } from 'react'
import { View } from 'react-native'
import { BankIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem, type ActionItemProps } from '@/core/components/lists/ActionItem'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { type Amount, toFormattedNumber } from '@/core/utils/amounts'
import { Currency } from './Currency'

type Fields = {
  name?: string
  icon?: ReactNode
  /** the icon of an investment, which has no default */
  leftIcon?: ReactNode
  currency?: string
  amount?: Amount
  identifier?: string
  identifierText?: string
}

type Look = 'LeftIconed' | 'LeftIconedGreyed' | 'InvestmentProduct'

export type ProductRowProps = Omit<ActionItemProps, 'left' | 'middle' | 'right'> & Fields & { look: Look }

const productIcon = (
  <Icon chip size={25}>
    <BankIcon />
  </Icon>
)

/** What a product is given for its card and a row does not show; as styles of the row they would be nonsense. */
const shownByCards = new Set([
  'type',
  'label',
  'extraLabel',
  'grayLabel',
  'minDueAmount',
  'dueDate',
  'cardColor',
  'customIcon',
  'inActiveStatus',
  'productSubType',
  'noOfCards',
  'showAmountAlways',
  'containerOptions',
  'flat',
])

/** A product as a row of a list, in one of three looks. */
export function ProductRow(props: ProductRowProps) {
  const { look, name, icon = productIcon, leftIcon, currency, amount, identifier, identifierText, ...rest } = props
  const row = Object.fromEntries(Object.entries(rest).filter(([property]) => !shownByCards.has(property)))
  const greyed = look === 'LeftIconedGreyed'
  const investment = look === 'InvestmentProduct'
  const end = greyed || (!investment && !currency) ? undefined : identifier
  return (
    <ActionItem
      snackbarShadow
      paddingHorizontal={10}
      left={investment ? leftIcon : icon}
      middle={
        <View style={{ gap: spacing.xs }}>
          <Text variant={look === 'LeftIconed' ? 'caption1' : 'subtitle3'}>{name}</Text>
          {greyed ? (
            <Text grey variant="paragraph5">
              {toFormattedNumber(identifierText)}
            </Text>
          ) : (
            <Currency
              currency={currency}
              amount={toFormattedNumber(amount)}
              varientAmount={investment ? undefined : 'subtitle1'}
            />
          )}
        </View>
      }
      right={
        end && (
          <Text grey variant="caption2">
            {end}
          </Text>
        )
      }
      {...row}
    />
  )
}
