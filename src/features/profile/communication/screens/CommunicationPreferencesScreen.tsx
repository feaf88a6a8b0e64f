import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Loaded, Page, PageFooter, successFloatingMessage } from '@/core/components'
import { ROUTE_COMMUNICATION_PREFERENCES } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { CommunicationPreferenceView } from '../components/CommunicationPreferenceView'
import { type Channels, commOptions, getComms, saveComms } from '../state'

export default function CommunicationPreferencesScreen() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [chosen, setChosen] = useState<Channels>()
  const preferences = useRead(getComms, undefined, {
    // A saved choice would hide, and undo, what is changed on another phone later.
    onSuccess: ({ channels: fetched }) =>
      setChosen((now) => (commOptions.every((code) => now?.[code] === fetched?.[code]) ? undefined : now)),
  })
  const { send, waiting } = useOrder(saveComms, {
    onSuccess: () => successFloatingMessage(dispatch, t('communicationPreference.successMsg'), true),
    onError: () => errorFloatingMessage(dispatch, t('communicationPreference.errorMsg'), true),
    lost: { navTo: ROUTE_COMMUNICATION_PREFERENCES, btnText: t('communicationPreference.header') },
  })

  const stored = preferences.response?.channels ?? {}
  const channels = Object.fromEntries(commOptions.map((code) => [code, Boolean((chosen ?? stored)[code])])) as Channels
  const isUnset = preferences.response?.popUp !== undefined
  // If the bank returns no value for a channel, it may be on. The customer must be able to save it as off.
  const canSave = isUnset || commOptions.some((code) => channels[code] !== stored[code])
  return (
    <Page
      title={t('communicationPreference.header')}
      heading={t('communicationPreference.title')}
      intro={t('communicationPreference.intro')}
    >
      <Loaded state={preferences}>
        {() => (
          <>
            <CommunicationPreferenceView channels={channels} onChange={setChosen} />
            <PageFooter
              action={{
                label: t('common.save'),
                onPress: () => send(channels),
                disabled: !canSave,
                loading: waiting || preferences.loading,
              }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}
