import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, CheckField, Icon, Radio, Text, TextField } from '@/core/components'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { DeleteIcon, PlusIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { recordOf, STOCK_MARKET_TEXTFIELD, STOCK_QUESTION, saysYes, withAnswers, withText, withTick } from '../answers'
import { ANSWERED, QUESTIONTYPES, SELECT_TYPE } from '../localEquitiesConstants'
import type { AnswerDefinition, AnswerEntry, AnswerRecord, Question } from '../types'

type Props = { questions: Question[]; answers: AnswerEntry[]; setAnswers: (answers: AnswerEntry[]) => void }
type Control = { question: Question; records: AnswerRecord[]; onChange: (records: AnswerRecord[]) => void }

const DETAILS_LINES = 3

const recordFor = (records: AnswerRecord[], id: number) => records.find(({ answerId }) => answerId === id)

/** The securities arm's questions, each rendered by its type. */
export function InsiderQuestionnaireForm({ questions, answers, setAnswers }: Props) {
  return (
    <View style={styles.form}>
      {questions.map((question) => {
        const { questionId, description, type } = question
        const control: Control = {
          question,
          records: answers.find((entry) => entry.questionId === questionId)?.answersList ?? [],
          onChange: (records) => setAnswers(withAnswers(answers, questionId, records)),
        }
        const Answers = questionId === STOCK_QUESTION ? StockHoldings : controls[type]
        return (
          <View key={questionId} testID={`question-${questionId}`} style={styles.question}>
            <Text variant="subtitle2">{question.question}</Text>
            {!!description && <Text grey>{description}</Text>}
            {Answers && <Answers {...control} />}
            <Details {...control} />
          </View>
        )
      })}
    </View>
  )
}

/** "Yes" and "No" may come in English in every language. */
function useLabel() {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.questionary')
  return (words: string) =>
    words === ANSWERED.YES || words === ANSWERED.No
      ? text(words)
      : t(words, { nsSeparator: false, defaultValue: words })
}

type ChoicesProps = Control & { choices?: AnswerDefinition[]; layout?: 'list' | 'pairs' | 'scale' }

function Choices({ question, records, onChange, choices = question.answers, layout = 'list' }: ChoicesProps) {
  const labelOf = useLabel()
  return (
    <View role="radiogroup" aria-label={question.question} style={layout === 'list' ? styles.question : styles.grid}>
      {choices.map((choice) => {
        const chosen = Boolean(recordFor(records, choice.answerId))
        const radio = <Radio themeVariant="neutral" selected={chosen} />
        const isScale = layout === 'scale'
        return (
          <OptionRow
            key={choice.answerId}
            chosen={chosen}
            right={!isScale && radio}
            // Ignores a second press, which would clear the text entered for the choice.
            onPress={() => chosen || onChange([recordOf(choice)])}
            style={[styles.option, layout !== 'list' && styles[layout]]}
          >
            <View style={isScale && styles.level}>
              <Text align={isScale ? 'center' : undefined}>{labelOf(choice.text)}</Text>
              {isScale && radio}
            </View>
          </OptionRow>
        )
      })}
    </View>
  )
}

function Ticks({ question: { answers }, records, onChange }: Control) {
  const { t } = useTranslation()
  return (
    <>
      <CheckField
        label={t('codes.wealthOnboarding.selectAll')}
        value={answers.every(({ answerId }) => recordFor(records, answerId))}
        onChange={(isOn) => onChange(isOn ? answers.map((answer) => recordOf(answer)) : [])}
      />
      {answers.map(({ answerId, text }) => {
        const chosen = Boolean(recordFor(records, answerId))
        return (
          <OptionRow
            key={answerId}
            role={QUESTIONTYPES.CHECKBOX}
            chosen={chosen}
            right={<CheckMark checked={chosen} />}
            onPress={() => onChange(withTick(records, answerId))}
            style={styles.option}
          >
            <Text>{text}</Text>
          </OptionRow>
        )
      })}
    </>
  )
}

type TypedProps = Control & { answerId: number; label: string; onRemove?: () => void }

function Typed({ question, records, onChange, answerId, label, onRemove }: TypedProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.questionary')
  const value = recordFor(records, answerId)?.textValue ?? ''
  return (
    <TextField
      label={label}
      value={value}
      maxLength={40}
      keyboardType={question.question?.includes('Amount') ? 'numeric' : 'default'}
      error={!value && t('validation.cannotBeEmpty')}
      onChangeText={(typed) => onChange(withText(records, answerId, typed))}
      right={
        onRemove && (
          <Icon touchable aria-label={text('remove', { name: label })} onPress={onRemove}>
            <DeleteIcon />
          </Icon>
        )
      }
    />
  )
}

function StockHoldings(control: Control) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.questionary')
  const { question, records, onChange } = control
  const ids = STOCK_MARKET_TEXTFIELD.map(({ answerId }) => answerId)
  const [added, setAdded] = useState(() => ids.filter((id) => recordFor(records, id)))
  const choices = question.answers.filter(({ hint }) => hint !== QUESTIONTYPES.STOCKS)
  const first = question.answers.find(({ hint }) => hint === QUESTIONTYPES.STOCKS)
  const hidden = ids.find((id) => !added.includes(id))
  const remove = (id: number) => {
    setAdded(added.filter((other) => other !== id))
    onChange(withText(records, id, ''))
  }
  return (
    <>
      <Choices {...control} choices={choices} />
      {choices[2] && recordFor(records, choices[2].answerId) && (
        <>
          <Button link icon={<PlusIcon />} disabled={!hidden} onPress={() => hidden && setAdded([...added, hidden])}>
            {t('codes.wealthOnboarding.addNew')}
          </Button>
          {first && <Typed {...control} answerId={first.answerId} label={first.text} />}
          {STOCK_MARKET_TEXTFIELD.filter(({ answerId }) => added.includes(answerId)).map(({ answerId, text: name }) => (
            <Typed
              key={answerId}
              {...control}
              answerId={answerId}
              label={text(name)}
              onRemove={() => remove(answerId)}
            />
          ))}
        </>
      )}
    </>
  )
}

/** The additional questions after a "Yes" that needs an explanation. */
function Details({ question, records, onChange }: Control) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.questionary')
  const [first] = question.answers
  if (!first?.textValue || !saysYes(records)) return null
  const value = recordFor(records, first.answerId)?.textValue ?? ''
  const type = (typed: string) => {
    if (typed.split(/\r\n|\r|\n/).length <= DETAILS_LINES) onChange([recordOf(first, typed)])
  }
  return (
    <>
      {!!first.hint && (
        <Text grey variant="paragraph5">
          {first.hint}
        </Text>
      )}
      <TextField
        multiline
        numberOfLines={DETAILS_LINES}
        maxLength={100}
        label={text('enterDetailsToSpecify')}
        value={value}
        error={!value && t('validation.cannotBeEmpty')}
        onChangeText={type}
      />
    </>
  )
}

const TextFields = (control: Control) =>
  control.question.answers.map(({ answerId, text }) => (
    <Typed key={answerId} {...control} answerId={answerId} label={text} />
  ))

const Pairs = (control: Control) => <Choices {...control} layout="pairs" />

const Scale = (control: Control) => (
  <Choices
    {...control}
    layout="scale"
    choices={[...control.question.answers].sort((one, other) => one.answerId - other.answerId)}
  />
)

const controls = {
  [SELECT_TYPE.TEXT]: TextFields,
  [SELECT_TYPE.RADIO]: Choices,
  [SELECT_TYPE.MATRIX]: Scale,
  [SELECT_TYPE.CHECKBOX]: Ticks,
  [SELECT_TYPE.BOOLEAN]: Pairs,
}

const styles = StyleSheet.create({
  form: { gap: spacing.xl },
  question: { gap: spacing.sm },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  option: { minHeight: 56, paddingVertical: spacing.xs },
  pairs: { flexGrow: 1, flexBasis: '46%' },
  scale: { flex: 1, paddingTop: spacing.md, paddingHorizontal: spacing.xs },
  level: { alignItems: 'center', gap: spacing.sm },
})
