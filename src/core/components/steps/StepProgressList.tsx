import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { TOUCH_TARGET } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import { StepCircle } from './StepCircle'

type Step = {
  /** text keys, or translated texts */
  heading?: string
  description: string
  /** "done" for a finished step */
  label?: string
  id?: string | number
  islast?: boolean
}

type Props = {
  progressSteps?: readonly Step[]
  /** Passed by callers, but ignored. */
  stepProgressProps?: object
}

/** The steps of a journey in a column, connected by a line. */
export function StepProgressList({ progressSteps = [] }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const textOf = (text: string) => t(text, { defaultValue: text })
  return (
    <View>
      {progressSteps.map(({ heading, description, label, id }, index) => {
        const last = index === progressSteps.length - 1
        return (
          <View key={index} style={styles.step}>
            <View style={styles.marker}>
              <StepCircle label={label} id={id} />
              {!last && <View style={styles.line} />}
            </View>
            <View style={[styles.texts, !last && styles.beforeNext]}>
              {!!heading && <Text variant="subtitle3">{textOf(heading)}</Text>}
              <Text variant="paragraph5">{textOf(description)}</Text>
            </View>
          </View>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    step: { flexDirection: 'row', minHeight: TOUCH_TARGET, gap: 15 },
    marker: { alignItems: 'center', paddingTop: spacing.xs, gap: spacing.sm },
    line: { flexGrow: 1, width: 1, minHeight: 24, backgroundColor: theme.get('accent') },
    texts: { flex: 1, justifyContent: 'flex-start', paddingTop: spacing.sm, gap: spacing.xs },
    beforeNext: { paddingBottom: spacing.lg },
  }),
)
