import { TransactionHistoryList, type TransactionListProps } from './TransactionHistoryList'

type Props = Pick<TransactionListProps, 'productType' | 'refreshList' | 'renderHeader'> & {
  primaryProductDetails: TransactionListProps['productDetails']
}

/** The transactions of an investment account, under its dashboard. */
export const TransactionUi = ({ primaryProductDetails, ...list }: Props) => (
  <TransactionHistoryList productDetails={primaryProductDetails} {...list} />
)
