import { View } from 'react-native'
import { ListRow, Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import {
  type ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST,
  ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useBlocks } from '../components/Switches'
import { countriesOf } from '../rules'
import { saveCountry } from '../state'

export default function SelectContinentBlockList({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST>) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const { blockedCountryList } = route.params
  const { action, ...choice } = useBlocks(saveCountry, route.params, countriesOf(blockedCountryList))
  return (
    <Page title={text('blockCountriesTitleLabel')} intro={text('countriesIntro')} action={action}>
      <View>
        {blockedCountryList.map((continent) => (
          <ListRow
            key={continent.code}
            title={text(`names.${continent.code}`, { defaultValue: continent.name })}
            text={text('blockCountriesValueLabel', {
              count: countriesOf([continent]).filter(({ code }) => choice.blocked.includes(code)).length,
            })}
            onPress={() => navigation.navigate(ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST, { continent, ...choice })}
          />
        ))}
      </View>
    </Page>
  )
}
