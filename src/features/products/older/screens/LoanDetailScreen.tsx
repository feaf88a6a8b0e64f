/*
 * Combines an amount field, filter chips and the detail tabs of the loan in the product record.
 * Only the tabs receive the record; the typed amount stays in local state.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FilterChips, Page, TextField } from '@/core/components'
import { digitsOf } from '@/core/components/forms/textFormats'
import { ProductType } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { formatNumber } from '@/core/utils/amounts'
import { getFilters } from '../../loans/requestFilters'
import { ProductDetailTabs } from '../../summary/components/ProductDetailTabs'
import { useProductRecord } from '../useProductRecord'

/**
 * Reduces typed text to its digits before formatting, so separators from the previous formatting
 * do not pile up as the user types.
 */
function grouped(text: string) {
  const digits = digitsOf(text)
  // With no digits left, the empty string is returned as it is and formatNumber is not called, so
  // the field can be cleared.
  return digits && formatNumber(digits)
}

/** The older page of the selected loan. Its amount field and its chips have no effect. */
export default function LoanDetailScreen() {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  // Kept as text because the field shows the formatted form. The starting value does not pass
  // through grouped; later edits do.
  const [amount, setAmount] = useState('100')
  return (
    <Page title={segmentText('global.loanDetails')}>
      <TextField
        autoFocus
        label={t('products.loanDetails.amount')}
        prefix="AED"
        keyboardType="numeric"
        maxLength={10}
        value={amount}
        onChangeText={(text) => setAmount(grouped(text))}
      />
      <FilterChips filters={getFilters(t)} />
      <ProductDetailTabs productType={ProductType.Loan} productDetails={useProductRecord()} />
    </Page>
  )
}
