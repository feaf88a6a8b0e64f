import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ListRow, Page, Section } from '@/core/components'
import { LockIcon, SmartphoneIcon, WalletIcon } from '@/core/components/icons/drawings'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_CREATE_WATCH_PIN_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { entriesOf } from '@/core/utils/records'
import { useWatchState, WatchAppStatus } from '../useWatchState'

const points = { balances: <WalletIcon />, pin: <LockIcon />, remove: <SmartphoneIcon /> }

export default function RegisterWatchScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { watchAppStatus } = useWatchState()
  return (
    <Page
      title={t('codes.watchRegistration.title')}
      picture={<SegmentPicture path="channel/app_watch/Intro/{segment}/watch.svg" />}
      heading={t('codes.watchRegistration.header')}
      action={{ label: t('common.continue'), onPress: () => navigation.navigate(ROUTE_CREATE_WATCH_PIN_SCREEN) }}
    >
      <Section gap="none">
        {entriesOf(points).map(([point, icon]) => (
          <ListRow key={point} icon={icon} title={t(`codes.watchRegistration.points.${point}`)} />
        ))}
      </Section>
      {watchAppStatus === WatchAppStatus.WATCH_PAIRED && (
        <InfoMessageRow infoMessage={t('codes.watchRegistration.installApp')} />
      )}
    </Page>
  )
}
