import { StyleSheet, View } from 'react-native'
import { LockIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { SuspendedStepRow } from './SuspendedStepRow'

const features = [
  'affectedFeatures.feature1',
  'affectedFeatures.feature2',
  'affectedFeatures.feature3',
  'affectedFeatures.feature4',
] as const
const steps = ['steps.step1', 'steps.step2', 'steps.step3'] as const

type Key = KeyIn<'suspendedInfo.modal'>
type Props = {
  showIcon?: boolean
  header?: boolean
  /** Keys of the sentences before the features and before the steps. */
  messages?: [Key, Key]
}

/** What a suspended customer can't use, and what to do about it. */
export function SuspendedUserInfo({ showIcon, header, messages = ['message3', 'message4'] }: Props) {
  const text = useTexts('suspendedInfo.modal')
  return (
    <View style={styles.info}>
      {showIcon && (
        <Icon chip>
          <LockIcon />
        </Icon>
      )}
      {header && (
        <Text variant="heading5" role="heading">
          {text('title')}
        </Text>
      )}
      <Text variant="paragraph4">{text(messages[0])}</Text>
      <View>
        {features.map((key) => (
          <View key={key} style={styles.feature}>
            <Icon size={16} themeVariant="neutral.BlueishGray">
              <LockIcon />
            </Icon>
            <Text wrap variant="subtitle3">
              {text(key)}
            </Text>
          </View>
        ))}
      </View>
      <Text variant="paragraph4">{text(messages[1])}</Text>
      <View>
        {steps.map((key, at) => (
          <SuspendedStepRow key={key} number={at + 1} title={text(key)} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  info: { gap: spacing.md, paddingBottom: spacing.md },
  feature: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xs },
})
