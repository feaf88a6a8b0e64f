import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListPage } from '@/core/components'
import { type ROUTE_AHSEN_CHARITY, ROUTE_SELECT_CHARITY_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CharityProgress, CharityRow } from '../components/charityParts'
import { organisationName } from '../donating'
import { CharityOrganisation } from '../state'
import { useCharities } from '../useCharities'

/** The charities of one organisation with their progress. */
export default function AhsenCharityScreen({ navigation, route }: ScreenProps<typeof ROUTE_AHSEN_CHARITY>) {
  const { t } = useTranslation()
  const { response, ...read } = useCharities()
  const ahsen = response?.find(({ organization }) => organization === CharityOrganisation.AHSEN)
  return (
    <ListPage
      cards
      title={organisationName(t, CharityOrganisation.AHSEN)}
      intro={t('charity.aboutAhsen')}
      state={{ ...read, response: ahsen?.beneficiaries }}
      empty={t('charity.none')}
      row={(charityDetails) => (
        <View>
          <CharityRow
            charity={charityDetails}
            onPress={() => navigation.navigate(ROUTE_SELECT_CHARITY_AMOUNT, { ...route.params, charityDetails })}
          />
          <CharityProgress charity={charityDetails} />
        </View>
      )}
    />
  )
}
