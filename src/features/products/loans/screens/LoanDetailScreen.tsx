import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { AnalyticsTabView, AppTitledHeader, FilterChips, Forms, Layout, Spacer } from '@/core/components'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { formatNumber } from '@/core/utils/amounts'
import '../../accounts/texts'
import { ProductDataItemList } from '../../summary/ProductDataItemList'
import '../../summary/texts'
import { getLoansDetailsData } from '../loanProductActions'
import { getFilters } from '../requestFilters'

/** An amount of a loan, over the loan's details. */
export default function LoanDetailScreen({ navigation }: { navigation?: NavigationProp<ParamListBase> }) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const loan = useSelector((state: RootState) => state.products.productDetails.selectedItem?.productDetails) ?? {}
  const [amount, setAmount] = useState('100')
  const [account, amounts] = getLoansDetailsData(loan, segmentText)
  return (
    <Layout.Scrollable
      header={<AppTitledHeader hideRight title={t('products.loanDetails')} handleLeft={() => navigation?.goBack()} />}
    >
      <Forms.CustomTextInput
        autoFocus
        aria-label={t('products.view.amount')}
        prefix="AED"
        keyboardType="numeric"
        maxLength={10}
        value={amount}
        onChangeText={(text) => setAmount(formatNumber(text.replace(/\D/g, '')))}
      />
      <FilterChips filters={getFilters(t)} />
      <Spacer size="md" />
      <AnalyticsTabView>
        <Page key="1" title={account?.title}>
          <ProductDataItemList productDataItems={account?.data ?? []} productDetails={loan} />
        </Page>
        <Page key="2" title={amounts?.title}>
          <ProductDataItemList productDataItems={amounts?.data ?? []} productDetails={loan} />
        </Page>
      </AnalyticsTabView>
    </Layout.Scrollable>
  )
}

/** Only carries its properties to the tab view. */
const Page = (_props: { title?: string; children: React.ReactNode }) => null
