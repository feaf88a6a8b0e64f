import { Page } from '@/core/components'
import { ChartIcon, TransferIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ProductInfoCard } from '../components/ProductInfoCard'

export default function GlobalStockTradingInfoScreen() {
  const w = useTexts('codes.wealthOnboarding.investment.globalStock')
  return (
    <Page title={w('stockTrading')}>
      <ProductInfoCard
        headTitle={w('oStockAcccount')}
        subTitle={w('stockMarke')}
        subHeadTitle={w('hereaFact')}
        tamsaSaverBenifitsVal={[
          { icon: <ChartIcon />, text: w('startTrading'), subText: w('getAccess') },
          { icon: <TransferIcon />, text: w('withdrawInstantly'), subText: w('stocksVelmoora') },
        ]}
      />
    </Page>
  )
}
