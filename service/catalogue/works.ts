/*
 * Joins the drafts of all imported genres into one list and turns each into a `Work`.
 */
import { workOf } from './draft'
import { family } from './drafts/family'
import { fantasy } from './drafts/fantasy'
import { horror } from './drafts/horror'
import { period } from './drafts/period'
import { revenge } from './drafts/revenge'
import { romance } from './drafts/romance'
import { scifi } from './drafts/scifi'
import { suspense } from './drafts/suspense'
import { workplace } from './drafts/workplace'
import { youth } from './drafts/youth'
import type { Work } from './types'

/**
 * The spreads set the order of the result. `map` also passes `workOf` the position in the joined
 * list.
 */
export const works: Work[] = [
  ...romance,
  ...revenge,
  ...suspense,
  ...fantasy,
  ...workplace,
  ...period,
  ...family,
  ...youth,
  ...horror,
  ...scifi,
].map(workOf)
