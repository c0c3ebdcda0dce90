using System.Numerics;

namespace Events;

/// <summary>A round cloud of light that lies flat and never moves. It is painted once, with all that rests.</summary>
static class SoftLight
{
    /// <summary>A square. Coordinates that lie so far left of the picture say that it takes the tint.</summary>
    static readonly Mesh Square = new("light",
        [new(-.5f, 0, -.5f), new(.5f, 0, -.5f), new(.5f, 0, .5f), new(-.5f, 0, .5f)], new Normal[4],
        [new(-3, 0), new(-2, 0), new(-2, 1), new(-3, 1)], [~0u, ~0u, ~0u, ~0u], [0, 2, 1, 0, 3, 2]);

    static readonly Material Cloud = new("world_cloud") { Transparent = true, DepthWrite = false, CastsShadow = false };

    /// <summary>Brightens what it lies on.</summary>
    static readonly Material Shine = new("world_cloud") { Transparent = true, DepthWrite = false, CastsShadow = false, Blend = Blend.Add };

    /// <param name="size">In metres, to the east and to the south.</param>
    /// <param name="shines">Whether it brightens what is below. Otherwise it covers it.</param>
    public static Node Of(string name, Vector2 size, Color tint, bool shines)
    {
        var light = new Node(name) { new MeshRenderer { Mesh = Square, Material = shines ? Shine : Cloud, Tint = tint, IsBackdrop = true } };
        light.Transform.LocalScale = new(size.X, 1, size.Y);
        return light;
    }
}
