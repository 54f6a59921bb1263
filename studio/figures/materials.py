from tempfile import TemporaryDirectory

import bpy


def new(name):
    material = bpy.data.materials.new(name)
    material.use_nodes = True
    nodes = material.node_tree.nodes
    nodes.clear()
    return material, nodes, material.node_tree.links.new, nodes.new('ShaderNodeOutputMaterial')


def plain(
    name, colour, roughness=0.6, metallic=0.0, sheen=0.0, emission=0.0, bump=0.0, bump_scale=60.0
):
    material, nodes, link, output = new(name)
    surface = nodes.new('ShaderNodeBsdfPrincipled')
    surface.inputs['Base Color'].default_value = (*colour, 1)
    surface.inputs['Roughness'].default_value = roughness
    surface.inputs['Metallic'].default_value = metallic
    surface.inputs['Sheen'].default_value = sheen
    if emission:
        surface.inputs['Emission'].default_value = (*colour, 1)
        surface.inputs['Emission Strength'].default_value = emission
    if bump:
        noise, relief = nodes.new('ShaderNodeTexNoise'), nodes.new('ShaderNodeBump')
        noise.inputs['Scale'].default_value = bump_scale
        relief.inputs['Strength'].default_value = bump
        link(noise.outputs['Fac'], relief.inputs['Height'])
        link(relief.outputs['Normal'], surface.inputs['Normal'])
    link(surface.outputs[0], output.inputs[0])
    return material


def painted(paint, gloss=0.5):
    """Skin whose texture `paint` writes to the path that it is given."""
    with TemporaryDirectory() as folder:
        texture = f'{folder}/texture.png'
        paint(texture)
        image = bpy.data.images.load(texture)
        image.pack()
    material, nodes, link, output = new('skin')
    surface = nodes.new('ShaderNodeBsdfPrincipled')
    picture = nodes.new('ShaderNodeTexImage')
    picture.image = image
    link(picture.outputs['Color'], surface.inputs['Base Color'])
    link(picture.outputs['Color'], surface.inputs['Subsurface Color'])
    soft(surface, gloss)
    link(surface.outputs[0], output.inputs[0])
    return material


def plain_skin(colour, gloss=0.5):
    material, nodes, link, output = new('body')
    surface = nodes.new('ShaderNodeBsdfPrincipled')
    linear = tuple(c**2.2 for c in colour)
    surface.inputs['Base Color'].default_value = (*linear, 1)
    surface.inputs['Subsurface Color'].default_value = (*linear, 1)
    soft(surface, gloss)
    link(surface.outputs[0], output.inputs[0])
    return material


def soft(surface, gloss):
    surface.inputs['Roughness'].default_value = gloss
    surface.inputs['Specular'].default_value = 0.3
    surface.inputs['Sheen'].default_value = 0.25


def hair(melanin=0.95, redness=0.4, roughness=0.28, tint=None):
    material, nodes, link, output = new('hair')
    strand = nodes.new('ShaderNodeBsdfHairPrincipled')
    strand.parametrization = 'MELANIN' if tint is None else 'COLOR'
    if tint is None:
        strand.inputs['Melanin'].default_value = melanin
        strand.inputs['Melanin Redness'].default_value = redness
    else:
        strand.inputs['Color'].default_value = (*tint, 1)
    strand.inputs['Roughness'].default_value = roughness
    strand.inputs['Radial Roughness'].default_value = 0.35
    strand.inputs['Random Color'].default_value = 0.25
    link(strand.outputs[0], output.inputs[0])
    return material


def iris(colour):
    """An eyeball whose gaze is its local -Y."""
    material, nodes, link, output = new('eye')
    surface = nodes.new('ShaderNodeBsdfPrincipled')
    surface.inputs['Roughness'].default_value = 0.08
    surface.inputs['Specular'].default_value = 0.6
    position, split = nodes.new('ShaderNodeTexCoord'), nodes.new('ShaderNodeSeparateXYZ')
    link(position.outputs['Object'], split.inputs[0])
    across = nodes.new('ShaderNodeVectorMath')
    across.operation = 'MULTIPLY'
    across.inputs[1].default_value = (1, 0, 1)
    length = nodes.new('ShaderNodeVectorMath')
    length.operation = 'LENGTH'
    link(position.outputs['Object'], across.inputs[0])
    link(across.outputs[0], length.inputs[0])
    ramp = nodes.new('ShaderNodeValToRGB')
    link(length.outputs['Value'], ramp.inputs[0])
    dark = tuple(c * 0.2 for c in colour)
    stops = [
        (0.0, (0.004, 0.003, 0.003)),
        (0.25, (0.004, 0.003, 0.003)),
        (0.29, colour),
        (0.45, tuple(c * 0.95 for c in colour)),
        (0.56, dark),
        (0.6, dark),
        (0.65, (0.82, 0.79, 0.79)),
        (1.0, (0.7, 0.58, 0.57)),
    ]
    elements = ramp.color_ramp.elements
    for place, tone in stops[2:]:
        elements.new(place)
    for element, (place, tone) in zip(elements, stops):
        element.position, element.color = place, (*tone, 1)
    link(ramp.outputs[0], surface.inputs['Base Color'])
    # Lids and lashes take much of the light; a little of its own keeps the eye alive.
    link(ramp.outputs[0], surface.inputs['Emission'])
    surface.inputs['Emission Strength'].default_value = 0.07
    link(surface.outputs[0], output.inputs[0])
    return material
