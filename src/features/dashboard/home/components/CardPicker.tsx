import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Product, ProductType, ProductVariant, Spacer, Text } from '@/core/components'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Navigation } from '@/core/navigation/screenProps'
import { testProps } from '@/core/utils/testProps'
import type { CardProduct } from '@/features/products/holdings/types'
import { getProductInfo } from '@/features/products/shared/productInfo'
import { clearTransactions } from '@/features/products/state'
import '@/features/products/texts'
import { productTarget } from '../../widgets/targets'

type Note = { displayText: true; text: string; cardType: 'S' }

/** The primary card first, then the note about supplementary cards, then these. */
export const sortCards = <Row extends { cardType: string }>(rows: readonly Row[]) =>
  [...rows].sort((one, other) => Number(one.cardType === 'S') - Number(other.cardType === 'S'))

type Props = {
  navigation: Navigation
  visible: boolean
  cards: readonly CardProduct[]
  onDismiss: () => void
}

/** For pages with the home's widgets. `chooseCard` opens the `picker`, which can be rendered anywhere on the page. */
export function useCardPicker(navigation: Navigation) {
  const [cards, setCards] = useState<CardProduct[]>([])
  const [visible, setVisible] = useState(false)
  return {
    chooseCard: (offered: CardProduct[]) => {
      setCards(offered)
      setVisible(true)
    },
    picker: <CardPicker visible={visible} cards={cards} navigation={navigation} onDismiss={() => setVisible(false)} />,
  }
}

/** Asks which card to open: the primary one or one of its supplementary cards. */
function CardPicker({ visible, cards, navigation, onDismiss }: Props) {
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
      title={t('global.cardSpendDetails')}
      visible={visible}
      listData={rows}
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
  <Text grey style={{ paddingTop: spacing.sm }}>
    {text}
  </Text>
)
