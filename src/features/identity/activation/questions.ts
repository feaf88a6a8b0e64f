import { extensionOf, type LocalFile } from '@/core/files/fileTypes'
import { getBase64FromFormData } from '@/core/files/files'
import { isRightToLeft } from '@/core/i18n/texts'
import { fillPattern, RegEx } from '@/core/utils/validators'

export const QuestionType = { YES_NO_Q: 'BOOLEAN', OPEN_TEXT_Q: 'INPUT', IMAGE_Q: 'FILE' } as const

export type Question = {
  id?: string
  templateQuestionType: string
  questionText?: string
  questionTextAr?: string
  answer?: string
  documents?: LocalFile[]
}

/** The question in the customer's language, if the bank has sent it. */
export const textOf = ({ questionText, questionTextAr }: Question) =>
  (isRightToLeft() && questionTextAr) || questionText

/** The bank's questions about a new account. The field that holds them has various names. */
export const questionsIn = (status: object): Question[] =>
  Object.values(status).find((list) => Array.isArray(list) && list.some((one) => one?.templateQuestionType)) ?? []

const english = fillPattern(RegEx.ALPHA_NUMERIC_SPL_CHARS_ONLY, { splChars: ` "“”'‘’.,-` })

/** The text key of an answer's error. Pictures are optional. */
export function problemOf({ templateQuestionType: type, answer = '' }: Question) {
  if (type === QuestionType.YES_NO_Q) return answer ? undefined : 'kit.required'
  if (type !== QuestionType.OPEN_TEXT_Q) return undefined
  if (answer.length < 2) return 'codes.casa.accountActivation.minimumInput'
  return english.test(answer) ? undefined : 'codes.casa.accountActivation.onlyEnglishAllowed'
}

const fileExtensionOf = ({ name, type }: LocalFile) => /\.(\w{1,5})$/.exec(name)?.[1] ?? extensionOf(type)

const entryOf = async (file: LocalFile, at: number) => ({
  decodedContent: await getBase64FromFormData(file),
  documentName: `Document${at + 1}.${fileExtensionOf(file)}`,
})

async function prepareAnswer({ documents = [], ...question }: Question) {
  const sent = { ...question, questionText: undefined, questionTextAr: undefined }
  if (question.templateQuestionType !== QuestionType.IMAGE_Q) return sent
  return {
    ...sent,
    answer: documents.length ? 'Yes' : 'No',
    documentTypeList: documents.length ? await Promise.all(documents.map(entryOf)) : undefined,
  }
}

export const prepareAnswers = (questions: Question[]) => Promise.all(questions.map(prepareAnswer))
