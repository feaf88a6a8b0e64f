import { AppHeader, type AppHeaderProps, HeaderTitle } from './AppHeader'

export const AppTitledHeader = ({ title, ...rest }: AppHeaderProps & { title?: string }) => (
  <AppHeader middle={title ? <HeaderTitle>{title}</HeaderTitle> : null} {...rest} />
)
