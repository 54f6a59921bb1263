"""
Renders the figures and scenes of the posters, most of them on a transparent ground:
blender -b --python render.py -- OUTPUT [NAME ...]
"""
import sys
from importlib import import_module
from pathlib import Path

here = Path(__file__).parent
sys.path.insert(0, str(here))

import bpy

import stage
from studio import plates

for module in sorted((here / 'plates').glob('*.py')):
    import_module(f'plates.{module.stem}')

output = Path(sys.argv[sys.argv.index('--') + 1])
output.mkdir(parents=True, exist_ok=True)
for name in sys.argv[sys.argv.index('--') + 2 :] or plates:
    stage.clear(600, 850, 56)
    bpy.context.scene.render.film_transparent = True
    plates[name]()
    stage.render(str(output / f'{name}.png'))
    print('plate', name, flush=True)
