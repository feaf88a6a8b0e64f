import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, Pins, useUserSegment } from '@/core/components'
import { useDeviceInfo } from '@/core/device/useDeviceInfo'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_MANAGE_DEVICES, ROUTE_WATCH_REG_SUCCESS_SCREEN } from '@/core/navigation/routeNames'
import { useSession } from '@/core/session/useSession'
import { useOrder } from '@/core/state/useOrder'
import { setWatchRegistrationStatus } from '@/core/state/wristWatchState'
import { sendToWatch } from '../connectivity'
import { BioRegStatus, devicePhraseWatch, registerWatch } from '../state'

const digits = 6

const newWatchId = (phoneId: string) => `${phoneId}${devicePhraseWatch}${Date.now()}`

/** A failure is ignored, because the watch is already registered at the bank. */
const handOver = (record: { deviceId: string; identifier: string; userSegments: string }) =>
  void sendToWatch({ random: String(Date.now()), dataType: 'registerWatch', ...record }).catch(() => undefined)

export default function CreateWatchPinScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { deviceId: phoneId = '', deviceType } = useDeviceInfo()
  const { hashedCif = '' } = useSession().sessionInfo
  const { userSegments = '' } = useUserSegment()
  const [secret, setSecret] = useState('')

  const finish = (successStatus: BioRegStatus) => finishJourney(ROUTE_WATCH_REG_SUCCESS_SCREEN, { successStatus })
  const { send, waiting } = useOrder(registerWatch, {
    onSuccess: (_, { deviceId }) => {
      handOver({ deviceId, identifier: hashedCif, userSegments })
      dispatch(setWatchRegistrationStatus({ watchRegistered: true, watchDeviceId: deviceId, owner: hashedCif }))
      finish(BioRegStatus.SUCCESS)
    },
    onError: ({ errorCode }) =>
      finish(errorCode === 'BIO_REGISTER_USSM_108' ? BioRegStatus.ERROR_MAX_DEVICES : BioRegStatus.ERROR),
    lost: { navTo: ROUTE_MANAGE_DEVICES, btnText: t('codes.watchRegistration.manageDevices') },
  })

  return (
    <Page
      title={t('codes.watchRegistration.title')}
      heading={t('codes.watchRegistration.pinTitle')}
      intro={t('codes.watchRegistration.pinText', { digits })}
      action={{
        label: t('common.submit'),
        onPress: () => send({ deviceId: newWatchId(phoneId), deviceType, hashedCif, secret }),
        disabled: !secret,
        loading: waiting,
      }}
    >
      <Pins numberOfPins={digits} allPinsAreSet={(_, pin) => setSecret(pin)} />
    </Page>
  )
}
