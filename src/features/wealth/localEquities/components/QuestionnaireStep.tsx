import { useTranslation } from 'react-i18next'
import { Loaded } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import { ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { useRead } from '@/core/state/useRead'
import { earlierAnswers, payloadOf } from '../answers'
import { useAskToRepeat } from '../hooks'
import { getQuestioner, postAnswers } from '../state'
import type { AnswerEntry, AnswersPayload, Category } from '../types'
import { InsiderQuestionnaireForm } from './InsiderQuestionnaireForm'
import { Step } from './Step'

type Props = Pick<PageProps, 'title' | 'progress' | 'intro'> & {
  read: typeof getQuestioner
  category: Category
  waiting: boolean
  onNext: (data: AnswersPayload) => void
}

export function QuestionnaireStep({ read, category, waiting, onNext, ...page }: Props) {
  const { t } = useTranslation()
  const state = useRead(read, { category })
  const questions = state.response?.questionnairesList ?? []
  const [given, setAnswers] = useKept<AnswerEntry[]>(CUSTOMER, 'answers')
  const answers = given ?? earlierAnswers(questions)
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

export const usePostInsiderAnswers = ({ navigation }: ScreenProps) =>
  useOrder(postAnswers, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD),
    onLost: useAskToRepeat(),
  })
