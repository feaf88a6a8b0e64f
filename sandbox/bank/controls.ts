import type { Bank } from './Bank'
import { remember } from './memory'

/** A line of text, or a picture with its caption. `picture` is a URL, which may be a `data:` one. */
export type Exhibit = { text: string; picture?: string }

type Control = { label: string } & (
  | { kind: 'choice'; options: readonly string[] }
  | { kind: 'button'; press: (bank: Bank) => unknown }
  | { kind: 'show'; exhibits: (bank: Bank) => Exhibit[] }
)

const all = new Map<string, Control>()
const chosen = remember((_bank: Bank) => new Map<string, string>())

function add(control: Control) {
  if (all.has(control.label)) throw new Error(`The bank's page has "${control.label}" twice.`)
  all.set(control.label, control)
}

/** What a feature adds to the bank's page. */
export const controls = {
  /** An outcome that the sandbox can't determine, chosen on the page. The first option is the default. */
  choice<const Option extends string>(label: string, options: readonly [Option, ...Option[]]) {
    add({ kind: 'choice', label, options })
    return (bank: Bank) => (chosen(bank).get(label) ?? options[0]) as Option
  },
  /** An event outside the app. */
  button: (label: string, press: (bank: Bank) => unknown) => add({ kind: 'button', label, press }),
  /** Data that a developer needs: codes to scan, numbers to enter. */
  show: (label: string, exhibits: (bank: Bank) => Exhibit[]) => add({ kind: 'show', label, exhibits }),
}

export function choose(bank: Bank, label: string, option: string) {
  const control = all.get(label)
  if (control?.kind !== 'choice' || !control.options.includes(option))
    throw new Error(`The bank's page has no choice "${label}" with "${option}".`)
  chosen(bank).set(label, option)
}

export function press(bank: Bank, label: string) {
  const control = all.get(label)
  if (control?.kind !== 'button') throw new Error(`The bank's page has no button "${label}".`)
  control.press(bank)
}

export const describeControls = (bank: Bank) =>
  [...all.values()].map((control) => ({
    ...control,
    chosen: chosen(bank).get(control.label),
    exhibits: control.kind === 'show' ? control.exhibits(bank) : undefined,
  }))
