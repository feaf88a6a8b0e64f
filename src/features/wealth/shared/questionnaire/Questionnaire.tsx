import { type ReactNode, useRef, useState } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { InfoMessageRow, Loaded, Page, Text, useUserSegment } from '@/core/components'
import type { LoadedProps } from '@/core/components/lists/Loaded'
import { useTexts } from '@/core/i18n/useTexts'
import { isIslamic } from '@/core/utils/segments'
import { InconsistencySheet, type WayOn } from './InconsistencySheet'
import { QuestionView } from './QuestionView'
import { contradictedBy, isAnswered, postedAnswers, stepsOf, titleMapping } from './rules'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import type { Answer, Answers, PostedAnswer, Question } from './types'

type Props = {
  title: string
  /** The state of the read with the questions. */
  state: LoadedProps<Question[]>['state']
  onSubmit: (answers: PostedAnswer[]) => void
  waiting: boolean
  onExit?: () => void
  /** The questionnaire's part of the journey's progress bar. */
  progress?: [from: number, to: number]
  /** Shown below the last question. The answers can be sent only if `isGiven`. */
  consent?: { view: ReactNode; isGiven: boolean }
}

/** A page that shows the questions of a risk profile one by one. */
export function Questionnaire({ title, state, onSubmit, waiting, onExit, progress = [0, 1], consent }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  const { userSegments } = useUserSegment()
  const scrollRef = useRef<ScrollViewInstance>(null)
  const [at, setAt] = useKept(CUSTOMER, 'at', 0)
  const [answers, setAnswers] = useKept<Answers>(CUSTOMER, 'answers', {})
  const [isWarning, setIsWarning] = useState(false)
  const questions = state.response ?? []
  const steps = stepsOf(questions)
  const step = steps[at]
  const [from, to] = progress

  if (!step)
    return (
      <Page title={title} progress={from} onExit={onExit}>
        <Loaded state={state}>{() => null}</Loaded>
      </Page>
    )

  const { number, question } = step
  const answer = answers[number]?.answer
  const isLast = at === steps.length - 1
  const contradicted = contradictedBy(step, answers)
  const section = step.page === 0 && titleMapping[question.questionId]

  const show = (place: number) => {
    setAt(place)
    scrollRef.current?.scrollTo({ y: 0, animated: false })
  }
  const goOn = () => (isLast ? onSubmit(postedAnswers(answers)) : show(at + 1))
  const record = (given: Answer) => {
    if (!waiting) setAnswers({ ...answers, [number]: { questionId: question.questionId, answer: given } })
  }
  const resolve = (way: WayOn) => {
    setIsWarning(false)
    if (way === 'proceed') goOn()
    if (way === 'change_goal') show(steps.findIndex((one) => one.number === contradicted))
  }

  return (
    <Page
      title={title}
      progress={from + ((to - from) * (at + 1)) / (steps.length + 1)}
      scrollRef={scrollRef}
      onBack={at > 0 ? () => waiting || show(at - 1) : undefined}
      onExit={onExit}
      heading={section ? t(section) : undefined}
      action={{
        label: t(isLast ? 'submit' : 'next'),
        disabled: !isAnswered(step, answer) || (isLast && consent?.isGiven === false),
        loading: waiting,
        onPress: contradicted ? () => setIsWarning(true) : goOn,
      }}
    >
      <Text variant="paragraph5" grey aria-live="polite">
        {t('cpra.position', { number, total: questions.length })}
      </Text>
      <Text variant="subtitle2Bold" role="heading">
        {question.questionText}
      </Text>
      <QuestionView key={at} step={step} answer={answer} onAnswer={record} />
      {question.displayType === 'matrix' && isIslamic(userSegments) && (
        <InfoMessageRow infoMessage={t('cpra.hint.islamicDisclaimer')} />
      )}
      {isLast && consent?.view}
      {isWarning && <InconsistencySheet onChoose={resolve} />}
    </Page>
  )
}
