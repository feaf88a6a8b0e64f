import { StyleSheet, View } from 'react-native'
import { MailIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = { mobileNumberPrefix?: string; mobileNumberMasked?: string; email?: string }

/** The number or address that the code was sent to. */
export function OtpRecipientRow({ mobileNumberPrefix = '', mobileNumberMasked = '', email = '' }: Props) {
  if (!email && !mobileNumberMasked) return null
  return (
    <View style={styles.row}>
      <Icon chip>{email ? <MailIcon /> : <SmartphoneIcon />}</Icon>
      <Text variant="subtitle2" style={styles.text}>
        {email || mobileNumberPrefix + mobileNumberMasked}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flexShrink: 1 },
})
