import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Button, ListRow, Page, Permission, Section, Text } from '@/core/components'
import { IconChip } from '@/core/components/icons/IconChip'
import { ChatIcon, LogOutIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'
import { useSignout } from '@/features/access/session/useSignout'
import { useChat } from '@/features/chat/useChat'
import { BiometricSwitch } from '../../devices/components/BiometricSwitch'
import { type Entry, profileEntries } from '../entries'

export default function ProfileSectionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { fullName } = useSession().sessionInfo
  const { isActionRestricted } = useEntitlement()
  const { signout } = useSignout(navigation)
  const openChat = useChat()
  const due = useAppSelector((state) => state.dashboard.kycStatus.response)

  const isShown = ({ needs, isDue }: Entry) => !(needs && isActionRestricted(needs)) && (!isDue || isDue(due ?? {}))
  const section = (name: keyof typeof profileEntries, more?: ReactNode) => (
    <Section title={t(`profileSection.sections.${name}`)} gap="none">
      {profileEntries[name].filter(isShown).map(({ title, icon, route, event }: Entry) => (
        <ListRow
          key={title}
          icon={icon}
          title={t(title)}
          analyticsId={event}
          onPress={() => navigation.navigate(route)}
        />
      ))}
      {more}
    </Section>
  )
  return (
    <Page title={t('profileSection.title')}>
      <View style={styles.person}>
        <IconChip size={AVATAR} color={theme.get('action.50')} aria-hidden>
          <Text variant="heading5" color={inkOf(theme, 'action')}>
            {getInitials(fullName)}
          </Text>
        </IconChip>
        <Text wrap variant="heading5">
          {fullName}
        </Text>
      </View>
      {section('details')}
      {section('preferences')}
      {section('security', <BiometricSwitch />)}
      {section(
        'support',
        <Permission restrictKeys={[ActionKeys.KORE_CHATBOT_View]}>
          <ListRow
            icon={<ChatIcon />}
            title={t('profileSection.entries.chat')}
            analyticsId={ClickEventCodes.PROFILE_CHAT}
            onPress={openChat}
          />
        </Permission>,
      )}
      <Button transparent icon={<LogOutIcon />} onPress={() => signout()}>
        {t('profileSection.signOut')}
      </Button>
    </Page>
  )
}

const AVATAR = 64

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, marginBottom: spacing.sm },
})
