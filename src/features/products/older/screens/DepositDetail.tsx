/*
 * Shows the deposit supplied by useDeposit as a summary with three labelled figures and a set of
 * actions.
 */
import { AppHeader, Layout, UIView } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { detailActions } from '../components/detailActions'
import { useDeposit } from '../useDeposit'

export default function DepositDetail() {
  const text = useTexts('products.depositDetails')
  // assetCode and dealReferenceNumber become title and desc; the other fields pass through
  // unchanged. No loading flag or selection handler is given to the view.
  const { assetCode, dealReferenceNumber, ...deposit } = useDeposit()
  return (
    <Layout.Scrollable noAppBody header={<AppHeader hideRight />}>
      <UIView.DepositDetail
        info={{ ...deposit, title: assetCode, desc: dealReferenceNumber }}
        labels={{
          primaryLabel: text('actualBalance'),
          secondaryLabel: text('maturityDate'),
          tertiaryLabel: text('maturityAmount'),
        }}
        actions={detailActions(text)}
      />
    </Layout.Scrollable>
  )
}
