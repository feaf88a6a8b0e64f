import { useTranslation } from 'react-i18next'
import { TextField } from '@/core/components'
import { getTextArrInitialized } from './rules'
import type { Choice, TextAnswer } from './types'

type Props = { allChoices: Choice[]; answer?: TextAnswer[]; handleSelectAnswer: (list: TextAnswer[]) => void }

export function CpraTextAnswers({
  allChoices,
  answer = getTextArrInitialized(allChoices.length),
  handleSelectAnswer,
}: Props) {
  const { t } = useTranslation()
  const list = allChoices.map(({ order }, at) => ({ answerKey: order, value: answer[at]?.value ?? '' }))
  const type = (order: number, value: string) =>
    handleSelectAnswer(list.map((entry) => (entry.answerKey === order ? { ...entry, value } : entry)))
  return allChoices.map(({ order, choiceText }, at) => (
    <TextField
      key={order}
      label={choiceText}
      maxLength={40}
      value={list[at]!.value}
      error={!list[at]!.value.trim() && t('validation.cannotBeEmpty')}
      onChangeText={(value) => type(order, value)}
    />
  ))
}
