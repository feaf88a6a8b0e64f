import { AppHeader, type AppHeaderProps, HeaderTitle } from './AppHeader'

/** The header with a title in the middle. */
export const AppTitledHeader = ({ title, ...rest }: AppHeaderProps & { title?: string }) => (
  <AppHeader middle={title ? <HeaderTitle>{title}</HeaderTitle> : null} {...rest} />
)
