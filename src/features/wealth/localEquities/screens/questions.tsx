/*
 * Puts two questionnaires to the customer, one about insider trading and one for the risk profile,
 * through a step that both share. The step reads the questions, keeps the answers in local state
 * and hands a payload to `onNext`; what happens next is up to the screen. Insider answers that
 * need a declaration wait in the state until the declaration screen posts them, while the others
 * are posted at once. Both ways use the same order and go on to the document upload.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CheckField, Loaded, Text } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { spacing } from '@/core/components/spacing/Spacer'
import {
  ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN,
  ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD,
  ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { earlierAnswers, needsDeclaration, payloadOf } from '../answers'
import { InsiderQuestionnaireForm } from '../components/InsiderQuestionnaireForm'
import { Step } from '../components/Step'
import { useAskToRepeat, useEquitiesTexts, useLocalEquities } from '../hooks'
import { QUESTIONARY_TYPE } from '../localEquitiesConstants'
import {
  getQuestioner,
  onboardingPostAnswers,
  onboardingQuestions,
  postAnswers,
  velmoraSecurityQuestionInDecPageClear,
  velmoraSecurityQuestionInDecPageRequest,
} from '../state'
import type { AnswerEntry, AnswersPayload, Category } from '../types'
import '../texts'

/**
 * `read` takes its type from `getQuestioner`, so any other read passed in, such as
 * `onboardingQuestions`, has to fit that same shape.
 */
type Props = Pick<PageProps, 'title' | 'progress' | 'intro'> & {
  read: typeof getQuestioner
  category: Category
  waiting: boolean
  onNext: (data: AnswersPayload) => void
}

/**
 * The parent owns the posting: the payload goes up through `onNext` and `waiting` comes back down
 * to show the button as loading. The remaining props go to `Step` untouched.
 */
function QuestionnaireStep({ read, category, waiting, onNext, ...page }: Props) {
  const { t } = useTranslation()
  const [answers, setAnswers] = useState<AnswerEntry[]>([])
  // When the questions arrive, answers given earlier are put into the form. This replaces whatever
  // the local state held, so a returning customer starts from the saved answers.
  const state = useRead(
    read,
    { category },
    { onSuccess: ({ questionnairesList }) => setAnswers(earlierAnswers(questionnairesList)) },
  )
  const questions = state.response?.questionnairesList ?? []
  // Completeness is judged by count: with five questions, four answers keep the button disabled
  // and five enable it. That holds as long as the form keeps one entry per question. The separate
  // check for no answers matters before the questions load, when both counts are 0 and would
  // match.
  return (
    <Step
      {...page}
      action={{
        label: t('codes.wealthOnboarding.next'),
        onPress: () => onNext(payloadOf(answers, category)),
        disabled: !answers.length || answers.length !== questions.length,
        loading: waiting,
      }}
    >
      <Loaded state={state}>
        {() => <InsiderQuestionnaireForm questions={questions} answers={answers} setAnswers={setAnswers} />}
      </Loaded>
    </Step>
  )
}

/**
 * Shared by the questionnaire and the declaration, so that insider answers take the same way on
 * whichever of the two screens posts them.
 */
const usePostInsiderAnswers = ({ navigation }: ScreenProps) =>
  useOrder(postAnswers, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD),
    onLost: useAskToRepeat(),
  })

export function InsiderTraderQuestionnaireScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('insideTrader')
  const dispatch = useDispatch()
  const { send, waiting } = usePostInsiderAnswers({ navigation })
  const next = (data: AnswersPayload) => {
    // Clearing comes first, so that a payload set aside for an earlier set of answers does not
    // linger when the new ones need no declaration.
    dispatch(velmoraSecurityQuestionInDecPageClear())
    if (!needsDeclaration(data)) return send({ data })
    // Stored as `{ data }`, the same shape that `send` takes, because the declaration screen
    // passes the stored item straight on. It is stored before navigating, so that the screen finds
    // it at its first render.
    dispatch(velmoraSecurityQuestionInDecPageRequest({ data }))
    navigation.navigate(ROUTE_LOCALEQUITIES_INSIDERTRADER_DECLARATION)
  }
  return (
    <QuestionnaireStep
      title={text('title')}
      intro={text('intro')}
      progress={0.125}
      read={getQuestioner}
      category={QUESTIONARY_TYPE.INSIDER}
      waiting={waiting}
      onNext={next}
    />
  )
}

export function InsiderTraderDeclarationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useEquitiesTexts('insideTrader.declaration')
  // The payload left by the questionnaire. Without it the button is disabled, and a press would
  // send nothing.
  const prepared = useLocalEquities().quesionsInDeclaration.selectedItem
  // The tick lives in this screen alone, so it has to be given again each time the screen is
  // mounted.
  const [isDeclared, setIsDeclared] = useState(false)
  const { send, waiting } = usePostInsiderAnswers({ navigation })
  return (
    <Step
      title={text('header')}
      heading={text('title')}
      progress={0.125}
      action={{
        label: t('codes.wealthOnboarding.acceptAndProceed'),
        onPress: () => prepared && send(prepared),
        disabled: !isDeclared || !prepared,
        loading: waiting,
      }}
    >
      {(['point1', 'point2', 'point3'] as const).map((point) => (
        <View key={point} style={styles.point}>
          <Text heighted>•</Text>
          <Text heighted wrap>
            {text(point)}
          </Text>
        </View>
      ))}
      <CheckField label={text('declareText')} value={isDeclared} onChange={setIsDeclared} />
      <Text grey variant="paragraph5">
        {text('declareDesc')}
      </Text>
    </Step>
  )
}

/**
 * No declaration can follow these answers, so the payload goes straight from the step to the
 * order.
 */
export function SecuritiesRiskProfileScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('riskProfile')
  const { send, waiting } = useOrder(onboardingPostAnswers, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_CUSTOMER_REVIEW_SCREEEN),
    onLost: useAskToRepeat(),
  })
  return (
    <QuestionnaireStep
      title={text('title')}
      intro={text('intro')}
      progress={0.625}
      read={onboardingQuestions}
      category={QUESTIONARY_TYPE.PERSONAL}
      waiting={waiting}
      onNext={(data) => send({ data })}
    />
  )
}

const styles = StyleSheet.create({ point: { flexDirection: 'row', gap: spacing.sm } })
