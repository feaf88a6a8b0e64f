import { useTranslation } from 'react-i18next'
import { Loaded, Page, Section } from '@/core/components'
import {
  ROUTE_AHSEN_CHARITY,
  type ROUTE_LIST_CHARITIES,
  ROUTE_SELECT_CHARITY_AMOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CharityRow } from '../components/charityParts'
import { organisationName } from '../donating'
import { CharityOrganisation } from '../state'
import { useCharities } from '../useCharities'

export default function CharityListScreen({ navigation, route: { params } }: ScreenProps<typeof ROUTE_LIST_CHARITIES>) {
  const { t } = useTranslation()
  const charities = useCharities()
  const aboutAhsen = { label: t('charity.seeGoals'), onPress: () => navigation.navigate(ROUTE_AHSEN_CHARITY, params) }
  return (
    <Page title={t('charity.title')} heading={t('charity.everyContributionCounts')} intro={t('charity.chooseOne')}>
      <Loaded state={charities} empty={t('charity.none')}>
        {(organisations) =>
          organisations.map(({ organization, beneficiaries = [] }) => (
            <Section
              key={organization}
              title={organisationName(t, organization)}
              link={organization === CharityOrganisation.AHSEN ? aboutAhsen : undefined}
              gap="none"
            >
              {beneficiaries.map((charityDetails) => (
                <CharityRow
                  key={charityDetails.id}
                  charity={charityDetails}
                  onPress={() => navigation.navigate(ROUTE_SELECT_CHARITY_AMOUNT, { ...params, charityDetails })}
                />
              ))}
            </Section>
          ))
        }
      </Loaded>
    </Page>
  )
}
