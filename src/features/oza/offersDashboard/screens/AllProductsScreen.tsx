import { useTranslation } from 'react-i18next'
import { AppTitledHeader, Layout, Spacer } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardPicker } from '@/features/dashboard/home/components/CardPicker'
import { WhileInView } from '@/features/dashboard/home/components/WhileInView'
import { HomeWidgets } from '@/features/dashboard/widgets/components/HomeWidgets'

/** All products of the customer, as on the bank's own home page. */
export default function AllProductsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { chooseCard, picker } = useCardPicker(navigation)
  return (
    <Layout.Scrollable backgroundColor="#F7F7F8" header={<AppTitledHeader title={t('lable.products')} hideRight />}>
      <Spacer size="sm" />
      <WhileInView>
        <HomeWidgets navigation={navigation} onShowCardsDialog={chooseCard} />
      </WhileInView>
      {picker}
    </Layout.Scrollable>
  )
}
