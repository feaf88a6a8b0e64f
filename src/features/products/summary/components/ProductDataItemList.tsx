import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon, CopyIcon, ShareIcon } from '@/core/components/icons/drawings'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE, ROUTE_CARD_AUTOPAY_REGISTER } from '@/core/navigation/routeNames'
import type { Navigation, Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { useCopy } from '@/core/utils/useCopy'
import { ColorInfo, PRODUCT_INFO_OPTIONS, type ProductDataRow } from '../../shared/productActions'
import type { ProductDetails } from '../../shared/types'

type Props = {
  productDataItems: readonly ProductDataRow[]
  productDetails?: ProductDetails
  navigation?: Navigation
}

/** The targets of rows that the customer can change. */
const targets: Partial<Record<string, (product: ProductDetails) => Target>> = {
  [PRODUCT_INFO_OPTIONS.NICKNAME]: () => ({ route: ROUTE_ACCOUNT_DETAIL_NICKNAME_UPDATE }),
  [PRODUCT_INFO_OPTIONS.AUTO_PAYMENT]: ({ encryptedCardNumber = '' }) =>
    linkTo(ROUTE_CARD_AUTOPAY_REGISTER, { encryptedCardNumber }),
}

const colors: Partial<Record<number, string>> = {
  [ColorInfo.ACTIVE_COLOR]: 'semantic.success',
  [ColorInfo.INACTIVE_COLOR]: 'neutral.800',
  [ColorInfo.LOCKED_COLOR]: 'semantic.warning',
  [ColorInfo.BLOCKED_COLOR]: 'semantic.error',
}

/** A product's details as labelled rows, with the actions for each. */
export const ProductDataItemList = ({ productDataItems, productDetails, navigation }: Props) => (
  <View>
    {productDataItems.map((item, index) => (
      <DataItem key={item.key ?? index} item={item} productDetails={productDetails} navigation={navigation} />
    ))}
  </View>
)

type ItemProps = Omit<Props, 'productDataItems'> & { item: ProductDataRow }

function DataItem({ item, productDetails, navigation }: ItemProps) {
  const { t } = useTranslation()
  const copy = useCopy()
  const theme = useTheme()
  const styles = useStyles()
  const { info, detail, emptyStateData, navigatable, copyable, share, onShareClicked, color, icon: Drawing } = item

  const target = navigatable && productDetails ? targets[String(item.key)]?.(productDetails) : undefined
  const leads = Boolean(navigation && target)
  const action = inkOf(theme, 'action')
  const isCopied = copyable && Boolean(detail)

  const press = share
    ? onShareClicked
    : leads
      ? () => target && navigation?.navigate(target.route, target.params)
      : isCopied
        ? () => copy(detail ?? '')
        : undefined
  const EndIcon = share ? ShareIcon : leads ? ChevronForwardIcon : isCopied ? CopyIcon : undefined

  const invites = !detail && Boolean(emptyStateData)
  // Missing values have no row.
  if (!share && !item.shown && !detail && !(invites && leads)) return null
  const tone = typeof color === 'number' ? theme.get(colors[color] ?? '') : undefined
  return (
    <Touchable
      onPress={press}
      aria-label={isCopied ? `${info}, ${detail}, ${t('products.details.copy')}` : undefined}
      style={[styles.row, item.bordered && styles.bordered]}
    >
      {Drawing && (
        <Icon chip chipSize={TOUCH_TARGET - spacing.sm}>
          <Drawing />
        </Icon>
      )}
      <View style={styles.texts}>
        <Text
          variant={share ? 'buttonLink2' : 'paragraph4'}
          color={share ? action : theme.get('neutral.800')}
          style={styles.label}
        >
          {info}
        </Text>
        {!share && (
          <Text variant="subtitle3" color={invites ? action : tone} style={styles.value}>
            {item.shown || detail || emptyStateData}
          </Text>
        )}
      </View>
      {EndIcon && (
        <Icon size={ICON_SIZE.S} colour={action}>
          <EndIcon />
        </Icon>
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
      minHeight: TOUCH_TARGET + spacing.sm,
      borderBottomWidth: 1,
      borderBottomColor: theme.get('neutral.300'),
    },
    bordered: {
      marginVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderWidth: 1,
      borderColor: theme.get('neutral.400'),
      borderBottomColor: theme.get('neutral.400'),
      borderRadius: radius.md,
    },
    // A value that doesn't fit beside its label wraps below it.
    texts: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: spacing.md,
      paddingVertical: spacing.sm,
    },
    label: { flexShrink: 1 },
    value: { flexShrink: 1, fontVariant: ['tabular-nums'] },
  }),
)
