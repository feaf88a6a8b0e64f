import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CTAItem, Icon, ProgressBar, ProductType, Spacer, Text } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'
import { testProps } from '@/core/utils/testProps'
import { ProductSummaryHeader, type ProductSummaryProps } from './ProductSummaryHeader'
import { getMaturityInfo, getProgressBarInfo, isProductMatured, ProductMaturity } from '../summaryInfo'

const noProduct = {}

/** A deposit's or policy's amount, and how much of its term has passed. */
export function ProductMaturitySummary({ product = noProduct, ...summary }: ProductSummaryProps) {
  const { t } = useTranslation()
  const { productType } = summary
  const maturity = isProductMatured(productType, product)
  const term = maturity === ProductMaturity.NOT_MATURE ? getProgressBarInfo(productType, product, t) : null
  const { text, subText } = getMaturityInfo(productType, t)
  return (
    <View>
      <ProductSummaryHeader {...summary} product={product} />
      {maturity === ProductMaturity.MATURE && (
        <>
          <Spacer size="xl" />
          <CTAItem
            {...testProps('ctaMatured')}
            noRight
            text={text}
            subText={subText}
            icon={
              <Icon chip size={ICON_SIZE.S} chipSize={CHIP_SIZE.XXS}>
                <CalendarIcon />
              </Icon>
            }
          />
        </>
      )}
      {term && (
        <>
          <Spacer size="xl" />
          <Text {...testProps('progressMessage')} variant="subtitle3">
            {term.message}
          </Text>
          <Spacer size="sm" />
          <View {...testProps('progressBar')}>
            <ProgressBar progress={term.progress} aria-label={term.message} />
          </View>
        </>
      )}
      {productType === ProductType.Deposit && <Spacer size="sm" />}
    </View>
  )
}
