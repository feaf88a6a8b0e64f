import { useTranslation } from 'react-i18next'
import { BgImageCTAItem, Permission, useUserSegment } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { spacing } from '@/core/components/spacing/Spacer'
import { ActionKeys } from '@/core/session/actionKeys'
import { pictureUrl } from '@/core/utils/pictureUrl'
import '../texts'
import { useWatchState, WatchAppStatus } from '../useWatchState'

/** Invites the customer to register a paired watch. */
export function WatchWidget({
  onPress,
  marginVertical = spacing.md,
}: {
  onPress: () => void
  marginVertical?: number
}) {
  const { t } = useTranslation()
  const { watchAppStatus, watchRegistered } = useWatchState()
  const { userSegments = '' } = useUserSegment()
  if (!watchAppStatus) return <Awaited />
  if (watchRegistered || watchAppStatus === WatchAppStatus.WATCH_NOT_PAIRED) return null
  return (
    <Permission restrictKeys={[ActionKeys.IWATCH_REGISTRATION]}>
      <BgImageCTAItem
        imageInfo={pictureUrl(`channel/app_watch/Widget/${userSegments}/Widget.png`)}
        title={t('codes.watchRegistration.header')}
        subTitle={t('codes.watchRegistration.subHeader')}
        marginVertical={marginVertical}
        marginHorizontal={0}
        onPress={onPress}
      />
    </Permission>
  )
}
