import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Sheet, successFloatingMessage } from '@/core/components'
import { LockIcon, UnlockIcon } from '@/core/components/icons/drawings'
import { useOrder } from '@/core/state/useOrder'
import { blockVevoWallet, unblockVevoWallet } from '../sdk/requests'
import { useVevoWalletData } from './hooks'

/** Locks an open wallet or unlocks a locked one. The sheet is open while it is rendered. */
export function VevoLockWalletSheet({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { walletState } = useVevoWalletData()
  const [locks] = useState(walletState !== 'BLOCKED')
  const texts = locks ? 'vevo.lockWallet.lock' : 'vevo.lockWallet.unlock'
  const { send, waiting } = useOrder(locks ? blockVevoWallet : unblockVevoWallet, {
    onSuccess: () => {
      onDismiss()
      successFloatingMessage(dispatch, t(`${texts}.done`), true)
    },
    onError: () => {
      onDismiss()
      errorFloatingMessage(dispatch, t(`${texts}.failed`), true)
    },
  })
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={locks ? <LockIcon /> : <UnlockIcon />}
      title={t(`${texts}.title`)}
      text={t(`${texts}.message`)}
      secondary={locks && { label: t('vevo.lockWallet.lock.secondaryCta'), onPress: onDismiss }}
      action={{ label: t(`${texts}.primaryCta`), loading: waiting, onPress: () => send() }}
    />
  )
}
