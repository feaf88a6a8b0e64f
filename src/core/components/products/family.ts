export { BannerItem } from './BannerItem'
export { ContactUs } from './ContactUs'
export { MarketingBanner } from './MarketingBanner'
export {
  AccountDetail,
  CardDetail,
  DepositDetail,
  LoanDetail,
  TransactionDetail,
  VTCDetail,
} from './ProductDetails'
export { BalanceInfo, DepositDetailInfo, VTCDetailInfo } from './ProductInfoCards'
export { ProductsIHave, ProductsIOwe } from './ProductSummaries'
