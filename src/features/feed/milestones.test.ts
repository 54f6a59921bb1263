/*
 * Feeds series of per cents to createMilestones and compares all that it gives with the expected
 * steps of five.
 */
import { expect, test } from 'vitest'

import { createMilestones } from './milestones'

const everyFive = (from: number, to: number) =>
  Array.from({ length: (to - from) / 5 + 1 }, (_, index) => from + index * 5)

// In the second row, 5 after 99 is a new beginning and gives 100.
test.each([
  { seen: 'a little', percents: [0, 4, 5, 12], milestones: [0, 5, 10] },
  { seen: 'to the end and again', percents: [40, 99, 5, 50, 99], milestones: everyFive(0, 100) },
  { seen: 'partly, after a step back', percents: [60, 10, 40], milestones: everyFive(0, 60) },
])('a clip that was seen $seen', ({ percents, milestones }) => {
  const pass = createMilestones()
  expect(percents.flatMap((percent) => pass(percent))).toEqual(milestones)
})
