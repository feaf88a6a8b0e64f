import { Modal, type ModalProps } from 'react-native'
import { useNewGround, useStanding, WindowGround } from '@/core/platform/windows'

export type WindowProps = Omit<ModalProps, 'animationType' | 'transparent'>

/**
 * A window of the app's own over its page, for sheets and the like, once it is its turn. What is in it does the moving:
 * while an iPhone moves a window itself, no other one comes.
 */
export function Window({ visible = true, children, ...modal }: WindowProps) {
  useStanding(visible)
  return (
    <Modal {...modal} visible={visible} transparent animationType="none">
      <WindowGround value={useNewGround()}>{children}</WindowGround>
    </Modal>
  )
}
