import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'

/** An info icon that opens a sheet. */
export function Explained({ title, content, testID }: { title: string; content: ReactNode; testID?: string }) {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Icon
        touchable
        testID={testID}
        aria-label={t('codes.wealthOnboarding.cpra.about', { what: title })}
        onPress={() => setIsOpen(true)}
      >
        <InfoIcon />
      </Icon>
      <GotItInfoSheet showModel={isOpen} title={title} content={content} onDismiss={() => setIsOpen(false)} />
    </>
  )
}
