import { type ComponentProps, type ReactNode, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button, Icon, ICON_SIZE, Sheet, Text } from '@/core/components'
import { CheckIcon, InfoIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { PickField, type PickFieldProps } from '@/core/lists/PickList'
import type { RequestState } from '@/core/state/requestState'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { INSURER_LOGO } from '../constants'
import type { Code } from '../state'
import '../texts'
import { termOf } from '../terms'

export type Drawing = ComponentProps<typeof Icon>['children']

/** Children side by side, the first and the last at the edges. */
export const Spread = ({ children }: { children: ReactNode }) => <View style={styles.spread}>{children}</View>

export type Point = { title: string; text?: string; icon?: Drawing }

/** A list of benefits, covers or documents. Those without a drawing get a tick. */
export const Points = ({ points }: { points: readonly Point[] }) => (
  <View style={styles.points}>
    {points.map(({ title, text, icon }) => (
      <View key={title} accessible style={[styles.point, icon && styles.centred]}>
        {icon ? (
          <Icon chip>{icon}</Icon>
        ) : (
          <Icon size={ICON_SIZE.S} themeVariant="semantic.success" style={styles.tick}>
            <CheckIcon />
          </Icon>
        )}
        <View style={styles.words}>
          <Text variant={text ? 'subtitle3' : 'paragraph4'}>{title}</Text>
          {!!text && (
            <Text variant="paragraph5" grey>
              {text}
            </Text>
          )}
        </View>
      </View>
    ))}
  </View>
)

type PictureProps = { path: string; height: number; width?: number; fills?: boolean }

/** A picture of the content server: whole, or cropped so that it `fills` its place. */
export const Picture = ({ path, height, width, fills }: PictureProps) => (
  <Image
    aria-hidden
    source={{ uri: pictureUrl(path) }}
    resizeMode={fills ? 'cover' : 'contain'}
    style={{ height, width: width ?? '100%', borderRadius: radius.md }}
  />
)

export const InsurerLogo = () => <Picture path={INSURER_LOGO} height={40} width={72} />

type InfoProps = { label: string; title?: string; text?: string; children?: ReactNode }

/** A link that opens an explanation in a sheet. */
export function InsuranceInfoSheet({ label, title = label, text, children }: InfoProps) {
  const w = useTexts('codes.insuranceOnboarding')
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <>
      <Button link about={title === label ? undefined : title} icon={<InfoIcon />} onPress={() => setIsOpen(true)}>
        {label}
      </Button>
      <Sheet
        visible={isOpen}
        onDismiss={close}
        title={title}
        text={text}
        action={{ label: w('gotIt'), onPress: close }}
      >
        {children}
      </Sheet>
    </>
  )
}

type CodeProps<Item> = Omit<PickFieldProps<Item>, 'items' | 'titleOf' | 'state'> & {
  list: RequestState<Item[]> & { retry: () => void }
}

/** A choice from one of the insurer's lists. */
export const CodeField = <Item extends Code>({ list, ...field }: CodeProps<Item>) => (
  <PickField {...field} state={list} items={list.response} titleOf={({ description }) => termOf(description)} />
)

const styles = StyleSheet.create({
  spread: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: spacing.sm,
  },
  points: { gap: spacing.md },
  point: { flexDirection: 'row', gap: spacing.md },
  centred: { alignItems: 'center' },
  tick: { marginTop: spacing.xxs },
  words: { flex: 1, gap: spacing.xxs },
  question: { gap: spacing.sm },
})
