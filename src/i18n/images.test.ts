/*
 * Checks on the disk that `imagePath` leads to an existing file for each key and language.
 */
import { existsSync } from 'node:fs'
import { expect, test } from 'vitest'
import { type ImageKey, imagePath, images } from './images'

test('every picture has its file in every language that it needs', () => {
  const files = (['en', 'ja', 'ko', 'zh'] as const).flatMap((locale) =>
    (Object.keys(images) as ImageKey[]).map((key) => imagePath(key, locale)),
  )
  // The Set lists a missing file once when languages share it.
  expect([...new Set(files)].filter((file) => !existsSync(`assets${file}`))).toEqual([])
})
