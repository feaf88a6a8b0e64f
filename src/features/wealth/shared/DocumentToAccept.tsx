import type { ReactNode } from 'react'
import { type Action, Loaded, Page, PageFooter, rules, useForm } from '@/core/components'
import type { PageProps } from '@/core/components/layouts/Page'
import type { LoadedProps } from '@/core/components/lists/Loaded'
import { Agreement, type AgreementSection } from '@/core/journey/Agreement'
import { ConsentLine } from '@/core/journey/ConsentLine'

type Props<Document> = Omit<PageProps, 'action' | 'children'> & {
  state: LoadedProps<Document>['state']
  sectionsOf: (document: Document) => AgreementSection[] | undefined
  /** Shown above the sections, e.g. a date or the parties. */
  head?: (document: Document) => ReactNode
  /** Shown between the sections and the checkbox. */
  children?: ReactNode
  confirmText: string
  action: Action & { onPress: () => void }
}

/** A document with a checkbox at the end for accepting it. Without content it can't be accepted. */
export function DocumentToAccept<Document>(props: Props<Document>) {
  const { state, sectionsOf, head, children, confirmText, action, ...page } = props
  const form = useForm({ agreed: false }, { agreed: rules.required() }, { keeps: false })
  return (
    <Page {...page}>
      <Loaded state={state} isEmpty={(document) => !sectionsOf(document)?.some(({ content }) => content)}>
        {(document) => (
          <>
            {head?.(document)}
            <Agreement sections={sectionsOf(document) ?? []} />
            {children}
            <ConsentLine {...form.choice('agreed')} text={confirmText} />
            <PageFooter action={{ ...action, onPress: form.submit(action.onPress) }} />
          </>
        )}
      </Loaded>
    </Page>
  )
}
