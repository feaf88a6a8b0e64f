import { useTranslation } from 'react-i18next'
import { Page, Permission, ProductPlaceholder } from '@/core/components'
import type { ROUTE_INVESTMENT_EMPTY_LISTVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { testProps } from '@/core/utils/testProps'
import { getEmptyProducts } from '@/features/products/shared/emptyProductOffers'

/** The products that a customer without investments, or without insurance, can open. */
export default function InvestmentEmptyListScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INVESTMENT_EMPTY_LISTVIEW>) {
  const { t } = useTranslation()
  const { key: requestedKey, themeColor } = route.params?.emptyProductDetails ?? {}
  const key = requestedKey === 'insuranceOnboarding' ? requestedKey : 'investmentDetails'
  const { headerTitle, products } = getEmptyProducts(t)[key]
  return (
    <Page
      title={headerTitle}
      heading={t(`products.${key}.emptyList.title`)}
      intro={t(`products.${key}.emptyList.subTitle`)}
    >
      {products.map((offer) => (
        <Permission key={offer.productName} restrictKeys={offer.requiredKeys}>
          <ProductPlaceholder
            {...testProps(`${key}ProductPlaceholder`)}
            shadow
            heading={offer.cardTitle}
            subHeading={offer.cardSubTitle}
            themeColor={themeColor}
            onSelect={() => navigation.navigate(offer.route, offer.params)}
          />
        </Permission>
      ))}
    </Page>
  )
}
