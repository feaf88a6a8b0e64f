import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { Spacer, Text } from '@/core/components'
import type { ProductKind } from '@/core/components/products/productTypes'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import type { Navigation } from '@/core/navigation/screenProps'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import { testPropsExtended } from '@/core/utils/testProps'
import { getProductDetailsData } from '../../shared/productActionOptions'
import type { ProductDetails } from '../../shared/types'
import '../texts'
import { ProductDataItemList } from './ProductDataItemList'

export type ProductDetailProps = {
  productDetails: ProductDetails
  productType: ProductKind
  productSubType?: string
  navigation?: Navigation
  route?: unknown
}

/** A product's details in titled sections, filtered by what the session and the product allow. */
export function ProductDetailSections({ productDetails, productType, productSubType, ...screen }: ProductDetailProps) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()
  const { filter, filterAllowed } = usePermissionFilter()
  const product = { ...productDetails, productSubType }
  const sections = getProductDetailsData(productType, product, segmentText, t)
  return (
    <>
      {sections.map(({ title, data }, index) => {
        const rows = filterAllowed(filter(data), productDetails.actionList)
        if (!rows.length) return null
        return (
          <Fragment key={title ?? index}>
            {!!title && (
              <>
                <Text {...testPropsExtended('Heading', String(index))} role="heading" variant="subtitle2">
                  {title}
                </Text>
                <Spacer size="sm" />
              </>
            )}
            <ProductDataItemList {...screen} productDataItems={rows} productDetails={productDetails} />
            <Spacer size={index < sections.length - 1 ? 'lg' : 'sm'} />
          </Fragment>
        )
      })}
    </>
  )
}
