import { useTranslation } from 'react-i18next'
import { Alert, StyleSheet, View } from 'react-native'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'

/** The bank's orange, as dark as a text has to be. */
const ORANGE = onPage('#FF5E00')

type Props = { label?: string; onPress?: () => void; testID?: string }

/** A link in the bank's orange with a line under it. */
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
