import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AppTitledHeader, Layout, Spacer } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardPicker } from '@/features/dashboard/home/components/CardPicker'
import type { CardProduct } from '@/features/dashboard/summary/types'
import { HomeWidgets } from '@/features/dashboard/widgets/components/HomeWidgets'

/** All that the customer holds, as the bank's own home shows it. */
export default function AllProductsScreen(props: ScreenProps) {
  const { t } = useTranslation()
  const isFocused = useIsFocused()
  const [cards, setCards] = useState<CardProduct[]>([])
  const [isChoosing, setChoosing] = useState(false)
  const chooseCard = (offered: CardProduct[]) => {
    setCards(offered)
    setChoosing(true)
  }
  return (
    <Layout.Scrollable backgroundColor="#F7F7F8" header={<AppTitledHeader title={t('lable.products')} hideRight />}>
      <Spacer size="sm" />
      {/* Built anew on each return: what was done in between shows. */}
      {isFocused && <HomeWidgets {...props} onShowCardsDialog={chooseCard} />}
      <CardPicker
        visible={isChoosing}
        cards={cards}
        navigation={props.navigation}
        onDismiss={() => setChoosing(false)}
      />
    </Layout.Scrollable>
  )
}
