import { StyleSheet, View } from 'react-native'
import { CheckField, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { CpraImageTiles, CpraLevelTiles, CpraOptionList } from './choiceControls'
import { CpraMatrixQuestion } from './CpraMatrixQuestion'
import { CpraTextAnswers } from './CpraTextAnswers'
import { Explained } from './Explained'
import { getTextArrInitialized, QUESTION_ID, type Step } from './rules'
import { type Answer, type MatrixAnswer, QUESTION_TYPES, type TextAnswer } from './types'

type Props = { step: Step; answer?: Answer; onAnswer: (answer: Answer) => void }

/** The input for a question's answer. */
export function QuestionView({ step: { question, page }, answer, onAnswer }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  const { questionId, displayType, choices } = question
  const single = { choices, answer: answer as number | undefined, handleSelectAnswer: onAnswer }

  switch (displayType) {
    case QUESTION_TYPES.MATRIX:
      return <CpraMatrixQuestion {...single} answer={answer as MatrixAnswer[] | undefined} subChoiceKey={page} />
    case QUESTION_TYPES.ICON:
      return <CpraImageTiles {...single} questionId={questionId} />
    case QUESTION_TYPES.TILES:
      if (questionId !== QUESTION_ID.Q5) return <CpraLevelTiles {...single} />
      return (
        <>
          <View style={styles.hint}>
            <Text grey wrap>
              {t('cpra.hint.networth')}
            </Text>
            <Explained title={t('cpra.hint.networth')} content={t('cpra.hint.networth_definition')} />
          </View>
          <CpraLevelTiles {...single} withTextHeading />
        </>
      )
    case QUESTION_TYPES.TEXT: {
      const texts = answer as TextAnswer[] | undefined
      const hasNone = texts?.length === 0
      return (
        <>
          {!hasNone && <CpraTextAnswers allChoices={choices} answer={texts} handleSelectAnswer={onAnswer} />}
          {questionId === QUESTION_ID.Q7 && (
            <CheckField
              label={t('cpra.q7_checkbox')}
              value={hasNone}
              onChange={(none) => onAnswer(getTextArrInitialized(none ? 0 : choices.length))}
            />
          )}
        </>
      )
    }
    default:
      return <CpraOptionList {...single} />
  }
}

const styles = StyleSheet.create({ hint: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm } })
