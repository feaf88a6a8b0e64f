import type { Amount } from '@/core/utils/amounts'
import type { DateInput } from '@/core/utils/dates'
import { ProductCardBase, type ProductCardBaseProps } from './ProductCardBase'
import { MinDueView } from './ProductCardParts'

export type ProductListCardProps = Pick<
  ProductCardBaseProps,
  | 'amount'
  | 'currency'
  | 'identifier'
  | 'grayLabel'
  | 'flat'
  | 'showAmountAlways'
  | 'leftIcon'
  | 'customIcon'
  | 'rightPaneExtra'
  | 'containerOptions'
  | 'testID'
> & {
  name?: string
  label?: string
  extraLabel?: string
  noOfCards?: number | string
  inActiveStatus?: boolean
  selected?: boolean
  onSelect?: () => void
  minDueAmount?: Amount
  dueDate?: DateInput
}

export const ProductListCard = ({
  name,
  amount,
  currency,
  identifier,
  label,
  extraLabel,
  grayLabel,
  noOfCards,
  inActiveStatus,
  selected,
  onSelect,
  flat,
  showAmountAlways,
  leftIcon,
  customIcon,
  rightPaneExtra,
  containerOptions,
  minDueAmount,
  dueDate,
  testID,
}: ProductListCardProps) => (
  <ProductCardBase
    testID={testID}
    title={name}
    leftIcon={leftIcon}
    customIcon={customIcon}
    amount={amount}
    currency={currency}
    showAmountAlways={showAmountAlways}
    identifier={identifier}
    grayLabel={grayLabel}
    segment={label}
    extraSegment={extraLabel}
    count={noOfCards}
    rightPaneExtra={rightPaneExtra}
    containerOptions={containerOptions}
    flat={flat}
    disabled={inActiveStatus}
    highlighted={selected}
    onPress={onSelect}
  >
    {!!minDueAmount && <MinDueView minimumPaymentDue={minDueAmount} currency={currency} paymentDueDate={dueDate} />}
  </ProductCardBase>
)
