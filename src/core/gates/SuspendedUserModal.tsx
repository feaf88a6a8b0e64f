import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Sheet } from '@/core/components/sheets/Sheet'
import { useSession } from '@/core/session/useSession'
import { setSuspendedAutoShow, setSuspendedShowModal } from '@/core/state/commonState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { SuspendedUserInfo } from './SuspendedUserInfo'

/** Explains to a suspended customer, over any screen, what is withheld and why. */
export function SuspendedUserModal({ showModal = false }: { showModal?: boolean }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { notActive = false } = useSession().sessionInfo
  const suspendedUser = useAppSelector((state) => state.commonState.suspendedUser)

  const close = () => {
    if (suspendedUser.autoShow) dispatch(setSuspendedAutoShow(false))
    if (suspendedUser.showModal) dispatch(setSuspendedShowModal(false))
  }
  return (
    <Sheet
      visible={showModal && notActive}
      uninvited
      onDismiss={close}
      title={t('suspendedInfo.modal.title')}
      action={{ label: t('suspendedInfo.modal.bottomCta'), onPress: close }}
    >
      <SuspendedUserInfo messages={['message1', 'message2']} />
    </Sheet>
  )
}
