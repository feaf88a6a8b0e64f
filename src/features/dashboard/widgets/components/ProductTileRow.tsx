import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ProductType, Text, Touchable } from '@/core/components'
import { Currency } from '@/core/components/products/Currency'
import type { ProductKind } from '@/core/components/products/productTypes'
import { StackCount } from '@/core/components/products/ProductCardParts'
import { spacing } from '@/core/components/spacing/Spacer'
import { keepOrder } from '@/core/components/typography/keepOrder'
import { isRightToLeft } from '@/core/i18n/texts'
import { makeStyles } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'
import { getProductInfo } from '@/features/products/productInfo'

export const ROW_HEIGHT = 60

type Props = {
  type: ProductKind
  product: object
  index: number
  /** How many supplementary cards belong to a card. */
  furtherCards: number
  /** Absent while the app has no page for the product. */
  onSelect?: (product: object, productSubType?: string) => void
}

/** One product in its family's tile. */
export function ProductTileRow({ type, product, index, furtherCards, onSelect }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const { name, identifier, amount, currency, inActiveStatus, label, extraLabel, productSubType } = getProductInfo(
    type,
    product,
    t,
  )
  const isCard = type === ProductType.CreditCard
  const number = isRightToLeft() ? keepOrder(identifier) : identifier
  return (
    <Touchable
      {...testProps(`${type}${index}`)}
      onPress={onSelect && (() => onSelect(product, productSubType))}
      style={styles.row}
    >
      <View style={styles.name}>
        <View style={styles.title}>
          <Text variant="subtitle3" numberOfLines={2} style={styles.shrink}>
            {name}
          </Text>
          {furtherCards > 0 && <StackCount count={furtherCards} />}
        </View>
        <Text variant="paragraph5" grey>
          {[number, (inActiveStatus || isCard) && label, extraLabel].filter(Boolean).join(' · ')}
        </Text>
      </View>
      {!!amount && (
        <Currency currency={currency} amount={amount} varientAmount="subtitle2" varientCurrency="paragraph6" />
      )}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: ROW_HEIGHT,
      paddingVertical: spacing.sm,
      marginHorizontal: spacing.md,
      borderTopWidth: 1,
      borderTopColor: theme.get('neutral.200'),
    },
    name: { flex: 1, gap: spacing.xxs },
    title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
    shrink: { flexShrink: 1 },
  }),
)
