import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ChevronDownIcon, ChevronUpIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { animateNextLayout } from '@/core/components/motion/animateNextLayout'
import { spacing } from '@/core/components/spacing/Spacer'
import { useKeyedState } from '@/core/state/useKeyedState'
import { CTAItem } from './CTAItem'

type Props = {
  left?: ReactNode
  middle?: ReactNode
  /** called when the row opens */
  onSelect?: () => void
  expanded?: boolean
  children?: ReactNode
}

/** A row that expands to show its children. */
export function Accordion({ left, middle, onSelect, expanded = false, children }: Props) {
  const [open, setOpen] = useKeyedState(expanded)
  const toggle = () => {
    animateNextLayout()
    setOpen(!open)
    if (!open) onSelect?.()
  }
  return (
    <View>
      <CTAItem
        left={left}
        middle={middle}
        aria-expanded={open}
        right={
          <Icon size={ICON_SIZE.S} colour="#747474">
            {open ? <ChevronUpIcon /> : <ChevronDownIcon />}
          </Icon>
        }
        onSelect={toggle}
      />
      {open && <View style={{ marginTop: spacing.md }}>{children}</View>}
    </View>
  )
}
