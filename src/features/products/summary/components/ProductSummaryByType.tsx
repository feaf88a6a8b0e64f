import { ProductType } from '@/core/components/products/productTypes'
import type { Navigation } from '@/core/navigation/screenProps'
import { CardSummary } from '../../cards/components/CardSummary'
import { CertificateSummary } from '../../deposits/components/CertificateSummary'
import '../texts'
import { ProductMaturitySummary } from './ProductMaturitySummary'
import { ProductSummaryHeader, type ProductSummaryProps } from './ProductSummaryHeader'

type Props = Partial<ProductSummaryProps> & {
  productSubType?: string
  navigation?: Navigation
}

export function ProductSummaryByType({ productType = ProductType.Account, ...summary }: Props) {
  switch (productType) {
    case ProductType.Account:
    case ProductType.Loan:
      return <ProductSummaryHeader {...summary} productType={productType} />
    case ProductType.Deposit:
    case ProductType.Insurance:
      return <ProductMaturitySummary {...summary} productType={productType} />
    case ProductType.CreditCard:
      return <CardSummary {...summary} />
    case ProductType.VelmoraTavrinor:
      return <CertificateSummary {...summary} />
    default:
      return null
  }
}
