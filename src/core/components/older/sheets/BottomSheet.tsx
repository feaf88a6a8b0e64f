import Sheet, { BottomSheetView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { View, type ViewProps } from 'react-native'
import { Flex } from '@/core/components/containers/Flex'
import { radius, shadow } from '@/core/components/scales'
import { HBar } from '@/core/components/sheets/HBar'

type Props = {
  renderContent?: ReactNode
  /** Heights as shares of the screen, in any order. */
  snapPoints?: `${number}%`[]
  /** Which of them the sheet opens at. */
  initialSnap?: number
  /** Told the place in `snapPoints` that the sheet has moved to. */
  onDismiss?: (snap: number) => void
}

const Ground = ({ style }: ViewProps) => <View style={style} />

/** A sheet over the page that rests at one of a few heights. */
export function BottomSheet({ renderContent, snapPoints = ['78%', '40%'], initialSnap = 1, onDismiss }: Props) {
  // The sheet wants them from the lowest to the highest.
  const rising = [...snapPoints].sort((a, b) => Number.parseFloat(a) - Number.parseFloat(b))
  const opening = rising.indexOf(snapPoints[initialSnap] ?? rising[0] ?? '40%')
  return (
    <Flex>
      <Sheet
        index={opening}
        snapPoints={rising}
        enableDynamicSizing={false}
        // The sheet would be one thing for screen readers, and nothing in it could be reached.
        accessible={null}
        accessibilityRole={null}
        accessibilityLabel={null}
        handleComponent={HBar}
        backgroundComponent={Ground}
        backgroundStyle={{ borderRadius: radius.lg, boxShadow: shadow.high, backgroundColor: '#fff' }}
        onChange={(at) => onDismiss?.(snapPoints.indexOf(rising[at] ?? '40%'))}
      >
        <BottomSheetView>{renderContent}</BottomSheetView>
      </Sheet>
    </Flex>
  )
}
