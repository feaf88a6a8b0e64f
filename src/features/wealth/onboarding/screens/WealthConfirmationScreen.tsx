/*
 * Closes the wealth journeys with one of two pages, chosen by `journey` in the route's parameters.
 * `newToBank` and `renewal` show the risk result from `postCpraData`, while `opening` and
 * `addCurrency` show a receipt with the account's reference and the currencies. For a new customer
 * this isn't the end: the button leads on to the agreement.
 */
import { ListRow, Section } from '@/core/components'
import { HeadsetIcon } from '@/core/components/icons/drawings'
import { useFeedback } from '@/core/feedback/useFeedback'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { type ROUTE_WEALTH_CONFIRMATION, ROUTE_WEALTH_IMA } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CurrencyItem } from '../../shared/CurrencyItem'
import { CpraResultDetails } from '../components/CpraResultDetails'
import type { WealthJourney, WealthOutcome } from '../types'

const FEEDBACK_AFTER = 2000
/**
 * Partial, because `newToBank` has no feedback of its own: that customer still has to sign the
 * agreement. The lookup then gives undefined, and `false` is passed instead.
 */
const feedbackKeys: Partial<Record<WealthJourney, string>> = {
  opening: 'wealthOnboardingFeedback',
  renewal: 'wealthCpraRenewalFeedBack',
  addCurrency: 'wealthAddNewIvtAccountFeedback',
}

export default function WealthConfirmationScreen({ navigation, route }: ScreenProps<typeof ROUTE_WEALTH_CONFIRMATION>) {
  const { journey, postCpraData } = route.params
  const isNTB = journey === 'newToBank'
  // Must stay above the early return below, as React needs the same hooks in each render.
  useFeedback(feedbackKeys[journey] ?? false, FEEDBACK_AFTER, { evenAfterLeaving: true })

  if (!isNTB && journey !== 'renewal') return <InvestmentAccountConfirmation {...route.params} />
  const onDone = isNTB ? () => navigation.navigate(ROUTE_WEALTH_IMA) : backToDashboard
  return <CpraResultDetails postCpraData={postCpraData} isNTB={isNTB} onDone={onDone} />
}

/**
 * Without currencies the list is empty and the texts are the singular ones. One currency gives
 * `confirmation.title1` and `currencySelected`, two give `confirmation.title2` and
 * `currenciesSelected`.
 */
function InvestmentAccountConfirmation({ account, currencies = [] }: WealthOutcome) {
  const t = useTexts('codes.wealthOnboarding')
  const areSeveral = currencies.length > 1
  return (
    <ReceiptPage
      title={t(areSeveral ? 'confirmation.title2' : 'confirmation.title1')}
      text={t('confirmation.discription2')}
      reference={account?.txnReference}
      referenceLabel={t('confirmation.discription1')}
      onDone={backToDashboard}
    >
      <Section gap="sm" title={t(areSeveral ? 'confirmation.currenciesSelected' : 'confirmation.currencySelected')}>
        {currencies.map(({ code, name }) => (
          <CurrencyItem key={code} noRight withBorder boldMiddle currencyCode={code} name={name} />
        ))}
      </Section>
      <ListRow icon={<HeadsetIcon />} title={t('rm.title')} text={t('rm.discription')} />
    </ReceiptPage>
  )
}
