import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  ContactUs,
  ContactUsTypes,
  FileUploadPicker,
  FileUploadType,
  Loaded,
  Page,
  PageFooter,
  Section,
  TextField,
  useForm,
  YesNoField,
} from '@/core/components'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { accountActivation, questionnaire } from '@/features/customerStatus/state'
import { prepareAnswers, problemOf, type Question, questionsIn, QuestionType, textOf } from '../questions'

const MOST_FILES = 3

/** A form with one value per question, by its index. */
function useAnswers(questions: Question[]) {
  const { t } = useTranslation()
  const rule = (question: Question) => {
    const problem = problemOf(question)
    return problem && t(problem)
  }
  return useForm<Record<string, Question>>(
    Object.fromEntries(questions.entries()),
    Object.fromEntries(questions.map((_, at) => [at, rule])),
    { keeps: false },
  )
}

type FieldProps = ReturnType<ReturnType<typeof useAnswers>['choice']>

function QuestionField({ ref, value, error, onChange: change }: FieldProps) {
  const { t } = useTranslation()
  const question = value as Question
  const onChange = (part: Partial<Question>) => change({ ...question, ...part })
  const { templateQuestionType: type, answer = '', documents = [] } = question
  const questionText = textOf(question)
  if (type === QuestionType.YES_NO_Q)
    return (
      <Section title={questionText}>
        <YesNoField
          ref={ref}
          value={answer && answer === 'Yes'}
          error={error}
          onChange={(isYes) => onChange({ answer: isYes ? 'Yes' : 'No' })}
        />
      </Section>
    )
  if (type === QuestionType.OPEN_TEXT_Q)
    return (
      <Section title={questionText}>
        <TextField
          ref={ref}
          label={t('codes.casa.accountActivation.yourAnswer')}
          multiline
          maxLength={100}
          value={answer}
          error={error ?? false}
          onChangeText={(text) => onChange({ answer: text.trimStart().replace(/\s/g, ' ') })}
        />
      </Section>
    )
  return (
    <Section title={questionText}>
      {[...documents, undefined].slice(0, MOST_FILES).map((file) => (
        <FileUploadPicker
          key={file?.uri ?? documents.length}
          type={FileUploadType.IMAGEANDPDF}
          title={t('codes.casa.accountActivation.document')}
          previewTitle={t('codes.casa.accountActivation.document')}
          subtitle={t('codes.casa.accountActivation.tapToCapture')}
          maxSize={5_000_000}
          compressionProps={{ maxWidth: 800, maxHeight: 800, quality: 50 }}
          initFileData={file}
          onSelect={(picked) => onChange({ documents: [...documents.filter((other) => other !== file), picked] })}
          onRemove={() => onChange({ documents: documents.filter((other) => other !== file) })}
        />
      ))}
    </Section>
  )
}

type FormProps = { questions: Question[]; waiting: boolean; onSubmit: (answered: Question[]) => void }

function Questions({ questions, waiting, onSubmit }: FormProps) {
  const { t } = useTranslation()
  const form = useAnswers(questions)
  const submit = form.submit((answered) => onSubmit(Object.values(answered)))
  return (
    <>
      {Object.keys(form.values).map((at) => (
        <QuestionField key={at} {...form.choice(at)} />
      ))}
      <PageFooter action={{ label: t('codes.casa.accountActivation.send'), onPress: submit, loading: waiting }} />
    </>
  )
}

export default function ActivationQuestionsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [questions, setQuestions] = useState<Question[]>()
  const status = useRead(accountActivation, undefined, {
    onSuccess: (response) => setQuestions((current) => current ?? questionsIn(response)),
  })
  const { send, waiting } = useOrder(questionnaire, {
    onSuccess: () =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('codes.casa.accountActivation.sentTitle'),
        subHeading: t('codes.oza.efrOnboarding.accountOpened.success_capture_document.info_post_login'),
        btnText: t('common.done'),
        navTo: ROUTE_DASHBOARD,
      }),
  })
  const submit = async (answered: Question[]) =>
    send({ accountNumber: status.response?.accountNo ?? '', questionAnswerDtos: await prepareAnswers(answered) })
  const title = t('codes.oza.efrOnboarding.documents.capture_eid.account_activate')
  // The bank waits for answers, but its status contains no questions.
  if (questions?.length === 0 && status.response?.state === 'CUSTOMER_CLARIFICATION')
    return (
      <Page
        title={title}
        heading={t('codes.casa.accountActivation.heading')}
        intro={t('codes.casa.accountActivation.byPhone')}
      >
        <ContactUs type={ContactUsTypes.SEGMENTED} hideExtra />
      </Page>
    )
  return (
    <Page title={title} heading={questions?.length === 0 ? undefined : t('codes.casa.accountActivation.heading')}>
      <Loaded state={{ ...status, response: questions }} empty={t('codes.casa.accountActivation.none')}>
        {(all) => <Questions questions={all} waiting={waiting} onSubmit={submit} />}
      </Loaded>
    </Page>
  )
}
