import type { Bank } from './Bank'
import { remember } from './memory'

/** A line of text, or a picture with its caption; `picture` is an address, also a `data:` one. */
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

/** What a feature puts on the bank's page. */
export const controls = {
  /** An outcome that the sandbox can't work out by itself; the first holds until another is chosen. */
  choice<const Option extends string>(label: string, options: readonly [Option, ...Option[]]) {
    add({ kind: 'choice', label, options })
    return (bank: Bank) => (chosen(bank).get(label) ?? options[0]) as Option
  },
  /** Something that happens outside the app. */
  button: (label: string, press: (bank: Bank) => unknown) => add({ kind: 'button', label, press }),
  /** What a developer needs at hand: codes to scan, numbers to type. */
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
