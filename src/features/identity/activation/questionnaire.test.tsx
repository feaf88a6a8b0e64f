import { screen } from '@testing-library/react-native'
import { accountActivation } from '@/features/customerStatus/state'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { prepareAnswers } from './questions'
import ActivationQuestionsScreen from './screens/ActivationQuestionsScreen'

jest.mock('@/core/files/files', () => ({ getBase64FromFormData: async () => 'AAAA' }))

const question = { templateQuestionType: 'INPUT', questionText: 'What will you use the account for?' }
test.each([
  [{ state: 'CUSTOMER_CLARIFICATION', clarifications: [question] }, question.questionText],
  [{ state: 'CUSTOMER_CLARIFICATION' }, 'Please call us, and we will take your answers on the phone.'],
  [{ state: 'ACTIVATED' }, 'We have no questions for you'],
])('a new customer whose status is %j reads: %s', async (status, text) => {
  const { happens } = renderScreen(ActivationQuestionsScreen)
  await happens(accountActivation.success(status))
  expect(screen.getByText(text)).toBeTruthy()
})

test('files are sent with their own extensions', async () => {
  const file = (name: string, type: string) => ({ uri: `blob:${name}`, name, type, fileSize: 9 })
  const documents = [file('payslip.jpg', 'image/jpeg'), file('letter', 'application/pdf')]
  const [answer] = await prepareAnswers([{ templateQuestionType: 'FILE', questionText: 'A payslip?', documents }])
  expect(JSON.parse(JSON.stringify(answer))).toEqual({
    templateQuestionType: 'FILE',
    answer: 'Yes',
    documentTypeList: ['Document1.jpg', 'Document2.pdf'].map((documentName) => ({
      decodedContent: 'AAAA',
      documentName,
    })),
  })
})
