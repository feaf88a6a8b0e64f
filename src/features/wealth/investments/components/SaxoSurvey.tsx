import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { NativeSlider, Page, rules, Text, TitledText, useForm, useFormFields } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { buildConfig } from '@/core/config/buildConfig'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { CUSTOMER } from '@/core/navigation/answers'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { intToString } from '@/core/utils/amounts'
import { defaultSliderValue, questionary, type SurveyQuestion } from '../globalStockData'
import '../texts'
import type { SurveyAnswers } from '../types'

const documents = `${buildConfig.CMS_BASE_IMAGE_URL}wealth/common/globalStocks`

/** The page with the broker's questions for opening an account. */
export function SaxoSurvey({ onSubmit, waiting }: { onSubmit: (answers: SurveyAnswers) => void; waiting?: boolean }) {
  const { t } = useTranslation()
  const [values, setValue] = useFormFields(defaultSliderValue, { keeps: CUSTOMER })
  const form = useForm(
    { agreed: false },
    { agreed: rules.required(t('products.investmentDetails.survey.mustAgree')) },
    { keeps: false },
  )
  const questions = questionary(t)
  const submit = () =>
    onSubmit(questions.map(({ id, questionId, question }) => ({ questionId, question, answer: values[id] })))
  return (
    <Page
      title={t('products.investmentDetails.globalStock.title')}
      heading={t('products.investmentDetails.survey.heading')}
      intro={t('products.investmentDetails.survey.intro')}
      action={{ label: t('products.investmentDetails.survey.open'), onPress: form.submit(submit), loading: waiting }}
    >
      {questions.map((question) => (
        <SurveySliderQuestion
          key={question.id}
          {...question}
          value={values[question.id]}
          onChange={(value) => setValue(question.id, value)}
        />
      ))}
      <ConsentLine
        {...form.choice('agreed')}
        text={t('products.investmentDetails.survey.consent')}
        links={{ terms: `${documents}/Terms.pdf`, kfs: `${documents}/Key-Facts.pdf` }}
      />
    </Page>
  )
}

type QuestionProps = SurveyQuestion & { value: number; onChange: (value: number) => void }

function SurveySliderQuestion(props: QuestionProps) {
  const { question, tip, rightText, sliderLables, minimumValue, maximumValue, step, value, onChange } = props
  const theme = useTheme()
  const styles = useStyles()
  return (
    <View style={styles.question}>
      <View style={styles.line}>
        <View style={styles.words}>
          <TitledText title={question} text={tip} />
        </View>
        <View style={styles.box}>
          <Text variant="subtitle2Bold">{intToString(value)}</Text>
          <Text variant="caption2" grey>
            {rightText}
          </Text>
        </View>
      </View>
      <NativeSlider
        {...{ value, minimumValue, maximumValue }}
        sliderStep={step}
        lables={sliderLables.map((mark) => mark ?? '')}
        gap="xxs"
        accessibilityLabel={question}
        minimumTrackTintColor={theme.get('primary')}
        maximumTrackTintColor={theme.get('neutral.300')}
        thumbTintColor={theme.get('primary')}
        onValueChange={(_, next) => onChange(next)}
        onSlidingComplete={onChange}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    question: { gap: spacing.xs, marginBottom: spacing.sm },
    line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.md },
    words: { flex: 1, gap: spacing.xs },
    box: {
      minWidth: 76,
      alignItems: 'center',
      padding: spacing.sm,
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: theme.get('primary'),
    },
  }),
)
