"""What the actors look like. Keys as in service/catalogue/people.ts."""
import numpy as np

import figure
import materials
from body import MAN, WOMAN

BLACK, BROWN, CHESTNUT, ASH = (1.0, 0.2), (0.8, 0.55), (0.62, 0.7), (0.9, 0.1)

FALLING = dict(
    falls=True,
    part=0.5,
    fringe=None,
    fringe_width=0.6,
    sweep=0.1,
    lean=0.0,
    back=0.7,
    lift=0.5,
    hem=-27.0,
    ragged=0.8,
    weight=1.1,
    volume=1.3,
    window=6.6,
    locks=260,
    clump=0.5,
    wave=0.35,
    stray=0.1,
    knot=None,
)
LONG = FALLING
CURTAIN = FALLING | dict(
    fringe=4.9, sweep=0.22, fringe_width=0.78, wave=0.4, volume=1.5, clump=0.62, ragged=0.9
)
STRAIGHT_FRINGE = FALLING | dict(fringe=5.0, fringe_width=0.75, wave=0.12, clump=0.35)
BOB = FALLING | dict(
    hem=-8.5, fringe=5.1, fringe_width=0.75, wave=0.2, volume=1.9, lift=0.7, ragged=0.45
)
SIDE_BOB = FALLING | dict(part=3.2, hem=-9.5, wave=0.5, volume=1.9, lift=0.8, ragged=0.5)
WAVES = FALLING | dict(part=-2.5, hem=-24, wave=1.4, volume=2.2, lift=0.8, clump=0.7)

COMBED = dict(
    falls=False,
    part=None,
    fade=5.5,
    crown=(3, -13, 3),
    sides=(0, 10, -14),
    length=(8.5, 3.0),
    lift=(1.9, 0.45),
    bow=0.75,
    locks=420,
    clump=0.7,
    wave=0.2,
    stray=0.16,
    knot=None,
)
TIED = COMBED | dict(
    fade=-20,
    crown=(0, 14.0, 4.5),
    length=(40, 40),
    lift=(0.35, 0.35),
    bow=0.8,
    clump=0.3,
    wave=0.03,
    stray=0.05,
    knot=((0, 15.2, 4.5), 3.6),
)
UPDO = TIED | dict(
    crown=(0, 12.5, 9.5), knot=((0, 12.5, 12.0), 5.0), lift=(1.6, 1.3), length=(40, 40)
)
SHORT = COMBED
SWEPT = COMBED | dict(crown=(12, -10, 5), length=(10, 3.6), lift=(2.4, 0.5))
MOP = COMBED | dict(
    crown=(2, -13, 2), sides=(0, -8, -14), length=(9.0, 6.0), lift=(1.9, 1.0), fade=4, wave=0.4
)
BACK = COMBED | dict(
    crown=(0, 16, 8), length=(12, 5), lift=(1.7, 0.4), clump=0.55, wave=0.1, stray=0.08
)
CROP = COMBED | dict(length=(2.6, 1.3), lift=(1.3, 0.35), clump=0.35, stray=0.2, wave=0)
TOPKNOT = TIED | dict(crown=(0, 7.5, 14), knot=((0, 8.0, 14.6), 2.3))
LONG_MAN = FALLING | dict(part=0.5, hem=-12, volume=1.2, wave=0.5)

W, M = figure.WOMAN, figure.MAN


def woman(form={}, look={}, hair=LONG, colour=BLACK, iris=(0.1, 0.045, 0.02), seed=1):
    return dict(
        form=W | form,
        look=figure.SKIN | look,
        style=hair,
        colour=colour,
        iris=iris,
        build=WOMAN,
        seed=seed,
    )


def man(form={}, look={}, hair=SHORT, colour=BLACK, iris=(0.08, 0.035, 0.02), seed=1):
    bare = dict(
        skin=(0.88, 0.69, 0.57),
        blush=0.2,
        eyeshadow=0.08,
        liner=0.45,
        lips=(0.72, 0.42, 0.38),
        lipstick=0.35,
    )
    return dict(
        form=M | form,
        look=figure.SKIN | bare | look,
        style=hair,
        colour=colour,
        iris=iris,
        build=MAN,
        seed=seed,
    )


OLD = dict(eyes=0.98, openness=0.86, tilt=-0.15, lips=0.8, frown=0.4)
GREY = (0.3, 0.3, 0.32)

actors = {
    'miori': woman(dict(jaw=0.78), hair=CURTAIN, colour=BROWN, seed=11),
    'kotono': woman(
        dict(eyes=1.28, jaw=0.84, chin=-1.2), dict(lips=(0.82, 0.4, 0.4)), BOB, BLACK, seed=12
    ),
    'nagi': woman(
        dict(tilt=0.2, jaw=0.82), dict(lips=(0.78, 0.36, 0.34)), SIDE_BOB, BROWN, seed=13
    ),
    'ito': woman(
        dict(eyes=1.26, openness=1.18),
        dict(lips=(0.85, 0.42, 0.42)),
        STRAIGHT_FRINGE,
        BLACK,
        seed=14,
    ),
    'chikage': woman(
        dict(tilt=0.45, openness=1.0, jaw=0.76),
        dict(lips=(0.62, 0.08, 0.12), lipstick=0.9, eyeshadow=0.5),
        LONG,
        BLACK,
        seed=15,
    ),
    'maria': woman(
        dict(eyes=1.25, smile=0.3),
        dict(lips=(0.86, 0.3, 0.36)),
        WAVES,
        CHESTNUT,
        (0.16, 0.08, 0.03),
        16,
    ),
    'yukino': woman(
        dict(jaw=0.83, tilt=0.15),
        dict(lips=(0.76, 0.34, 0.33)),
        SIDE_BOB | dict(part=-3),
        BLACK,
        seed=17,
    ),
    'hibari': woman(
        dict(eyes=1.34, chin=-1.6, jaw=0.86, smile=0.25),
        dict(lips=(0.86, 0.45, 0.43), liner=0.7),
        BOB | dict(hem=-6),
        BROWN,
        seed=18,
    ),
    'tamaki': woman(
        dict(jaw=0.86, width=0.95), dict(lips=(0.74, 0.36, 0.34)), TIED, BROWN, seed=19
    ),
    'sayo': woman(
        dict(tilt=0.35, openness=0.98, chin=-0.3),
        dict(skin=(0.95, 0.8, 0.72), lips=(0.66, 0.1, 0.14), lipstick=0.9),
        TIED,
        BLACK,
        seed=20,
    ),
    'konatsu': woman(
        dict(eyes=1.3, smile=0.45, jaw=0.87),
        dict(lips=(0.85, 0.42, 0.38), blush=0.5),
        CURTAIN | dict(hem=-13),
        CHESTNUT,
        seed=21,
    ),
    'tamao': woman(
        OLD, dict(skin=(0.88, 0.72, 0.62), lips=(0.72, 0.4, 0.38), liner=0.3), TIED, GREY, seed=22
    ),
    'sakuya': man(dict(eyes=1.16, jaw=0.88), hair=SWEPT, seed=31),
    'renji': man(dict(jaw=0.92, tilt=0.2), hair=BACK, seed=32),
    'gaku': man(dict(jaw=0.99, width=0.98, frown=0.35), dict(skin=(0.8, 0.6, 0.48)), CROP, seed=33),
    'minato': man(dict(eyes=1.2, jaw=0.86, smile=0.2), hair=MOP, colour=BROWN, seed=34),
    'amane': man(
        dict(eyes=1.14, jaw=0.87, nose=0.86),
        hair=MOP | dict(crown=(6, -13, 2), length=(10, 6.5)),
        colour=ASH,
        iris=(0.12, 0.1, 0.08),
        seed=35,
    ),
    'soichiro': man(OLD | dict(jaw=0.98), dict(skin=(0.82, 0.64, 0.53)), BACK, GREY, seed=36),
    'riku': man(dict(jaw=0.95, smile=0.15), dict(skin=(0.82, 0.62, 0.5)), SHORT, seed=37),
    'toru': man(dict(jaw=0.86, openness=0.95, tilt=0.15), hair=LONG_MAN, seed=38),
    'shun': man(dict(jaw=0.91), hair=SWEPT | dict(length=(8, 3)), colour=BROWN, seed=39),
    'yamato': man(dict(jaw=0.97, width=0.97), hair=SHORT | dict(crown=(-9, -12, 3)), seed=40),
    'keigo': man(
        dict(jaw=0.89, tilt=0.25, openness=0.95),
        hair=BACK | dict(length=(15, 6)),
        colour=ASH,
        seed=41,
    ),
    'yu': man(dict(eyes=1.18, jaw=0.88, smile=0.25), hair=MOP | dict(crown=(-4, -13, 3)), seed=42),
    'sasame': woman(
        dict(jaw=0.84), dict(lips=(0.72, 0.4, 0.38), liner=0.5), SIDE_BOB, BLACK, seed=51
    ),
    'yoroizuka': man(dict(jaw=1.0, width=1.0), hair=CROP, seed=52),
    'mizushi': man(dict(jaw=0.9), hair=LONG_MAN | dict(hem=-9), seed=53),
    'enami': woman(
        dict(smile=0.4), dict(lips=(0.8, 0.42, 0.4)), CURTAIN | dict(hem=-12), CHESTNUT, seed=54
    ),
    'nadanami': man(OLD, hair=SHORT, colour=GREY, seed=55),
    'hakari': woman(
        dict(eyes=1.25),
        dict(lips=(0.8, 0.45, 0.42), liner=0.5),
        STRAIGHT_FRINGE | dict(hem=-16),
        BROWN,
        seed=56,
    ),
    'sengan': man(dict(jaw=0.98, smile=0.4), hair=MOP, seed=57),
    'kahyo': woman(
        dict(tilt=0.4), dict(lips=(0.6, 0.12, 0.16)), BOB | dict(fringe=None), BLACK, seed=58
    ),
    'ikari': woman(
        dict(jaw=0.8, openness=1.0), dict(lips=(0.72, 0.38, 0.36)), TIED, BLACK, seed=59
    ),
    'fukawatase': man(dict(jaw=0.93), hair=SWEPT, colour=GREY, seed=60),
}


melanin_of = lambda colour: colour[0]

# Merged into the form of everybody on the stage.
moment = {}


def play(key, gaze=(0, -90, 0), **changes):
    """Puts an actor on the stage; `changes` are merged into form, look or hair, or replace the rest."""
    traits = dict(actors[key])
    for part, change in changes.items():
        traits[part] = traits[part] | change if isinstance(change, dict) else change
    traits['form'] = traits['form'] | moment
    colour = traits.pop('colour')
    strand = materials.hair(tint=colour) if len(colour) == 3 else materials.hair(*colour)
    shade = (
        colour
        if len(colour) == 3
        else tuple(np.array((0.045, 0.024, 0.014)) * (1.12 - melanin_of(colour)) ** 1.4)
    )
    return figure.person(colour=strand, shade=shade, gaze=gaze, **traits)
