import { useTranslation } from 'react-i18next'
import { Alert, StyleSheet, View } from 'react-native'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'

/** The bank's orange, darkened for enough contrast as text. */
const ORANGE = onPage('#FF5E00')

type Props = { label?: string; onPress?: () => void; testID?: string }

/** An underlined link in the bank's orange. */
export function UnderlinedLinkButton({ label, onPress, testID }: Props) {
  const { t } = useTranslation()
  return (
    <Touchable
      testID={testID}
      role="link"
      onPress={onPress ?? (() => Alert.alert(t('kit.actionUndefined')))}
      style={styles.link}
    >
      <View style={styles.underlined}>
        <Text variant="subtitle3" align="center" color={ORANGE}>
          {label}
        </Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', maxWidth: 150, ...reach(20) },
  underlined: {
    paddingTop: spacing.xxs,
    paddingHorizontal: spacing.xxs,
    borderBottomWidth: 1,
    borderBottomColor: ORANGE,
  },
})
