/*
 * Starts the renewal of a risk profile: it shows the current result, says if it has expired and
 * leads on to the questionnaire. Three things are loaded for this. The session and the profile
 * hold back the content, while the investor criteria only keep the button loading, as they matter
 * just for the choice of the next page.
 */
import { InfoMessageRow, ListRow, Loaded, Page, PageFooter, PageHeading, Section } from '@/core/components'
import { ClockIcon, MailIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION, ROUTE_WEALTH_CPRA_RENEWAL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { RiskFacts } from '../components/CpraResultDetails'
import { SessionGate } from '../components/SessionGate'
import { isProfileExpired } from '../investor'
import { API_FLAGS, cpraStatus } from '../state'
import { useInvestorCriteria } from '../useInvestor'
import { useJourneyEntry } from '../useWealthJourney'

export default function WealthRenewalScreen({ navigation }: ScreenProps) {
  const t = useTexts('codes.wealthOnboarding')
  const session = useJourneyEntry('renewal')
  // The mode is fixed here and not taken from the store, so a journey that ran before can't change
  // which profile is read.
  const profile = useRead(cpraStatus, { mode: API_FLAGS.CPRA_RENEWAL })
  const criteria = useInvestorCriteria()
  // The detour to the classification needs proof that it is missing: an answer, no error and no
  // `clientClassification` in it. If the criteria failed, the customer goes to the questions, so a
  // failure here doesn't block the renewal.
  const start = () =>
    criteria.response && !criteria.error && !criteria.response.clientClassification
      ? navigation.navigate(NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION, { isClientClassificationRemediation: true })
      : navigation.navigate(ROUTE_WEALTH_CPRA_RENEWAL)

  // An expired profile adds a message but doesn't stop the renewal. A profile without a rating
  // leaves out the section with the risk facts, and the rest of the page stays the same.
  return (
    <Page title={t('titles.renew_cpra')}>
      <SessionGate session={session}>
        <Loaded state={profile}>
          {(current) => (
            <>
              <PageHeading heading={t('titles.renewal_title')} intro={t('titles.renewal_discription')} />
              {isProfileExpired(current) && <InfoMessageRow infoMessage={t('refusals.expiredProfile.title')} />}
              {!!current.riskRating && (
                <Section title={t('wealth_features.cpra_status')}>
                  <RiskFacts result={current} />
                </Section>
              )}
              <Section gap="none">
                <ListRow
                  icon={<MailIcon />}
                  title={t('wealth_features.renewal_heading1')}
                  text={t('wealth_features.renewal_disciption1')}
                />
                <ListRow
                  icon={<ClockIcon />}
                  title={t('wealth_features.renewal_heading2')}
                  text={t('wealth_features.renewal_disciption2')}
                />
              </Section>
              <PageFooter action={{ label: t('letStart'), loading: criteria.loading, onPress: start }} />
            </>
          )}
        </Loaded>
      </SessionGate>
    </Page>
  )
}
