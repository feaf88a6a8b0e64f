import { Modal, type ModalProps } from 'react-native'
import { useCountWindow, useNewLayer, WindowLayer } from '@/core/platform/windows'

export type WindowProps = Omit<ModalProps, 'animationType' | 'transparent'>

/**
 * A window over the page, for sheets and the like. Callers show it while `useWindowState` returns `open`. The content does
 * the animation: while iOS animates a window, no other one can open.
 */
export function Window({ visible = true, children, ...modal }: WindowProps) {
  useCountWindow(visible)
  return (
    <Modal {...modal} visible={visible} transparent animationType="none">
      <WindowLayer value={useNewLayer()}>{children}</WindowLayer>
    </Modal>
  )
}
