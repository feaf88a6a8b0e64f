import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Radio, Text } from '@/core/components'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn } from '@/core/i18n/textKeys'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { entriesOf } from '@/core/utils/records'
import { CpraOptionCard } from './CpraOptionCard'
import { Explained } from './Explained'
import { QUESTION_ID } from './rules'
import type { Choice } from './types'

type Props = { choices: Choice[]; answer?: number; handleSelectAnswer: (order: number) => void }

export const CpraOptionList = ({ choices, answer, handleSelectAnswer }: Props) => (
  <View role="radiogroup" style={styles.list}>
    {choices.map(({ order, choiceText }) => (
      <CpraOptionCard key={order} id={order} isSelected={answer === order} onPress={handleSelectAnswer}>
        {choiceText}
      </CpraOptionCard>
    ))}
  </View>
)

const LEVELS = [0, 1, 2, 3, 4]

/** Choices in ascending order, each with a level bar, or with its full text if `withTextHeading`. */
export function CpraLevelTiles({
  choices,
  answer,
  handleSelectAnswer,
  withTextHeading,
}: Props & { withTextHeading?: boolean }) {
  return (
    <View role="radiogroup" style={styles.list}>
      {choices.map(({ order, choiceText, info = '' }, at) => (
        <View key={order} style={styles.line}>
          <OptionRow
            chosen={answer === order}
            onPress={() => handleSelectAnswer(order)}
            right={<Radio themeVariant="neutral" selected={answer === order} />}
            style={[styles.tile, styles.wide]}
          >
            {!withTextHeading && (
              <View style={styles.bar}>
                {LEVELS.map((level) => (
                  <View key={level} style={[styles.level, level <= at && styles.reached]} />
                ))}
              </View>
            )}
            <Text variant="subtitle3">{info}</Text>
            {withTextHeading && (
              <Text variant="paragraph5" grey>
                {choiceText}
              </Text>
            )}
          </OptionRow>
          {!withTextHeading && <Explained title={info} content={choiceText} />}
        </View>
      ))}
    </View>
  )
}

const pictures: Partial<Record<number, string[]>> = {
  [QUESTION_ID.Q12]: ['17-A', '17-B', '17-C', '17-D'].map((name) => `wealth/web/${name}.png`),
  [QUESTION_ID.Q13]: ['18-A', '18-B', '18-C'].map((name) => `wealth/web/${name}.png`),
}

type Hint = KeyIn<'codes.wealthOnboarding.cpra.hint'>

/** The colours in the bank's pictures. */
const legends: Partial<Record<number, { title?: Hint; colours: Partial<Record<Hint, string>> }>> = {
  [QUESTION_ID.Q12]: { title: 'risk_level', colours: { low: '#64B5F6', medium: '#1E88E5', high: '#0D47A1' } },
  [QUESTION_ID.Q13]: { colours: { potential_loss: '#C62828', potential_profit: '#2E7D32' } },
}

export function CpraImageTiles({ choices, answer, handleSelectAnswer, questionId }: Props & { questionId: number }) {
  const { t } = useTranslation()
  const legend = legends[questionId]
  return (
    <View role="radiogroup" style={styles.list}>
      {legend && (
        <View style={styles.legend}>
          {legend.title && <Text variant="subtitle3">{t(`codes.wealthOnboarding.cpra.hint.${legend.title}`)}</Text>}
          {entriesOf(legend.colours).map(([name, backgroundColor]) => (
            <View key={name} style={styles.key}>
              <View style={[styles.swatch, { backgroundColor }]} />
              <Text variant="paragraph5">{t(`codes.wealthOnboarding.cpra.hint.${name}`)}</Text>
            </View>
          ))}
        </View>
      )}
      {choices.map(({ order, choiceText, info }, at) => {
        const [first, second = first] = choiceText.split('||')
        const path = pictures[questionId]?.[at]
        return (
          <OptionRow
            key={order}
            chosen={answer === order}
            onPress={() => handleSelectAnswer(order)}
            right={<Radio themeVariant="neutral" selected={answer === order} />}
            style={styles.tile}
          >
            <Text variant="subtitle3">{questionId === QUESTION_ID.Q12 ? first : second}</Text>
            {path && <SegmentPicture path={path} height={250} />}
            {!!info && (
              <Text variant="paragraph5" grey>
                {info}
              </Text>
            )}
          </OptionRow>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: spacing.sm },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  tile: { paddingVertical: 12 },
  bar: { flexDirection: 'row', gap: spacing.xs, marginBottom: spacing.sm },
  level: { width: 16, height: 16, borderRadius: 3, backgroundColor: '#E3F2FD' },
  reached: { backgroundColor: '#1976D2' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginBottom: spacing.xs },
  key: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  swatch: { width: 12, height: 12, borderRadius: 3 },
})
