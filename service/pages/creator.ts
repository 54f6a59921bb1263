/*
 * Answers /creator/:id with the page of one person, put together from the credits of the
 * catalogue's works. The works are searched for the id; no match ends in the missing page,
 * otherwise the first match supplies name and portrait and each match becomes a button. Buttons
 * and script hand texts to the app through tellApp instead of following links.
 */
import { Hono } from 'hono'

import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { languageOf } from '../api'
import { inLanguage, lettered, mainSeason } from '../catalogue/catalogue'
import type { LocalText, Person } from '../catalogue/types'
import { works } from '../catalogue/works'
import { missingPage } from './missing'
import { page } from './page'
import { tellApp } from './tellApp'

const texts = {
  works: { ja: '出演・参加作品', en: 'Works', ko: '참여 작품', 'zh-Hant': '參與作品' },
  share: { ja: 'シェアする', en: 'Share', ko: '공유하기', 'zh-Hant': '分享' },
} satisfies Record<string, LocalText>

/** Somebody who plays in the works or makes them. The app opens the works, and shares the page. */
export const creatorPage = new Hono().get('/creator/:id', (c) => {
  const id = c.req.param('id')
  // One entry for each credit, not for each work: somebody listed twice in one work and once in
  // another gives three items.
  const parts = works.flatMap((work) =>
    work.people.filter((person) => person.id === id).map((person) => ({ work, person })),
  )
  // The first credit in catalogue order decides the name and portrait at the top. An unknown id
  // leaves the list empty, so this is undefined.
  const creator = parts[0]?.person
  if (!creator) return missingPage(c)
  const language = languageOf(c.req.header('accept-language'))
  const say = (text: LocalText) => escapeHtml(inLanguage(text, language))
  // Breaks between what somebody is and their name, not within the name.
  const partOf = ({ role }: Person) =>
    inLanguage(role, language)
      .split(/(?<=・)/)
      .map((piece) => `<span>${escapeHtml(piece)}</span>`)
      .join('')
  // Kept unescaped, because its uses differ: page() escapes the title itself, the h1 escapes it on
  // the spot, and the script message needs the plain name inside JSON.
  const name = inLanguage(creator.name, language)
  // Enough for the img as it stands; the message to the app resolves it against the request's
  // address, since the app gets a full address.
  const portrait = `/media/${creator.portrait}`
  // A role such as "A・B" becomes two spans, "A・" and "B". The style makes them inline-block, so a
  // narrow column wraps between them first.
  const items = parts.map(
    ({ work, person }) => `<li><button onclick="tellApp('/works/${work.id}')">
<img src="/media/${lettered(mainSeason(work).poster, language)}" alt="" loading="lazy">
<strong>${say(work.name)}</strong>${partOf(person)}</button></li>`,
  )
  // As a script's own text: a name could end the script.
  const message = JSON.stringify(
    JSON.stringify({ id, iconImageUrl: new URL(portrait, c.req.url).href, name }),
  ).replaceAll('<', '\\u003c')
  // The share button's text names nobody; id, picture and name travel in the message sent on
  // pageshow, which fires on loading and again when Back restores the page.
  return c.html(
    page(
      language,
      name,
      `${style}<header><img src="${portrait}" alt="">
<h1>${escapeHtml(name)}</h1>
<button class="share" onclick="tellApp('shareCreator')">${say(texts.share)}</button></header>
<h2>${say(texts.works)}</h2>
<ul>${items.join('\n')}</ul>
${tellApp}<script>addEventListener('pageshow', () => tellApp(${message}))</script>`,
    ),
  )
})

/**
 * The handler reads this only when a request comes, after the module has loaded, so it may stand
 * below the route. The header's negative margins cancel the body padding set in page().
 */
const style = `<style>
header {
  display: grid; justify-items: center; margin: -24px -16px 0; padding: 88px 16px 24px;
  background:
    linear-gradient(transparent 40%, #1b1d2a), linear-gradient(160deg, #ff757566, #ffa80033 50%, transparent);
}
header img { width: 112px; height: 112px; margin-bottom: 16px; border-radius: 50%; object-fit: cover; }
.share {
  margin-top: 12px; padding: 10px 28px; border: 0; border-radius: 999px; background: #fff; color: #1b1d2a;
  font: inherit; font-size: 0.875rem; font-weight: 700; cursor: pointer;
}
ul { display: grid; grid-template-columns: repeat(3, 1fr); gap: 16px 8px; padding: 0; list-style: none; }
li { margin: 0; }
li button {
  width: 100%; padding: 0; border: 0; background: none; color: #9a9dae; font: inherit; font-size: 0.6875rem;
  line-height: 1.5; text-align: left; cursor: pointer;
}
li img { display: block; width: 100%; aspect-ratio: 12 / 17; border-radius: 8px; object-fit: cover; }
li span { display: inline-block; }
li strong {
  display: block; margin: 6px 0 2px; font-size: 0.75rem; text-wrap: balance; word-break: var(--phrases);
}
</style>`
