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
  /** The options in reverse order: "C,B,A". */
  validations: string
}

export type Choice = {
  /** Starts at 1. It is the answer to a question with a single choice. */
  order: number
  choiceText: string
  info?: string
  /** Answers to other questions that contradict this one. */
  inconsistencies?: { questionId: number | string; choice: number | string }[]
  /** The two levels of a matrix row. */
  subChoices?: SubChoice[]
}

export type Question = {
  questionId: number
  questionText: string
  displayType: (typeof QUESTION_TYPES)[keyof typeof QUESTION_TYPES]
  choices: Choice[]
}

/** A question as the bank sends it. */
export type AskedQuestion = Omit<Question, 'questionText'> & { questionText?: string; question?: string }

export type TextAnswer = { answerKey: number; value: string }
export type MatrixAnswer = { answerKey: number; subAnswers: TextAnswer[] }
export type Answer = number | TextAnswer[] | MatrixAnswer[]

/** By the question's position in the list, starting at 1. */
export type Answers = Record<number, { questionId: number; answer: Answer }>

export type PostedAnswer = {
  questionId: number
  userAnswers: { answerKey: number; value?: string; subAnswers?: TextAnswer[] }[]
}
