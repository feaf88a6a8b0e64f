import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { contactUsData } from '@/core/components/products/contactUsData'
import { radius } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Announcement } from '@/core/components/typography/Announcement'
import { Text } from '@/core/components/typography/Text'
import { useAppSelector } from '@/core/state/useAppSelector'

/** Explains why the session ended, and what happened to a pending order. */
export function SessionEndNotice() {
  const { t } = useTranslation()
  const end = useAppSelector((state) => state.device.sessionEnd)
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  if (!end) return null
  const phone = contactUsData(t)[segment]?.helpLines[0]?.number ?? ''
  const heading = t('signin.sessionEnd.heading')
  const reason = t(`signin.sessionEnd.${end.user}.${end.order}`, { phone: `\u2066${phone}\u2069` })
  return (
    <>
      <View role="alert" style={styles.card}>
        <Text variant="subtitle2">{heading}</Text>
        <Text variant="paragraph4" heighted>
          {reason}
        </Text>
        <Announcement isNews>{[heading, reason]}</Announcement>
      </View>
      <Spacer size="md" />
    </>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.xs, padding: spacing.md, borderRadius: radius.lg, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
})
