import { ANSWERED } from './localEquitiesConstants'
import type { AnswerDefinition, AnswerEntry, AnswerRecord, AnswersPayload, Category, Question } from './types'

/** The question about shares held. Its third choice asks for their names. */
export const STOCK_QUESTION = 10

/** The fields for additional shares. Each is hidden until the customer adds it. */
export const STOCK_MARKET_TEXTFIELD = [
  { answerId: 29, text: 'Stock 2' },
  { answerId: 30, text: 'Stock 3' },
  { answerId: 31, text: 'Stock 4' },
  { answerId: 32, text: 'Stock 5' },
] as const

export const recordOf = ({ answerId, text }: AnswerDefinition, textValue = ''): AnswerRecord => ({
  answerId,
  textValue,
  text,
})

/** The customer's answers from an earlier visit. */
export const earlierAnswers = (questions: Question[]): AnswerEntry[] =>
  questions
    .map(({ questionId, answers }) => ({
      questionId,
      answersList: answers.filter(({ selected }) => selected).map((one) => recordOf(one, one.textValue?.trim())),
    }))
    .filter(({ answersList }) => answersList.length)

/** A question without answers has no entry, so it counts as unanswered. */
export const withAnswers = (entries: AnswerEntry[], questionId: number, answersList: AnswerRecord[]) => [
  ...entries.filter((entry) => entry.questionId !== questionId),
  ...(answersList.length ? [{ questionId, answersList }] : []),
]

export const withText = (records: AnswerRecord[], answerId: number, textValue: string) => [
  ...records.filter((record) => record.answerId !== answerId),
  ...(textValue ? [{ answerId, textValue }] : []),
]

export const withTick = (records: AnswerRecord[], answerId: number) =>
  records.some((record) => record.answerId === answerId)
    ? records.filter((record) => record.answerId !== answerId)
    : [...records, { answerId, textValue: '' }]

/** The bank may return the answers in the customer's language. */
export const saysYes = (records: AnswerRecord[]) => records.some(({ text }) => text === ANSWERED.YES || text === 'نعم')

export const needsDeclaration = ({ questionsList }: AnswersPayload) =>
  questionsList.some(({ answersList }) => saysYes(answersList))

export const payloadOf = (entries: AnswerEntry[], category: Category): AnswersPayload => ({
  questionsList: entries.map(({ questionId, answersList }) => ({
    questionId,
    answersList: answersList.filter(
      ({ answerId }, at) => answersList.findIndex((first) => first.answerId === answerId) === at,
    ),
  })),
  category,
})
