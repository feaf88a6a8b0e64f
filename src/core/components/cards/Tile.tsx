import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Balance } from '@/core/components/amounts/Balance'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Mapper } from '@/themes/individual/shared/palettes'
import { Base, type CardBaseProps } from './Base'
import { fitLine } from './fitLine'

export type TileProps = CardBaseProps & {
  /** the product type that sets the tile's colour */
  type?: string
  subHeading?: string
  subHeading1?: string
  heading?: string
  subText?: string
  heading1?: string
  subText1?: string
  pillText?: string
  /** the left heading is an amount */
  formattedLeftTitle?: boolean
  formattedRightTitle?: boolean
}

type FigureProps = { value?: string; text?: string; isAmount: boolean; variant: string; color: string; end?: boolean }

/** A large figure with its meaning below it. */
const Figure = ({ value, text, isAmount, variant, color, end }: FigureProps) => (
  <View style={[styles.figure, end && styles.end]}>
    {isAmount && value ? (
      <Balance amount={value} varientAmount={variant} color={color} />
    ) : (
      <Text {...fitLine} variant={variant} color={color}>
        {value}
      </Text>
    )}
    {!!text && (
      <Text variant="caption2" color={color} align={end ? 'right' : undefined}>
        {text}
      </Text>
    )}
  </View>
)

/** The white label on a coloured tile. */
const Pill = ({ pillText = '-', bgColor = '#fff' }: { pillText?: ReactNode; bgColor?: string }) => (
  <View style={styles.pill}>
    <Text bold align="center" variant="buttonLink4" color={readableOn('#ffffff', bgColor)}>
      {pillText}
    </Text>
  </View>
)

/** A coloured tile that summarises one family of products. */
export function Tile({
  type = '',
  subHeading,
  subHeading1,
  heading,
  subText,
  heading1,
  subText1,
  pillText = '',
  formattedLeftTitle = false,
  formattedRightTitle = false,
  ...card
}: TileProps) {
  const theme = useTheme()
  const products: Record<string, { themeColor: string } | undefined> = Mapper
  const background = products[type]?.themeColor ?? theme.get('primary')
  const color = readableOn(background, theme.get('onPrimary'))
  return (
    <Base bgColor={background} {...card}>
      <View style={styles.top}>
        <Text variant="subtitle3" color={color} style={styles.name}>
          {subHeading}
        </Text>
        {!!pillText && <Pill pillText={pillText} bgColor={background} />}
      </View>
      {!!subHeading1 && (
        <Text variant="caption1" color={color} style={styles.second}>
          {subHeading1}
        </Text>
      )}
      {!!heading && (
        <View style={styles.figures}>
          <Figure value={heading} text={subText} isAmount={formattedLeftTitle} variant="subtitle1Bold" color={color} />
          <Figure
            end
            value={heading1}
            text={subText1}
            isAmount={formattedRightTitle}
            variant="subtitle3"
            color={color}
          />
        </View>
      )}
    </Base>
  )
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  name: { flexShrink: 1 },
  second: { marginTop: spacing.xs },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm, marginTop: spacing.md },
  figure: { flexGrow: 1, flexShrink: 1 },
  end: { alignItems: 'flex-end' },
  pill: {
    minHeight: 20,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: radius.xs,
    backgroundColor: '#fff',
  },
})
