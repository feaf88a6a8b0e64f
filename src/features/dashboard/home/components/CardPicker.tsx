import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LineSeparator, Product, ProductType, ProductVariant, Spacer, Text } from '@/core/components'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'
import { testProps } from '@/core/utils/testProps'
import { clearTransactions } from '@/features/products/state'
import { getProductInfo } from '@/features/products/productInfo'
import type { CardProduct } from '../../summary/types'
import { productTarget } from '../../widgets/journeys'
import type { HomeWidgetProps } from '../../widgets/types'

type Note = { displayText: true; text: string; cardType: 'S' }

/** The primary card first, then what is to be said about supplementary cards, then those. */
export const sortCards = <Row extends { cardType: string }>(rows: readonly Row[]) =>
  [...rows].sort((one, other) => Number(one.cardType === 'S') - Number(other.cardType === 'S'))

type Props = Pick<HomeWidgetProps, 'navigation'> & {
  visible: boolean
  cards: readonly CardProduct[]
  onDismiss: () => void
}

/** Asks which card the customer means: the primary one or one of its supplementary cards. */
export function CardPicker({ visible, cards, navigation, onDismiss }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const note: Note = { displayText: true, text: t('global.supplementaryCardMessage'), cardType: 'S' }
  const rows = sortCards<Note | CardProduct>(cards.length > 1 ? [note, ...cards] : cards)

  const open = (card: CardProduct, productSubType?: string) => {
    onDismiss()
    dispatch(clearTransactions())
    const { route, params } = productTarget(ProductType.CreditCard, card, productSubType)
    navigation.navigate(route, params)
  }

  return (
    <SlideUpListModal
      variant="animatedSlideUp"
      title={t('global.cardSpendDetails')}
      visible={visible}
      listData={rows}
      marginBottom={30}
      renderHeader={() => <Spacer size="sm" />}
      renderSeparator={Spacer}
      onDismiss={onDismiss}
      renderItem={({ item, index }) => {
        if ('displayText' in item) return <SupplementaryNote text={item.text} />
        const { productSubType, ...display } = getProductInfo(ProductType.CreditCard, item, t)
        return (
          <Product
            {...display}
            {...testProps(`Item${index}`)}
            variant={ProductVariant.StackedTextHeaded}
            onSelect={() => open(item, productSubType)}
          />
        )
      }}
    />
  )
}

const SupplementaryNote = ({ text }: { text: string }) => (
  <View>
    <Spacer size="md" />
    <Text grey>{text}</Text>
    <Spacer size="md" />
    <LineSeparator />
    <Spacer size="md" />
  </View>
)
