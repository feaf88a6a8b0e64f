import type { ViewInstance } from 'react-native'

export type Strokes = { path: string; ink: string; pen: number }

export async function signaturePng(paper: ViewInstance, _strokes: Strokes): Promise<string> {
  const { captureRef } = await import('react-native-view-shot')
  return (await captureRef(paper, { format: 'png', result: 'base64' })).replace(/\s/g, '')
}
