import { CameraView } from 'expo-camera'
import { radius } from '@/core/components/scales'

export type CodeReaderProps = { onRead: (text: string) => void }

export const CodeReader = ({ onRead }: CodeReaderProps) => (
  <CameraView
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    style={{ aspectRatio: 1, borderRadius: radius.lg, overflow: 'hidden' }}
  />
)
