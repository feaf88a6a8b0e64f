import type { ViewInstance } from 'react-native'
import type { Strokes } from './signaturePng'

const SHARPNESS = 2

export async function signaturePng(paper: ViewInstance, { path, ink, pen }: Strokes): Promise<string> {
  const { clientWidth: width, clientHeight: height } = paper as unknown as HTMLElement
  const canvas = Object.assign(document.createElement('canvas'), {
    width: width * SHARPNESS,
    height: height * SHARPNESS,
  })
  const context = canvas.getContext('2d')!
  Object.assign(context, { fillStyle: '#fff', strokeStyle: ink, lineWidth: pen, lineCap: 'round', lineJoin: 'round' })
  context.scale(SHARPNESS, SHARPNESS)
  context.fillRect(0, 0, width, height)
  context.stroke(new Path2D(path))
  return canvas.toDataURL('image/png').split(',')[1]!
}
