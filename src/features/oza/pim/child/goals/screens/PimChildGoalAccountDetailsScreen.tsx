/*
 * Shows the account details of a goal, choosing between the record it was opened with and the one
 * currently selected in the store.
 */
import { useTranslation } from 'react-i18next'
import { Page, ProductType, Section } from '@/core/components'
import { ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ProductDetailSections } from '@/features/products/summary/components/ProductDetailSections'

export default function PimChildGoalAccountDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_GOAL_ACCOUNT_DETAILS>) {
  const { t } = useTranslation()
  const opened = route.params.productDetails
  // From the store, because it has the nickname that the child may just have changed.
  const selected = useAppSelector((state) => state.products.productDetails.selectedItem?.productDetails)
  // The store has a single selected product, which may belong to another account. Its record is
  // used only if the account numbers match; when nothing or something else is selected, the opened
  // record is shown.
  const productDetails = selected && selected.accountNumber === opened.accountNumber ? selected : opened
  return (
    <Page title={t('global.yourAccountDetails')}>
      <Section gap="none">
        <ProductDetailSections
          productType={ProductType.Account}
          productDetails={productDetails}
          navigation={navigation}
        />
      </Section>
    </Page>
  )
}
