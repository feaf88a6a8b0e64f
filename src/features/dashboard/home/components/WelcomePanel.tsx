import { useDeferredValue, useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Permission, Spacer, Text } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { Awaited } from '@/core/components/loaders/InTurn'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getFlag } from '@/core/utils/flags'
import { getUserSegmentTextIDs, getUserTypeTextID } from '@/core/utils/segments'
import {
  authorizationRequests,
  getActiveHistoryData,
  requestFetchAuthorization,
} from '@/features/digitalAuthorization/state'
import { lastLoginOf } from '../lastLogin'
import { AuthorizationRequestsTile } from './AuthorizationRequestsTile'

const authorizationKeys = [ActionKeys.DIGITAL_AUTHORIZATION_VIEW]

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
      <AuthorizationRequests />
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

/** The requests that need the customer's consent. They are stored for later visits. */
function AuthorizationRequests() {
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  const { response, loading, error } = useAppSelector((state) => state.digitalAuthorization.authReqeusts)
  useRefetchStored(authorizationRequests)
  const isShown = !isRestrictedKeys(authorizationKeys)
  const isWanted = isShown && !response && !loading && !error

  useEffect(() => {
    if (isWanted) dispatch(requestFetchAuthorization())
  }, [isWanted, dispatch])

  const count = getActiveHistoryData(useLast(response)).activeRequestSorted.length
  if (!isShown || error || !count) return null
  return (
    <Permission restrictKeys={authorizationKeys}>
      <Spacer size="sm" />
      <AuthorizationRequestsTile activeRequest={count} />
    </Permission>
  )
}

/** Holds back the content below the greeting until its height is known. */
export function GreetingAwaited() {
  const { isRestrictedKeys } = useEntitlement()
  const requests = useAppSelector((state) => state.digitalAuthorization.authReqeusts)
  return useIsLoading(!isRestrictedKeys(authorizationKeys) && requests) && <Awaited patience={3000} />
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm, marginTop: spacing.xs },
})
