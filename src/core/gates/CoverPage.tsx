import type { ReactNode } from 'react'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Base } from '@/core/components/layouts/Base'
import type { ImageBgProps } from '@/core/components/layouts/imageBackground'

const ignore = () => {}

/** A full-screen page that hides all screens. Back is disabled, because it would act on the hidden screens. */
export function CoverPage({ children, imageBgProps }: { children: ReactNode; imageBgProps?: ImageBgProps }) {
  useBackKey(ignore, { holds: true })
  return (
    <Base appbody={false} imageBgProps={imageBgProps}>
      {children}
    </Base>
  )
}
