import type { KeyIn } from '@/core/i18n/textKeys'
import type { Answer, Answers, AskedQuestion, MatrixAnswer, PostedAnswer, Question, TextAnswer } from './types'

export const MATRIX_QN_PER_PAGE = 3

/** Questions with special rendering. */
export const QUESTION_ID = { Q1: 1, Q5: 5, Q7: 7, Q10: 10, Q12: 12, Q13: 13 } as const

/** The section headings, by the first question of each section. */
export const titleMapping: Partial<Record<number, KeyIn<'codes.wealthOnboarding'>>> = {
  [QUESTION_ID.Q1]: 'cpra.title.1',
  [QUESTION_ID.Q5]: 'cpra.title.3',
  [QUESTION_ID.Q10]: 'cpra.title.8',
}

export const [OPTION_A, OPTION_B, OPTION_C] = ['A', 'B', 'C'] as const

/** Undefined if a question has no text, because the customer can't be rated by answers to hidden questions. */
export function readQuestions(received: AskedQuestion[] = []): Question[] | undefined {
  const questions = received.map((one) => ({ ...one, questionText: one.questionText || one.question || '' }))
  return questions.length && questions.every(({ questionText }) => questionText) ? questions : undefined
}

const levels = (first: string, second: string) => [
  { answerKey: 1, value: first },
  { answerKey: 2, value: second },
]

export const getArrInitialised = (rows: number): MatrixAnswer[] =>
  Array.from({ length: rows }, () => ({ answerKey: 0, subAnswers: levels('', '') }))

export const getTextArrInitialized = (fields: number): TextAnswer[] =>
  Array.from({ length: fields }, () => ({ answerKey: 0, value: '' }))

/** Updates the matrix after a choice. The second level applies only to customers with experience. */
export function chooseInMatrix(list: MatrixAnswer[], row: number, level: number, value: string): MatrixAnswer[] {
  const subAnswers = level === 1 ? levels(value, value === OPTION_C ? '' : '0') : levels(OPTION_C, value)
  return list.map((entry, at) => (at === row - 1 ? { answerKey: row, subAnswers } : entry))
}

export const rowsOnPage = <Row>(rows: Row[], page: number) =>
  rows.slice(page * MATRIX_QN_PER_PAGE, (page + 1) * MATRIX_QN_PER_PAGE)

/** The content of one page: a question, or a part of a matrix. */
export type Step = { number: number; question: Question; page: number }

export const stepsOf = (questions: Question[]): Step[] =>
  questions.flatMap((question, at) => {
    const pages = question.displayType === 'matrix' ? Math.ceil(question.choices.length / MATRIX_QN_PER_PAGE) : 1
    return Array.from({ length: pages }, (_, page) => ({ number: at + 1, question, page }))
  })

export function isAnswered({ question, page }: Step, answer: Answer | undefined) {
  if (!Array.isArray(answer)) return answer !== undefined
  const isFilled = ({ value }: TextAnswer) => value.trim() !== ''
  return question.displayType === 'matrix'
    ? rowsOnPage(answer as MatrixAnswer[], page).every(({ subAnswers }) => subAnswers.every(isFilled))
    : (answer as TextAnswer[]).every(isFilled)
}

/** The number of the question whose answer this one contradicts, if there is one. */
export function contradictedBy({ number, question }: Step, answers: Answers) {
  const chosen = answers[number]?.answer
  const rules = (typeof chosen === 'number' && question.choices[chosen - 1]?.inconsistencies) || []
  const found = Object.entries(answers).find(([, { questionId, answer }]) =>
    rules.some((rule) => Number(rule.questionId) === Number(questionId) && Number(rule.choice) === answer),
  )
  return found && Number(found[0])
}

export const postedAnswers = (answers: Answers): PostedAnswer[] =>
  Object.values(answers).map(({ questionId, answer }) => ({
    questionId,
    userAnswers: Array.isArray(answer) ? answer : [{ answerKey: answer }],
  }))
