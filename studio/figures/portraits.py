"""
Renders everybody of the cast alike, for the credits:
blender -b --python portraits.py -- OUTPUT [NAME ...]
"""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent))


import cast
import stage
from body import MAN
from wardrobe import actor, suit, sweater

MAKERS = list(cast.actors)[24:]
GROUNDS = [
    (0.3, 0.36, 0.42),
    (0.44, 0.34, 0.29),
    (0.28, 0.38, 0.33),
    (0.4, 0.33, 0.42),
    (0.45, 0.41, 0.31),
]
KNITS = [
    (0.1, 0.14, 0.2),
    (0.5, 0.46, 0.4),
    (0.3, 0.08, 0.08),
    (0.05, 0.05, 0.055),
    (0.1, 0.2, 0.16),
]


def main():
    output = Path(sys.argv[sys.argv.index('--') + 1])
    names = sys.argv[sys.argv.index('--') + 2 :] or list(cast.actors)
    for name in names:
        index = list(cast.actors).index(name)
        stage.clear(320, 320, 32, GROUNDS[index % 5])
        formal = name not in MAKERS and cast.actors[name]['build'] is MAN and index % 2
        wear = suit(tie=None) if formal else sweater(KNITS[index % 5])
        actor(
            name,
            wear,
            turn=(index * 7) % 30 - 15,
            form=dict(smile=0.45, frown=0),
        )
        stage.camera((0, -105, 1), (0, 0, -2), 92)
        stage.light((-45, -60, 40), 65000, 28, (1, 0.95, 0.9))
        stage.light((55, 45, 30), 70000, 22, (0.8, 0.88, 1))
        stage.light((35, -90, 0), 14000, 60, gleam=False)
        stage.render(str(output / f'person-{name}.png'))
        print('plate', name, flush=True)


main()
