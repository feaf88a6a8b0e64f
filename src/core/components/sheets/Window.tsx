import { Modal, type ModalProps } from 'react-native'
import { useNewGround, useStanding, WindowGround } from '@/core/platform/windows'

export type WindowProps = Omit<ModalProps, 'animationType' | 'transparent'>

/**
 * A window over the page, for sheets and the like. Callers show it once `useTurn` allows that. The content does the
 * animation: while iOS animates a window, no other one can open.
 */
export function Window({ visible = true, children, ...modal }: WindowProps) {
  useStanding(visible)
  return (
    <Modal {...modal} visible={visible} transparent animationType="none">
      <WindowGround value={useNewGround()}>{children}</WindowGround>
    </Modal>
  )
}
