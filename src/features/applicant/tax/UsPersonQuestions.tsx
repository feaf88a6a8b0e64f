import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Sheet } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { Checklist } from '../Checklist'
import { type Fatca, fatcaOf, tickedIn, US_QUESTIONS, type UsQuestion } from './tax'
import '../texts'

type Props = FieldBoxProps & {
  /** An empty list means "none of these", `undefined` means not answered yet. */
  value: readonly UsQuestion[] | undefined
  onChange: (ticked: UsQuestion[] | undefined) => void
  questions?: readonly UsQuestion[]
}

export function UsPersonQuestions({ questions = US_QUESTIONS, ...field }: Props) {
  const { t } = useTranslation()
  return (
    <Checklist
      options={questions.map((value) => ({ value, label: t(`applicant.tax.us.${value}`) }))}
      noneLabel={t('applicant.none')}
      {...field}
    />
  )
}

type SheetProps = Pick<Props, 'questions'> & {
  fatcaValues?: Fatca
  onDismiss: () => void
  onSave: (answers: Fatca) => void
}

/** The same questions in a sheet, which is open while it is rendered. */
export function UsPersonQuestionsSheet({ fatcaValues, questions, onDismiss, onSave }: SheetProps) {
  const { t } = useTranslation()
  const before = tickedIn(fatcaValues)
  const [ticked, setTicked] = useState(before.length ? before : undefined)
  const save = () => {
    onDismiss()
    onSave(fatcaOf(ticked, questions))
  }
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      title={t('applicant.tax.usTitle')}
      action={{ label: t('common.save'), onPress: save, disabled: !ticked, testID: 'fatcaQuestionMobalButton' }}
    >
      <UsPersonQuestions questions={questions} value={ticked} onChange={setTicked} />
    </Sheet>
  )
}
