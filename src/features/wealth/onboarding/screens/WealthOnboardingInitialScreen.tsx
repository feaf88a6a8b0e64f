/*
 * Introduces investing, lists the steps ahead and sends the customer to the first one still to be
 * done. It has three forms: an information page without a button, an entry for new customers that
 * needs no investor data, and an entry for signed-in customers that waits for their status. All
 * three are drawn by `introduce`, which gets the status only in the last form.
 */
import { ListRow, Loaded, Page, PageFooter, PageHeading, Section, StepsProgress } from '@/core/components'
import { ChartIcon, GlobeIcon, LightbulbIcon, ScaleIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { isSignInComplete } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION,
  ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION,
  ROUTE_WEALTH_ONBOARDING_CPRA,
  type ROUTE_WEALTH_ONBOARDING_INITIAL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { SessionGate } from '../components/SessionGate'
import { isProfileExpired } from '../investor'
import { onBoardStatus } from '../state'
import type { Investor } from '../types'
import { useInvestor } from '../useInvestor'
import { useJourneyEntry } from '../useWealthJourney'

/**
 * The order matters: the position plus 1 gives the number of the texts, so the first icon goes
 * with `heading1` and `description1`. A new icon needs a pair of texts with the next number.
 */
const features = [ChartIcon, GlobeIcon, LightbulbIcon, ScaleIcon]

export default function WealthOnboardingInitialScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_WEALTH_ONBOARDING_INITIAL>) {
  const t = useTexts('codes.wealthOnboarding')
  // If the caller doesn't say, anyone who hasn't completed sign-in is treated as new.
  const { isNTB = !isSignInComplete(), hideCta = false } = route.params
  const session = useJourneyEntry(isNTB ? 'newToBank' : 'opening', { skip: hideCta })
  const status = useInvestor(onBoardStatus, { skip: isNTB })

  // The empty default serves the forms without a status: nothing counts as assessed then, and no
  // step is marked as done.
  const introduce = ({ riskProfile, clientClassification }: Investor = {}) => {
    // A rating alone isn't enough. An R3 whose renewal date has passed gives false, so the
    // customer answers the questions again.
    const wasAssessed = Boolean(riskProfile?.riskRating && !isProfileExpired(riskProfile))
    // New customers don't choose currencies here: the questionnaire takes them to their result and
    // from there to the agreement.
    const steps = isNTB ? ['risk_profiling', 'master_agreement'] : ['risk_profiling', 'account', 'master_agreement']
    const start = () => {
      // The classification is checked before the rating, so a signed-in customer with a valid R3
      // but no classification still goes to the classification first. New customers are exempt, as
      // no status was read for them.
      if (!isNTB && !clientClassification) navigation.navigate(NAVIGATOR_WEALTH_CLIENT_CLASSIFICATION)
      else if (wasAssessed) navigation.navigate(ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION, { wasAssessed })
      else navigation.navigate(ROUTE_WEALTH_ONBOARDING_CPRA)
    }
    return (
      <>
        <PageHeading heading={t('titles.open_ivt_account_title')} intro={t('titles.open_ivt_account_sub_title')} />
        <Section title={t(isNTB ? 'investment.investAccount.twoSteps' : 'titles.onboarding_steps')}>
          <StepsProgress
            progressSteps={steps.map((step, at) => ({
              id: at + 1,
              heading: `codes.wealthOnboarding.stepper.${step}`,
              description: `codes.wealthOnboarding.stepper.${step}_desc`,
              label: at === 0 && wasAssessed ? 'done' : 'notdone',
            }))}
          />
        </Section>
        <Section title={t('wealth_features.key_benefits')} gap="none">
          {features.map((Drawing, at) => (
            <ListRow
              key={at}
              icon={<Drawing />}
              title={t(`wealth_features.heading${at + 1}`)}
              text={t(`wealth_features.description${at + 1}`)}
            />
          ))}
        </Section>
        {!hideCta && <PageFooter action={{ label: t(wasAssessed ? 'proceed' : 'letStart'), onPress: start }} />}
      </>
    )
  }

  // The information page bypasses the gate, because its session is skipped and would never open
  // it. For signed-in customers `Loaded` is inside the gate, so the steps appear once both the
  // session and the status are there.
  return (
    <Page title={t('title')}>
      {hideCta ? (
        introduce()
      ) : (
        <SessionGate session={session}>{isNTB ? introduce() : <Loaded state={status}>{introduce}</Loaded>}</SessionGate>
      )}
    </Page>
  )
}
