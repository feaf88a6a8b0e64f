import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Icon, ListPage, ListRow, Sheet } from '@/core/components'
import { ClockIcon, DeleteIcon, SmartphoneIcon } from '@/core/components/icons/drawings'
import { isSignInComplete } from '@/core/navigation/navigationService'
import { NAVIGATOR_REGISTER_WATCH_STACK, type ROUTE_MANAGE_DEVICES } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { clearWatchRegistrationStatus } from '@/core/state/wristWatchState'
import { getFormattedDate } from '@/core/utils/dates'
import { MAX_DEVICES_ALLOWED } from '@/features/access/shared/types'
import { WatchWidget } from '../../watch/components/WatchWidget'
import { devicePhraseWatch } from '../../watch/state'
import { fetchRegisteredDevices, type RegisteredDevice } from '../state'
import { useDeviceRemoval } from '../useDeviceRemoval'

export default function ManageDevicesScreen({ navigation, route }: ScreenProps<typeof ROUTE_MANAGE_DEVICES>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { hashedCif } = useSession().sessionInfo
  const watch = useAppSelector((state) => state.app.watch.registrationStatus)
  const devices = useRead(fetchRegisteredDevices, undefined, {
    hidesStale: true,
    // The watch was removed elsewhere, or its removal got no response. Now it can be registered again.
    onSuccess: (registered) => {
      const isGone = registered.every(({ deviceId }) => deviceId && deviceId !== watch.watchDeviceId)
      if (isGone && watch.watchRegistered && watch.owner === hashedCif) dispatch(clearWatchRegistrationStatus())
    },
  })
  const { thisPhone, remove, waiting } = useDeviceRemoval(t('manageDevices.removed'))
  const [chosen, setChosen] = useState<RegisteredDevice>()
  const name = useLast(chosen)?.deviceName
  const close = () => setChosen(undefined)

  const row = (device: RegisteredDevice) => {
    const date = getFormattedDate(Number(device.registeredOn) || device.registeredOn)
    const lines = [
      device.deviceId === thisPhone && t('manageDevices.thisPhone'),
      date && t('manageDevices.since', { date }),
    ]
    return (
      <ListRow
        icon={device.deviceId?.includes(devicePhraseWatch) ? <ClockIcon /> : <SmartphoneIcon />}
        title={device.deviceName || t('manageDevices.unnamed')}
        text={lines.filter(Boolean).join('\n')}
        value={
          !!device.deviceId && (
            <Icon
              touchable
              themeVariant="error"
              aria-label={t('manageDevices.removeNamed', { name: device.deviceName })}
              onPress={() => setChosen(device)}
            >
              <DeleteIcon />
            </Icon>
          )
        }
      />
    )
  }
  return (
    <>
      <ListPage
        title={t('global.manageDevices')}
        intro={t('manageDevices.intro', { most: MAX_DEVICES_ALLOWED })}
        onBack={route.params.navigationFunc}
        state={devices}
        empty={{ title: t('manageDevices.none'), text: t('manageDevices.noneText') }}
        row={row}
      >
        {isSignInComplete() && (
          <WatchWidget marginVertical={0} onPress={() => navigation.navigate(NAVIGATOR_REGISTER_WATCH_STACK)} />
        )}
      </ListPage>
      <Sheet
        visible={Boolean(chosen)}
        onDismiss={close}
        icon={<DeleteIcon />}
        title={t('manageDevices.removeTitle', { name: name || t('manageDevices.unnamed') })}
        text={t('manageDevices.removeText')}
        secondary={{ label: t('common.cancel'), onPress: close }}
        action={{
          label: t('manageDevices.remove'),
          onPress: () => chosen?.deviceId && remove(chosen.deviceId).then(close),
          loading: waiting,
        }}
      />
    </>
  )
}
