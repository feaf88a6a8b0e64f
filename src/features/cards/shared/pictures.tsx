import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Path, Rect } from 'react-native-svg'
import { Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { Scene } from '@/core/components/messages/illustrations'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { CardDisplay } from '@/features/products/cards/components/CardDisplay'

/** A card with a symbol in its corner, in the colours of the customer's segment. */
export const CardIllustration = ({ sign, width = 180 }: { sign: ReactElement<DrawingProps>; width?: number }) => (
  <Scene width={width} sign={sign}>
    {({ soft, strong }) => (
      <>
        <Rect x={62} y={58} width={136} height={88} rx={12} fill={soft} />
        <Rect x={42} y={84} width={140} height={92} rx={12} fill="#fff" />
        <Rect x={58} y={108} width={26} height={20} rx={4} fill={strong} />
        <Path d="M58 154h44M114 154h18" />
      </>
    )}
  </Scene>
)

/** The front of a card product. */
export function CardFront({ code = '', width = 96 }: { code?: string; width?: number }) {
  return <CardDisplay key={code} front shortCode={code} width={width} />
}

type NoteProps = { sign: ReactElement<DrawingProps>; text: string }

/** A short note next to the card's picture. */
export function SegmentNoteRow({ sign, text }: NoteProps) {
  return (
    <View accessible style={[styles.note, { backgroundColor: useTheme().get('primary.50') }]}>
      <CardIllustration width={88} sign={sign} />
      <Text wrap>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    paddingStart: spacing.sm,
    borderRadius: radius.lg,
  },
})
