import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { ActionItem, CHIP_SIZE, Icon, Layout, Text } from '@/core/components'
import { IconChip } from '@/core/components/icons/IconChip'
import { ChevronForwardIcon, LogOutIcon } from '@/core/components/icons/drawings'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { NAVIGATOR_PROFILE_SECTION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useSession } from '@/core/session/useSession'
import { inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'
import { useSignout } from '@/features/access/session/useSignout'
import { RelationshipOverview } from '../../relationship/components/RelationshipOverview'
import { servicesFor } from '../services'

/** All services without their own tab, and the sign-out. */
export default function MoreScreen() {
  const { t } = useTranslation()
  const styles = useStyles()
  const navigation = useNavigation()
  const { isActionRestricted } = useEntitlement()
  const { signout } = useSignout(navigation)
  const forward = (
    <Icon size={16} themeVariant="neutral.BlueishGray">
      <ChevronForwardIcon />
    </Icon>
  )
  return (
    <Layout.Scrollable
      backgroundColor="#F7F7F8"
      header={
        <Heading variant="heading4" style={styles.title}>
          {t('moreScreen.title')}
        </Heading>
      }
    >
      <ProfileCard forward={forward} />
      <RelationshipOverview />
      {servicesFor(isActionRestricted).map(({ title, services }) => (
        <View key={title} style={styles.section}>
          <Text variant="caption1" grey role="heading">
            {t(title)}
          </Text>
          <View style={styles.card}>
            {services.map(({ title: service, icon: Drawing, route, event }, at) => (
              <ActionItem
                key={service}
                analyticsId={event}
                left={
                  <Icon>
                    <Drawing />
                  </Icon>
                }
                middleText={t(service)}
                right={forward}
                alignRight="center"
                border={at < services.length - 1}
                onSelect={() => navigation.navigate(route)}
              />
            ))}
          </View>
        </View>
      ))}
      <View style={[styles.section, styles.card]}>
        <ActionItem
          left={
            <Icon themeVariant="error">
              <LogOutIcon />
            </Icon>
          }
          middleText={t('moreScreen.signOut')}
          onSelect={() => signout()}
        />
      </View>
    </Layout.Scrollable>
  )
}

/** Shows who is signed in. A press opens the profile. */
function ProfileCard({ forward }: { forward: React.ReactNode }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const navigation = useNavigation()
  const { fullName } = useSession().sessionInfo
  return (
    <View style={styles.card}>
      <ActionItem
        analyticsId={ClickEventCodes.MORE_PROFILE}
        left={
          <IconChip size={CHIP_SIZE.M} color={theme.get('action.50')}>
            <Text variant="subtitle2" color={inkOf(theme, 'action')}>
              {getInitials(fullName)}
            </Text>
          </IconChip>
        }
        middleText={fullName}
        descText={t('moreScreen.profile')}
        right={forward}
        alignRight="center"
        onSelect={() => navigation.navigate(NAVIGATOR_PROFILE_SECTION)}
      />
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    title: { paddingHorizontal: 24, paddingTop: spacing.lg, paddingBottom: spacing.md },
    section: { marginTop: spacing.lg, gap: spacing.sm },
    card: {
      paddingHorizontal: spacing.md,
      borderRadius: radius.lg,
      backgroundColor: theme.get('surface'),
      boxShadow: shadow.low,
    },
  }),
)
