import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { SearchField } from './SearchField'
import { type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import type { AppHeaderProps } from '@/core/components/headers/AppHeader'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { AppHeaderWithProgress } from '@/core/components/headers/AppHeaderWithProgress'
import { Base } from '@/core/components/layouts/Base'
import { Spacer } from '@/core/components/spacing/Spacer'
import { PageHeading } from '@/core/components/titles/PageHeading'
import { useFooterScrolls } from '@/core/components/typography/useLargeText'

/** The header of a list's page. With `progress` it shows the progress of the journey. */
export type ListHeaderProps = AppHeaderProps & { title?: string; progress?: number; utilityLabel?: string }

type Props = {
  header: ListHeaderProps
  formTitle?: string
  /** Without it the page has no search field. */
  search?: CustomTextInputProps
  children?: ReactNode
}

/** A page with a list, and a search field above it. */
export function SearchPage({ header, formTitle, search, children }: Props) {
  const { t } = useTranslation()
  const { title, utilityLabel: _utilityLabel, ...headerProps } = header
  // On a short phone with large text, the list would have no space below it.
  const hasHeading = !useFooterScrolls() || !title
  const Header = headerProps.progress === undefined ? AppHeader : AppHeaderWithProgress
  return (
    <Base header={<Header headerText={title} {...headerProps} />} bottom={0}>
      {search && (
        <View>
          <Spacer size="md" />
          {hasHeading && (
            <>
              <PageHeading heading={formTitle} />
              <Spacer size="md" />
            </>
          )}
          <SearchField label={t('common.search')} {...search} />
          <Spacer size="sm" />
        </View>
      )}
      {children}
    </Base>
  )
}
