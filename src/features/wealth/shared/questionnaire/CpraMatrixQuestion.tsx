import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Radio, Text } from '@/core/components'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { Markdown } from '@/core/components/markdown/Markdown'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import { Explained } from './Explained'
import { chooseInMatrix, getArrInitialised, OPTION_A, OPTION_B, OPTION_C, rowsOnPage } from './rules'
import type { Choice, MatrixAnswer, SubChoice } from './types'

type Props = {
  choices: Choice[]
  answer?: MatrixAnswer[]
  handleSelectAnswer: (list: MatrixAnswer[]) => void
  /** The page index, starting at 0. */
  subChoiceKey: number
}

const LEGEND = 'codes.wealthOnboarding.cpra.knowledgeAndExperience'

/** Asks for the customer's experience with each kind of product, a few rows per page. */
export function CpraMatrixQuestion({ choices, answer, handleSelectAnswer, subChoiceKey }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const list = answer ?? getArrInitialised(choices.length)
  const choose = (row: number, level: number, value: string) =>
    handleSelectAnswer(chooseInMatrix(list, row, level, value))

  return (
    <View>
      <View style={styles.legend}>
        <Text variant="subtitle3">{t(`${LEGEND}.title`)}</Text>
        {[OPTION_A, OPTION_B, OPTION_C].map((option) => (
          <Text key={option} variant="paragraph5" grey>
            {`${t(`${LEGEND}.${option}.title`)} ${t(`${LEGEND}.${option}.desc`)}`}
          </Text>
        ))}
      </View>
      {rowsOnPage(choices, subChoiceKey).map(({ order, choiceText, info, subChoices = [] }, at) => {
        const [title = '', ...rest] = choiceText.split('-')
        const values = list[order - 1]?.subAnswers.map(({ value }) => value) ?? []
        return (
          <View key={order} style={[styles.band, at % 2 === 1 && styles.tinted]}>
            <View style={styles.heading}>
              <Text variant="subtitle3" wrap>
                {title.trim()}
                {rest.length > 0 && <Text variant="paragraph5" grey>{` - ${rest.join('-').trim()}`}</Text>}
              </Text>
              {!!info && (
                <Explained
                  testID={`infoIcon-${order}`}
                  title={title.trim()}
                  content={<Markdown>{info.replaceAll('\\n', '\n')}</Markdown>}
                />
              )}
            </View>
            {subChoices
              .filter((level) => level.order === 1 || values[0] === OPTION_C)
              .map((level) => (
                <CpraMatrixSubChoice
                  key={level.order}
                  testID={`matrix-${order}-${level.order}`}
                  label={level.choiceText || title}
                  subChoice={level}
                  ansKey={order}
                  selected={values[level.order - 1]}
                  handleChoiceSelection={choose}
                />
              ))}
          </View>
        )
      })}
    </View>
  )
}

type SubChoiceProps = {
  label: string
  subChoice: SubChoice
  /** The row's number. */
  ansKey: number
  selected?: string
  handleChoiceSelection: (row: number, level: number, value: string) => void
  testID: string
}

function CpraMatrixSubChoice({ label, subChoice, ansKey, selected, handleChoiceSelection, testID }: SubChoiceProps) {
  const styles = useStyles()
  const { order, choiceText, validations } = subChoice
  return (
    <>
      {!!choiceText && <Text variant="paragraph5">{choiceText}</Text>}
      <View role="radiogroup" aria-label={label} style={styles.strip}>
        {validations
          .split(',')
          .reverse()
          .map((value, at) => (
            <OptionRow
              key={value}
              testID={`${testID}-${at}`}
              chosen={value === selected}
              onPress={() => handleChoiceSelection(ansKey, order, value)}
              right={<Radio themeVariant="neutral" selected={value === selected} />}
              style={styles.option}
            >
              <Text variant="subtitle3">{`\u2066${value}\u2069`}</Text>
            </OptionRow>
          ))}
      </View>
    </>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    legend: { gap: spacing.xxs, marginBottom: spacing.sm },
    band: { gap: spacing.sm, marginHorizontal: -GUTTER, paddingHorizontal: GUTTER, paddingVertical: 12 },
    tinted: { backgroundColor: theme.get('neutral.Field') },
    heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.md },
    strip: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    option: { flexGrow: 1, flexBasis: 84, gap: 0, paddingHorizontal: 10 },
  }),
)
