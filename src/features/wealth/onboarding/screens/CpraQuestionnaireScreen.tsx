/*
 * Asks the risk questions, takes the customer's consent to the terms and posts the answers, for
 * onboarding as well as for renewal. `useWealthJourney` supplies the `asker`, which goes into both
 * reads and into the order, so that questions, terms and answers belong to the same journey. The
 * answer to the order then leads to a page that depends on the journey.
 */
import { useState } from 'react'
import { Loaded, Text } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_WEALTH_CPRARENEW,
  NAVIGATOR_WEALTH_ONBOARDING,
  ROUTE_WEALTH_CONFIRMATION,
  ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION,
  ROUTE_WEALTH_RENEWAL_CONFIRMATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { mayRepeat } from '../../bundle/useBundleStep'
import { Questionnaire } from '../../shared/questionnaire/Questionnaire'
import { cpra, cpraAgreement, postCpra } from '../state'
import { useWealthJourney } from '../useWealthJourney'

export default function CpraQuestionnaireScreen({ navigation, isRenewal }: ScreenProps & { isRenewal?: boolean }) {
  const t = useTexts('codes.wealthOnboarding')
  const { asker, leave } = useWealthJourney(isRenewal)
  const [isGiven, setIsGiven] = useState(false)
  const [isReading, setIsReading] = useState(false)
  const questions = useRead(cpra, asker)
  const terms = useRead(cpraAgreement, asker)
  // A renewal ends here. A new customer sees the risk result next, and others choose currencies.
  // `replace` takes the questionnaire off the stack, so going back from the next page doesn't
  // reopen answers that were already sent. For `lost`, customers who aren't new get a button to
  // their journey's navigator, which opens on its entry page.
  const { send, waiting } = useOrder(postCpra, {
    onSuccess: ({ data: postCpraData }) => {
      if (isRenewal) finishJourney(ROUTE_WEALTH_RENEWAL_CONFIRMATION, { journey: 'renewal', postCpraData })
      else if (asker.isNTB) navigation.replace(ROUTE_WEALTH_CONFIRMATION, { journey: 'newToBank', postCpraData })
      else navigation.replace(ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION)
    },
    lost: asker.isNTB
      ? mayRepeat()
      : { btnText: t('seeProfile'), navTo: isRenewal ? NAVIGATOR_WEALTH_CPRARENEW : NAVIGATOR_WEALTH_ONBOARDING },
  })

  // The `<terms>` tags in the text mark the part that `links.terms` makes pressable, so the two
  // names must match. `Loaded` is inside the sheet, so that slow or failed terms don't hold up the
  // questions.
  const view = (
    <>
      <ConsentLine
        value={isGiven}
        onChange={setIsGiven}
        text={`${t('riskprofiling_disclosure_agreement_1')} <terms>${t('riskprofiling_disclosure_agreement_2')}</terms>`}
        links={{ terms: () => setIsReading(true) }}
      />
      <Text variant="paragraph5" grey>
        {t('riskprofiling_disclosure_agreement_3')}
      </Text>
      <GotItInfoSheet
        showModel={isReading}
        title={t('titles.acknowledgement_title')}
        content={<Loaded state={terms}>{({ content }) => <Markdown>{content}</Markdown>}</Loaded>}
        onDismiss={() => setIsReading(false)}
      />
    </>
  )

  // The bar ends at 1 for a renewal, as nothing follows but the confirmation. Onboarding stops at
  // 0.6, below the 0.7 of the currency page and the 0.9 of the agreement.
  return (
    <Questionnaire
      title={t('stepper.risk_profiling')}
      state={questions}
      progress={[0, isRenewal ? 1 : 0.6]}
      consent={{ view, isGiven }}
      onSubmit={(answers) => send({ ...asker, answers })}
      waiting={waiting}
      onExit={leave}
    />
  )
}
