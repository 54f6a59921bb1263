"""
Renders the figures and scenes of the posters, most of them on a transparent ground:
blender -b --python render.py -- OUTPUT [NAME ...]
"cook.blink" and "cook.talk" are "cook" at other moments; they need it rendered before them.
"""
import sys
from importlib import import_module
from pathlib import Path

here = Path(__file__).parent
sys.path.insert(0, str(here))

import bpy

import cast
import stage
from studio import plates

for module in sorted((here / 'plates').glob('*.py')):
    import_module(f'plates.{module.stem}')

moments = {'': {}, 'blink': dict(openness=0.12), 'talk': dict(part=0.55)}
# Whose faces move in the clips.
acting = (
    'accountant angel cook divorcee doll dragon_lord fox_bride hooded_bride late_eater pawnbroker '
    'peephole_girl runner stranger taster watchmaker'
).split()
everything = [*plates, *(f'{name}.{moment}' for name in acting for moment in ('blink', 'talk'))]
output = Path(sys.argv[sys.argv.index('--') + 1])
output.mkdir(parents=True, exist_ok=True)
for name in sys.argv[sys.argv.index('--') + 2 :] or everything:
    stage.clear(600, 850, 56)
    bpy.context.scene.render.film_transparent = True
    figure, _, moment = name.partition('.')
    cast.moment = moments[moment]
    plates[figure]()
    still = str(output / f'{figure}.png') if moment else None
    stage.render(str(output / f'{name}.png'), still)
    print('plate', name, flush=True)
