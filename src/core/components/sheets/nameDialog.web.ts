/** Labels the dialog around the element by its heading, unless it has a label already. */
export function nameDialog(part: unknown) {
  const dialog = (part as Element | null)?.closest('[aria-modal]')
  const heading = dialog?.querySelector('[role=heading]')
  if (!dialog || !heading || dialog.getAttribute('aria-label')) return
  heading.id ||= `heading-${Math.random()}`
  dialog.setAttribute('aria-labelledby', heading.id)
}
