import type { ReactNode } from 'react'
import { BankIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem, type ActionItemProps } from '@/core/components/lists/ActionItem'
import { type Amount, formattedNumber } from '@/core/utils/amounts'
import { AccountLines } from './AccountRow'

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

/** Properties that only cards show. A row would take them for styles. */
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
  const shown = greyed
    ? { identifier: formattedNumber(identifierText) }
    : { identifier: investment || currency ? identifier : undefined, currency, amount }
  return (
    <ActionItem
      snackbarShadow
      paddingHorizontal
      left={investment ? leftIcon : icon}
      middle={<AccountLines name={name} {...shown} />}
      {...row}
    />
  )
}
