import { useDeferredValue } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { useSession } from '@/core/session/useSession'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getFlag } from '@/core/utils/flags'
import { getUserSegmentTextIDs, getUserTypeTextID } from '@/core/utils/segments'
import { lastLoginOf } from '../lastLogin'

/** The greeting, with the customer's type and segment. */
export function WelcomePanel() {
  const { t } = useTranslation()
  const { fullName = '' } = useSession().sessionInfo
  return (
    <View>
      <Text variant="paragraph5" grey>
        {t('global.welcomeBack')}
      </Text>
      <Heading variant="subtitle1" {...fitLine} minimumFontScale={0.1}>
        {fullName}
      </Heading>
      <Segment />
    </View>
  )
}

/** The time of the previous sign-in, which lets customers notice a sign-in by someone else. */
export function LastLogin() {
  const { t } = useTranslation()
  const lastLogin = lastLoginOf(useSession().sessionInfo.previousLoginDate ?? '', t)
  if (!lastLogin) return null
  return (
    <Text variant="paragraph5" align="center" grey>
      {lastLogin}
    </Text>
  )
}

/** The customer's type, segment and country. The highest segment is highlighted. */
function Segment() {
  const { t, i18n } = useTranslation()
  const theme = useTheme()
  const { userType = '', userSegments = '', countryCode = '' } = useSession().sessionInfo
  // Deferred, because there are many flags and the home must not wait for them.
  const flag = useDeferredValue(true, false) ? getFlag(countryCode) : ''
  const segments = getUserSegmentTextIDs(userSegments)
  const highest = segments.at(-1)
  const ink = inkOf(theme, 'action')
  return (
    <View style={styles.chips}>
      {[getUserTypeTextID(userType), ...segments]
        .filter((id) => i18n.exists(`dashboard.chipTexts.${id}`))
        .map((id) => (
          <ThemedTag
            key={id}
            captalize
            bgColour={ink}
            bgSolid={id === highest}
            textColor={id === highest ? '#ffffff' : ink}
          >
            {t(`dashboard.chipTexts.${id}`, { defaultValue: id })}
          </ThemedTag>
        ))}
      {typeof flag !== 'string' && <flag.default width={20} />}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm, marginTop: spacing.xs },
})
