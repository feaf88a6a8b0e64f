import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { OverlayHost } from '@/core/components/banners/Overlay'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { InputLock } from '@/core/navigation/inputLock'
import { useWindowState } from '@/core/platform/windows'
import { Window, type WindowProps } from './Window'

type Props = Omit<WindowProps, 'onDismiss'> & { onDismiss?: () => void; children?: ReactNode }

/** Covers the whole screen; the back key closes it. */
export const FullScreen = ({ visible = true, onDismiss, onRequestClose = onDismiss, children, ...modal }: Props) => (
  <Window {...modal} visible={useWindowState(visible) === 'open'} onRequestClose={onRequestClose}>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <OverlayHost>
        <FadeInView>
          <InputLock>{children}</InputLock>
        </FadeInView>
      </OverlayHost>
    </GestureHandlerRootView>
  </Window>
)
