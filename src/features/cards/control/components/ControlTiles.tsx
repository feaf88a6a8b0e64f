import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, ListRow, Sheet, Text, Touchable } from '@/core/components'
import {
  BlockedIcon,
  CheckIcon,
  LockIcon,
  MoreIcon,
  RefreshIcon,
  UnlockIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import type { CardControlOption, Tile } from '../rules'

type Props = {
  tiles: Tile[]
  isLocked: boolean
  isLocking: boolean
  actions: Partial<Record<CardControlOption, () => unknown>>
}

const PLACES = 4

/** The card's actions in a row. If there are too many, the last tile opens the others. */
export function ControlTiles({ tiles, isLocked, isLocking, actions }: Props) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const [isOpen, setIsOpen] = useState(false)
  const lockLabel = isLocking
    ? isLocked
      ? 'unlockingLabel'
      : 'lockingLabel'
    : isLocked
      ? 'unlockCardLabel'
      : 'lockCardLabel'
  const looks = {
    LOCK_CARD: { title: text(lockLabel), icon: isLocked ? <UnlockIcon /> : <LockIcon /> },
    RESET_PIN: { title: text('resetPinButton'), icon: <RefreshIcon /> },
    BLOCK_REPLACE: { title: text('blockNReplaceButton'), icon: <BlockedIcon /> },
    ACTIVATE: { title: text('activateCardLabel'), icon: <CheckIcon /> },
    ADD_TO_WALLET: { title: text('addToWalletLabel'), icon: <WalletIcon /> },
    MORE_OPTIONS: { title: text('moreOptions'), icon: <MoreIcon /> },
  }
  const others = tiles.length > PLACES ? tiles.slice(PLACES - 1) : []
  const shown: Tile[] = others.length ? [...tiles.slice(0, PLACES - 1), { key: 'MORE_OPTIONS', disable: false }] : tiles
  const press = (key: CardControlOption) => {
    setIsOpen(key === 'MORE_OPTIONS')
    actions[key]?.()
  }
  return (
    <View style={styles.row}>
      {shown.map(({ key, disable }) => (
        <Touchable
          key={key}
          role="button"
          disabled={disable || isLocking}
          onPress={() => press(key)}
          style={[styles.tile, disable && styles.grey]}
        >
          <Icon chip>{looks[key].icon}</Icon>
          <Text variant="caption2" align="center" maxFontSizeMultiplier={1.4}>
            {looks[key].title}
          </Text>
        </Touchable>
      ))}
      <Sheet visible={isOpen} onDismiss={() => setIsOpen(false)} title={text('moreOptions')}>
        <View>
          {others.map(({ key, disable }) => (
            <ListRow key={key} {...looks[key]} disabled={disable} onPress={() => press(key)} />
          ))}
        </View>
      </Sheet>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  tile: { flex: 1, alignItems: 'center', gap: spacing.sm },
  grey: { opacity: 0.4 },
})
