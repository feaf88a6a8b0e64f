import { useTranslation } from 'react-i18next'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CheckIcon } from '@/core/components/icons/drawings'
import { appearLate } from '@/core/components/motion/FadeInView'
import { MotionView } from '@/core/components/motion/MotionView'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { ErrorType, type RuleItem } from '../credentialRules'

type Props = {
  rules: RuleItem[]
  /** The rule that the bank is checking. */
  asking?: string
}

/** The rules for a user name or password, ticked off as soon as the input follows them. */
export const RuleList = ({ rules, asking }: Props) => (
  <View role="list">
    {rules
      .filter(({ type }) => type !== ErrorType.Inline)
      .map((rule) => (
        <Rule key={rule.id} {...rule} isPending={rule.id === asking} />
      ))}
  </View>
)

function Rule({ label, checked, isPending }: RuleItem & { isPending: boolean }) {
  const { t } = useTranslation()
  const styles = useStyles()
  const ink = useTheme().get('neutral.500')
  return (
    <View
      accessible
      role="listitem"
      aria-label={`${t(label)}, ${t(checked ? 'signup.rules.kept' : 'signup.rules.open')}`}
      style={styles.rule}
    >
      <View style={[styles.mark, checked && styles.kept]}>
        {isPending && (
          <MotionView style={appearLate} aria-hidden>
            <ActivityIndicator size={12} color={ink} />
          </MotionView>
        )}
        {(checked || !isPending) && (
          <Icon size={12} colour={checked ? '#FFFFFF' : ink}>
            <CheckIcon strokeWidth={3} />
          </Icon>
        )}
      </View>
      <Text variant="paragraph5" grey={!checked} style={styles.text}>
        {t(label)}
      </Text>
    </View>
  )
}

const MARK = 20

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    rule: { flexDirection: 'row', alignItems: 'center', minHeight: MARK + spacing.sm, gap: spacing.sm },
    mark: {
      width: MARK,
      height: MARK,
      borderRadius: radius.round,
      backgroundColor: theme.get('neutral.300'),
      alignItems: 'center',
      justifyContent: 'center',
    },
    kept: { backgroundColor: theme.get('semantic.success') },
    text: { flex: 1 },
  }),
)
