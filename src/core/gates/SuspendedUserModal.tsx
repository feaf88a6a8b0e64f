import { ScrollView, StyleSheet } from 'react-native'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button } from '@/core/components/buttons/Button'
import { AnimatedSlideUp } from '@/core/components/sheets/AnimatedSlideUp'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSession } from '@/core/session/useSession'
import { setSuspendedAutoShow, setSuspendedShowModal } from '@/core/state/commonState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { SuspendedUserInfo } from './SuspendedUserInfo'

/** Tells a suspended customer, over whatever screen is open, what is withheld and why. */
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
    <AnimatedSlideUp
      fullView
      backdrop
      topbar
      animationType="fade"
      visible={showModal && notActive}
      onDismiss={close}
      aria-label={t('suspendedInfo.modal.title')}
    >
      <ScrollView tabIndex={0} style={styles.body} showsVerticalScrollIndicator={false}>
        <SuspendedUserInfo showIcon header messages={['message1', 'message2']} />
      </ScrollView>
      <Button primary onPress={close}>
        {t('suspendedInfo.modal.bottomCta')}
      </Button>
    </AnimatedSlideUp>
  )
}

const styles = StyleSheet.create({ body: { flex: 1, marginBottom: spacing.md } })
