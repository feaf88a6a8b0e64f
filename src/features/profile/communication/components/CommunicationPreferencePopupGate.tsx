import { useDeferredValue, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Permission, Sheet, successFloatingMessage, Text } from '@/core/components'
import { BellIcon } from '@/core/components/icons/drawings'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { type Channels, commOptions, commViewTypes, getCommsOnDash, saveCommsOnDash } from '../state'
import '../texts'
import { CommunicationPreferenceView } from './CommunicationPreferenceView'

function Popup() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { response } = useRead(getCommsOnDash)
  const [chosen, setChosen] = useState<Channels>()
  const [isClosed, setIsClosed] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const { send, waiting } = useOrder(saveCommsOnDash, {
    onSuccess: () => {
      setIsClosed(true)
      successFloatingMessage(dispatch, t('communicationPreference.successMsg'), true)
    },
    // Saving the same choice twice is harmless, so a lost order is handled like a failure.
    onError: () => setHasFailed(true),
    onLost: () => setHasFailed(true),
  })
  if (response?.popUp === undefined) return null

  const offered = response.popUp === commViewTypes.POP_UP_SMSONLY ? (['sms'] as const) : commOptions
  // The bank must learn of a channel that the customer leaves off.
  const allOff = Object.fromEntries(offered.map((code) => [code, false]))
  const channels: Channels = chosen ?? { ...allOff, ...response.channels }
  return (
    <Sheet
      visible={!isClosed}
      uninvited
      onDismiss={() => setIsClosed(true)}
      icon={<BellIcon />}
      title={t('communicationPreference.title')}
      text={t('communicationPreference.intro')}
      footer={
        hasFailed && (
          <Text role="alert" type="error">
            {t('communicationPreference.errorMsg')}
          </Text>
        )
      }
      secondary={{ label: t('common.notNow'), onPress: () => setIsClosed(true) }}
      action={{ label: t('common.save'), onPress: () => send(channels), loading: waiting }}
    >
      <CommunicationPreferenceView offered={offered} channels={channels} onChange={setChosen} />
    </Sheet>
  )
}

/** Asks customers who haven't chosen yet, once per session, and only after the home has loaded its accounts. */
export function CommunicationPreferencePopupGate() {
  const hasSeenHome = useLast(
    useAppSelector((state) => Boolean(state.dashboard.widgets.productSummary.accountLoanDeposit.response)) || null,
  )
  const isDue = useDeferredValue(hasSeenHome)
  return <Permission restrictKeys={[ActionKeys.COMMUNICATION_PREFERENCE_POPUP_VIEW]}>{isDue && <Popup />}</Permission>
}
