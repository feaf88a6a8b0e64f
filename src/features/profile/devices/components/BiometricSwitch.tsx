import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Sheet, Switch } from '@/core/components'
import { Touchable } from '@/core/components/buttons/Touchable'
import { FingerprintIcon } from '@/core/components/icons/drawings'
import { BIOMETRIC_SCREEN, ROUTE_BIOMETRIC_SETTINGS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useHasBiometricLogin } from '@/core/session/useHasBiometricLogin'
import { useAppSelector } from '@/core/state/useAppSelector'
import '../texts'
import { useDeviceRemoval } from '../useDeviceRemoval'

/** Turns biometric login on this phone on or off. Renders nothing if the phone doesn't support it. */
export function BiometricSwitch() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { support, enrolled } = useAppSelector((state) => state.device.biometrics)
  const isOn = useHasBiometricLogin()
  const { thisPhone, remove, waiting } = useDeviceRemoval(t('manageDevices.biometrics.turnedOff'))
  const [isConfirming, setIsConfirming] = useState(false)
  if (!support || support === 'NOT_READY') return null

  const flip = (turnsOn: boolean) =>
    turnsOn ? navigation.navigate(enrolled ? BIOMETRIC_SCREEN : ROUTE_BIOMETRIC_SETTINGS) : setIsConfirming(true)
  const title = t('manageDevices.biometrics.title')
  return (
    <>
      {/* Screen readers use the switch itself. The row only enlarges the touch target. */}
      <Touchable accessible={false} role="presentation" tabIndex={-1} pressedOpacity={1} onPress={() => flip(!isOn)}>
        <ListRow
          icon={<FingerprintIcon />}
          title={title}
          value={<Switch accessibilityLabel={title} value={isOn} onValueChange={flip} />}
        />
      </Touchable>
      <Sheet
        visible={isConfirming}
        onDismiss={() => setIsConfirming(false)}
        title={t('manageDevices.biometrics.turnOffTitle')}
        text={t('manageDevices.biometrics.turnOffText')}
        secondary={{ label: t('common.cancel'), onPress: () => setIsConfirming(false) }}
        action={{
          label: t('manageDevices.biometrics.turnOff'),
          onPress: () => remove(thisPhone).then(() => setIsConfirming(false)),
          loading: waiting,
        }}
      />
    </>
  )
}
