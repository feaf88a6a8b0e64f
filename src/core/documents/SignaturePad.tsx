import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type LayoutChangeEvent, StyleSheet, View, type ViewInstance } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Svg, { Path } from 'react-native-svg'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useMarkDirty } from '@/core/navigation/leaving'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { signaturePng } from './signaturePng'
import './texts'

export type SignaturePadRef = {
  clear: () => void
  /** The whole pad on white, as Base64 without "data:". Undefined while it is empty. */
  toPng: () => Promise<string | undefined>
}

type Props = { ref?: Ref<SignaturePadRef>; height?: number; hint?: string; onChange?: (isSigned: boolean) => void }

const PEN = 4

/** A pad for a signature with a finger. */
export function SignaturePad({ ref, height = 280, hint, onChange }: Props) {
  const { t } = useTranslation()
  const markDirty = useMarkDirty()
  const styles = useStyles()
  const ink = useTheme().get('neutral.CopyGray')
  const paper = useRef<ViewInstance>(null)
  const [path, setPath] = useState('')

  useImperativeHandle(ref, () => ({
    clear() {
      setPath('')
      onChange?.(false)
    },
    toPng: async () => (path && paper.current ? signaturePng(paper.current, { path, ink, pen: PEN }) : undefined),
  }))

  const add = (step: string) => setPath((before) => before + step)
  /** Shrinks a signature that no longer fits, as when a foldable phone is closed. Otherwise a part would be cut off. */
  const fit = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const points = path.split(/[MLl]/).map((point) => point.split(' ').map(Number))
    const room = ([x = 0, y = 0]: number[]) => Math.min(layout.width / Math.max(1, x), layout.height / Math.max(1, y))
    const scale = Math.min(...points.map(room))
    // In a browser, the pad of a covered page has no size.
    if (scale > 0 && scale < 1) setPath(path.replace(/[\d.]+/g, (number) => (Number(number) * scale).toFixed(2)))
  }
  const pen = Gesture.Pan()
    .withTestId('signature')
    .runOnJS(true)
    .minDistance(0)
    .maxPointers(1)
    // The short line turns a tap into a dot.
    .onBegin(({ x, y }) => add(`M${x.toFixed(1)} ${y.toFixed(1)}l0.1 0`))
    .onUpdate(({ x, y }) => add(`L${x.toFixed(1)} ${y.toFixed(1)}`))
    .onFinalize(() => {
      markDirty()
      onChange?.(true)
    })

  return (
    <View style={[styles.frame, { height }]}>
      <GestureDetector gesture={pen}>
        <View
          ref={paper}
          collapsable={false}
          role="img"
          aria-label={t('documents.signaturePad')}
          style={styles.paper}
          onLayout={fit}
        >
          <Svg width="100%" height="100%" pointerEvents="none">
            <Path d={path} fill="none" stroke={ink} strokeWidth={PEN} strokeLinecap="round" strokeLinejoin="round" />
          </Svg>
        </View>
      </GestureDetector>
      {!path && (
        <View style={styles.hint}>
          <Text grey align="center">
            {hint ?? t('documents.signHere')}
          </Text>
        </View>
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    frame: {
      justifyContent: 'center',
      overflow: 'hidden',
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: theme.get('neutral.GrayishGray'),
      borderRadius: radius.sm,
    },
    paper: { position: 'absolute', inset: 0, backgroundColor: '#ffffff' },
    hint: { padding: spacing.md, pointerEvents: 'none' },
  }),
)
