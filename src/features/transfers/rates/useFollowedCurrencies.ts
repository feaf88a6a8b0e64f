import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import type { Read } from '@/core/state/defineRequest'
import { type AlertCurrency, settingWith, settingWithout, requestUserSetting, requestUserSettingUpdate } from './state'

/** The currencies that the customer follows, and a list that is shown only once both have loaded. */
export function useFollowedCurrencies<Payload, Entry extends AlertCurrency>(
  read: Read<Payload, Entry[]>,
  payload: Payload,
) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const setting = useRead(requestUserSetting)
  const list = useRead(read, payload)
  const { send, waiting } = useOrder(requestUserSettingUpdate, {
    onError: () => errorFloatingMessage(dispatch, t('forexAlert.notSaved'), true),
    onLost: () => errorFloatingMessage(dispatch, t('forexAlert.maybeSaved'), true),
  })
  const codes = setting.response
  const isBusy = waiting || setting.loading
  const change = async (update: typeof settingWith, code: string) =>
    Boolean(codes && !isBusy && (await send(update(codes, code))).ok)

  return {
    codes: codes ?? [],
    state: {
      response: codes && list.response,
      loading: setting.loading || list.loading,
      error: setting.error ?? list.error,
      retry: () => {
        setting.retry()
        list.retry()
      },
    },
    /** Lasts until the changed list is shown, because another change would be ignored before that. */
    waiting: waiting || Boolean(codes && list.response && setting.loading),
    add: (code: string) => change(settingWith, code),
    remove: (code: string) => change(settingWithout, code),
  }
}
