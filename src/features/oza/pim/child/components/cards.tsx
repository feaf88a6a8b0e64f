import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card, Text } from '@/core/components'
import type { CardBaseProps } from '@/core/components/cards/Base'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'
import { Film } from '@/features/campaigns/shared/pictures'

/** The rounded card of the child's pages, with an outline or a light tint of a brand colour. */
export function Tile({ tint, style, ...card }: CardBaseProps & { tint?: 'primary' | 'action' }) {
  const theme = useTheme()
  const bgColor = tint && theme.get(tint === 'primary' ? 'primary.100' : 'action.50')
  return <Card.Base flat border={!tint} bgColor={bgColor} style={[styles.tile, style]} {...card} />
}

/** A picture with content beside it. */
export const Beside = ({ picture, children }: { picture: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.words}>{children}</View>
  </View>
)

/** The label for the action of the surrounding card. */
export const Cue = ({ children, testID }: { children: string; testID?: string }) => (
  <Text testID={testID} variant="buttonLink2" color={inkOf(useTheme(), 'action')}>
    {children}
  </Text>
)

type Props = Parameters<typeof Tile>[0] & { message: string; image?: ReactNode; animationUrl?: string }

const pictureOf = (image: ReactNode, url: string | undefined, size: number) => (
  <View {...testProps('image')}>{image ?? (!!url && <Film url={url} loop={false} width={size} height={size} />)}</View>
)

export function RectangularCard({
  title,
  message,
  extraInfo,
  image,
  animationUrl,
  ...tile
}: Props & { title: string; extraInfo?: string }) {
  return (
    <Tile {...testProps('rectangularCard')} {...tile}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text {...testProps('title')} variant="subtitle2Bold">
            {title}
          </Text>
          <Text {...testProps('message')} grey={!tile.tint}>
            {message}
          </Text>
          {!!extraInfo && <Cue testID="extraInfo">{extraInfo}</Cue>}
        </View>
        {pictureOf(image, animationUrl, 88)}
      </View>
    </Tile>
  )
}

export const SquareCard = ({ message, image, animationUrl, ...tile }: Props) => (
  <Tile {...testProps('squareCard')} style={styles.square} {...tile}>
    {pictureOf(image, animationUrl, 72)}
    <Text {...testProps('message')} variant="caption1" align="center">
      {message}
    </Text>
  </Tile>
)

const styles = StyleSheet.create({
  tile: { borderRadius: radius.xl, gap: spacing.sm },
  square: { flexGrow: 1, alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xs },
})
