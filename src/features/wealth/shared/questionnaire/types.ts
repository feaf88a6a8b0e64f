export const QUESTION_TYPES = {
  MATRIX: 'matrix',
  TILES: 'tiles',
  DEFAULT: 'default',
  TEXT: 'text',
  ICON: 'icon',
} as const

export type SubChoice = {
  order: number
  choiceText?: string
  /** The options, last one first: "C,B,A". */
  validations: string
}

export type Choice = {
  /** From 1; the answer to a question with one choice. */
  order: number
  choiceText: string
  info?: string
  /** The answers to other questions that this one doesn't go with. */
  inconsistencies?: { questionId: number | string; choice: number | string }[]
  /** The two levels of a matrix's row. */
  subChoices?: SubChoice[]
}

export type Question = {
  questionId: number
  questionText: string
  displayType: (typeof QUESTION_TYPES)[keyof typeof QUESTION_TYPES]
  choices: Choice[]
}

/** As the bank sends it. */
export type AskedQuestion = Omit<Question, 'questionText'> & { questionText?: string; question?: string }

export type TextAnswer = { answerKey: number; value: string }
export type MatrixAnswer = { answerKey: number; subAnswers: TextAnswer[] }
export type Answer = number | TextAnswer[] | MatrixAnswer[]

/** By the question's number in the list, from 1. */
export type Answers = Record<number, { questionId: number; answer: Answer }>

export type PostedAnswer = {
  questionId: number
  userAnswers: { answerKey: number; value?: string; subAnswers?: TextAnswer[] }[]
}
