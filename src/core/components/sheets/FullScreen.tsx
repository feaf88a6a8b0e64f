import type { ReactNode } from 'react'
import { Modal, type ModalProps } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { OverlayHost } from '@/core/components/banners/Overlay'
import { Holding } from '@/core/navigation/holding'

type Props = Omit<ModalProps, 'onDismiss'> & { onDismiss?: () => void; children?: ReactNode }

/** Covers the whole screen; the back key closes it. */
export const FullScreen = ({
  onDismiss,
  onRequestClose = onDismiss,
  animationType = 'slide',
  transparent = true,
  children,
  ...modal
}: Props) => (
  <Modal {...modal} animationType={animationType} transparent={transparent} onRequestClose={onRequestClose}>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <OverlayHost>
        <Holding>{children}</Holding>
      </OverlayHost>
    </GestureHandlerRootView>
  </Modal>
)
