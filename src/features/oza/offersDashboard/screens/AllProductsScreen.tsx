import { useIsFocused } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'
import { AppTitledHeader, Layout, Spacer } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardPicker } from '@/features/dashboard/home/components/CardPicker'
import { HomeWidgets } from '@/features/dashboard/widgets/components/HomeWidgets'

/** All that the customer holds, as the bank's own home shows it. */
export default function AllProductsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const isFocused = useIsFocused()
  const { chooseCard, picker } = useCardPicker(navigation)
  return (
    <Layout.Scrollable backgroundColor="#F7F7F8" header={<AppTitledHeader title={t('lable.products')} hideRight />}>
      <Spacer size="sm" />
      {/* Built anew on each return: what was done in between shows. */}
      {isFocused && <HomeWidgets navigation={navigation} onShowCardsDialog={chooseCard} />}
      {picker}
    </Layout.Scrollable>
  )
}
