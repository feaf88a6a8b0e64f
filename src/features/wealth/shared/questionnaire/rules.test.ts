import {
  chooseInMatrix,
  contradictedBy,
  getArrInitialised,
  isAnswered,
  postedAnswers,
  readQuestions,
  stepsOf,
} from './rules'
import type { Question } from './types'

const questionOf = (displayType: Question['displayType'], choices: number, questionId = 1): Question => ({
  questionId,
  displayType,
  questionText: '',
  choices: Array.from({ length: choices }, (_, at) => ({ order: at + 1, choiceText: '' })),
})

test.each([
  ['matrix', 7, 3],
  ['matrix', 6, 2],
  ['default', 7, 1],
] as const)('a %s question of %i choices takes %i pages', (type, choices, pages) => {
  expect(stepsOf([questionOf(type, choices)])).toHaveLength(pages)
})

test('a questionnaire with a question without wording counts as none', () => {
  const { questionText: _, ...unworded } = questionOf('default', 2)
  const worded = { ...unworded, question: 'How old are you?' }
  expect(readQuestions([worded])?.[0]?.questionText).toBe('How old are you?')
  expect(readQuestions([worded, unworded])).toBeUndefined()
})

test('experience requires a second answer, and a page waits only for its own rows', () => {
  const [first, second] = stepsOf([questionOf('matrix', 4)])
  const experienced = chooseInMatrix(getArrInitialised(4), 4, 1, 'C')
  expect(isAnswered(second!, experienced)).toBe(false)

  const updated = chooseInMatrix(experienced, 4, 2, '1-5')
  expect([isAnswered(first!, updated), isAnswered(second!, updated)]).toEqual([false, true])
  expect(chooseInMatrix(updated, 4, 1, 'B')[3]?.subAnswers.map(({ value }) => value)).toEqual(['B', '0'])
})

test.each([
  [{ 1: { questionId: 8, answer: 1 } }, 1],
  [{ 1: { questionId: 8, answer: 2 } }, undefined],
  [{}, undefined],
])('after %j the answer contradicts question %s', (before, number) => {
  const question = questionOf('tiles', 2, 9)
  question.choices[1]!.inconsistencies = [{ questionId: '8', choice: '1' }]
  const answers = { ...before, 2: { questionId: 9, answer: 2 } }
  expect(contradictedBy({ number: 2, question, page: 0 }, answers)).toBe(number)
})

test('a single choice is sent as a list of one, and a list unchanged', () => {
  const texts = [{ answerKey: 1, value: 'Marsa' }]
  expect(postedAnswers({ 2: { questionId: 7, answer: texts }, 1: { questionId: 4, answer: 2 } })).toEqual([
    { questionId: 4, userAnswers: [{ answerKey: 2 }] },
    { questionId: 7, userAnswers: texts },
  ])
})
