import decode from 'jsqr'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { PageFooter } from '@/core/components'
import { radius } from '@/core/components/scales'
import type { CodeReaderProps } from './CodeReader'

const WIDTH = 800
const SCAN_INTERVAL = 250

function readCode(source: CanvasImageSource, proportion: number) {
  const height = Math.round(WIDTH * proportion)
  if (!height) return undefined
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height }).getContext('2d')!
  canvas.drawImage(source, 0, 0, WIDTH, height)
  return decode(canvas.getImageData(0, 0, WIDTH, height).data, WIDTH, height)?.data
}

async function readPicture(file: File) {
  const picture = Object.assign(new Image(), { src: URL.createObjectURL(file) })
  const text = await picture.decode().then(
    () => readCode(picture, picture.height / picture.width),
    () => undefined,
  )
  URL.revokeObjectURL(picture.src)
  return text ?? ''
}

/** Reads a QR code from the computer's camera or from a picture. */
export function CodeReader({ onRead }: CodeReaderProps) {
  const { t } = useTranslation()
  const video = useRef<HTMLVideoElement>(null)
  const files = useRef<HTMLInputElement>(null)

  const scan = useEffectEvent(() => {
    const view = video.current
    const text = view && readCode(view, view.videoHeight / view.videoWidth)
    if (text) onRead(text)
  })
  useEffect(() => {
    const camera = navigator.mediaDevices?.getUserMedia({ video: { facingMode: 'environment' } }).catch(() => null)
    camera?.then((stream) => video.current && Object.assign(video.current, { srcObject: stream }))
    const timer = setInterval(() => scan(), SCAN_INTERVAL)
    return () => {
      clearInterval(timer)
      camera?.then((stream) => stream?.getTracks().forEach((track) => track.stop()))
    }
  }, [])

  return (
    <>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={{ width: '100%', aspectRatio: 1, objectFit: 'cover', background: '#000', borderRadius: radius.lg }}
      />
      <input
        ref={files}
        hidden
        type="file"
        accept="image/*"
        onChange={({ target }) => target.files?.[0] && readPicture(target.files[0]).then(onRead)}
      />
      <PageFooter secondary={{ label: t('vevo.scanner.fromPicture'), onPress: () => files.current?.click() }} />
    </>
  )
}
