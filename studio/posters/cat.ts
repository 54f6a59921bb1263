/**
 * Builds a crowned cat as one SVG string, ready to be stacked as a layer of a poster. Two
 * constants hold alternative sets of eyes, and the function puts one of them into an otherwise
 * fixed drawing: open when called without an argument, closed for `false`. Paths are painted in
 * the order they are written, so the eyes have to come after the head. The open eyes are filled
 * from the gradient `iris`, which the function's own defs supply, so they depend on being placed
 * inside that drawing.
 */
const open = `<ellipse cx="228" cy="366" rx="46" ry="40" fill="url(#iris)"/><ellipse cx="372" cy="366" rx="46" ry="40" fill="url(#iris)"/>
<ellipse cx="230" cy="366" rx="11" ry="37" fill="#070608"/><ellipse cx="370" cy="366" rx="11" ry="37" fill="#070608"/>
<circle cx="214" cy="350" r="8" fill="#fff"/><circle cx="356" cy="350" r="8" fill="#fff"/>`
/**
 * Two sagging strokes centred on the same points as the open eyes: 184 to 272 has its middle at
 * 228, 328 to 416 at 372. Move one pair and the other must follow.
 */
const closed =
  '<path d="M184 362 Q228 392 272 362 M328 362 Q372 392 416 362" stroke="#8d8494" stroke-width="6" fill="none" stroke-linecap="round"/>'

/** The heir of three billion yen, 600 × 850. */
export const cat = (
  isAwake = true,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="850" viewBox="0 0 600 850" class="layer"><defs>
<radialGradient id="fur" cx=".38" cy=".28"><stop stop-color="#39343f"/><stop offset=".5" stop-color="#17141c"/><stop offset="1" stop-color="#08070b"/></radialGradient>
<radialGradient id="iris"><stop stop-color="#f8ffb0"/><stop offset=".55" stop-color="#d7d425"/><stop offset="1" stop-color="#5c7a12"/></radialGradient></defs>
<path d="M132 850 C120 640 170 560 214 520 L386 520 C430 560 480 640 468 850Z" fill="url(#fur)"/>
<path d="M468 830 C560 800 572 690 520 640 C500 620 478 650 498 668 C530 700 512 762 458 780Z" fill="#0d0b10"/>
<path d="M158 300 L150 136 Q152 118 170 130 L268 212 Q300 204 332 212 L430 130 Q448 118 450 136 L442 300 C470 380 450 540 300 548 C150 540 130 380 158 300Z" fill="url(#fur)"/>
<path d="M172 252 L170 166 L232 218Z M428 252 L430 166 L368 218Z" fill="#7c4a58" opacity=".75"/>
${isAwake ? open : closed}
<path d="M286 430 h28 l-14 15Z" fill="#b66a78"/><path d="M300 445 q-2 20 -26 20 M300 445 q2 20 26 20" stroke="#5a4650" stroke-width="4" fill="none" stroke-linecap="round"/>
<g stroke="#cfc8d2" stroke-width="2" opacity=".8"><path d="M236 440 L96 420 M236 452 L98 462 M364 440 L504 420 M364 452 L502 462"/></g>
<path d="M206 526 Q300 574 394 526 L400 552 Q300 604 200 552Z" fill="#a70f2b"/><circle cx="300" cy="592" r="25" fill="#e9b949"/><path d="M278 592 h44 M300 596 v18" stroke="#7c5410" stroke-width="4"/><circle cx="292" cy="582" r="6" fill="#fff3c4"/>
<path d="M212 152 L226 78 L262 122 L300 62 L338 122 L374 78 L388 152 Q300 178 212 152Z" fill="#eabf4b" stroke="#8c6216" stroke-width="4"/><g fill="#c51c3a"><circle cx="300" cy="134" r="11"/><circle cx="252" cy="134" r="8"/><circle cx="348" cy="134" r="8"/></g></svg>`
