using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>An opening that goods stand in, in metres from the middle of its rack.</summary>
public readonly record struct ShopBox(int Number, float Left, float Bottom, float Width, float Height)
{
    public float Right => Left + Width;
    public float Top => Bottom + Height;
    public float Middle => Left + Width / 2;
}

/// <summary>How the shop of an event looks, and what it stands in.</summary>
/// <param name="Light">The light on it.</param>
/// <param name="Box">Builds the frame of one opening and what is behind it.</param>
/// <param name="Ground">Builds the ground in which its second host stands, up to the ledge behind him. He stands at <see cref="ShopGround.Place"/>.</param>
public sealed record ShopPlace(Lighting Light, Action<MeshBuilder, ShopBox> Box, Func<Node> Ground)
{
    public static readonly ShopPlace Plain = new(Lighting.Portrait with { HazeAmount = 0 },
        (mesh, box) => mesh.Hollow(box, Satin(0xC98A4B), 0xE8B070).Frame(box, Satin(0xA8683A)),
        () => new Prop("floor", mesh => mesh.Flat(Side.Lying(new(0, 0, 4), 60, 14), 0xD9A066).Box(new(0, 0, ShopGround.Front - 3), new(60, ShopGround.Ledge, 6), 0xB97A44)).Standing());

    /// <summary>The colour of the lamp in each box. Null: there is enough light without one.</summary>
    public Vector3? Bulb { get; init; }

    /// <summary>How deep the second host has sunk into the ground, as a share of his height.</summary>
    public float Sunk { get; init; } = .5f;

    /// <summary>Builds something on the lid of the free chest, in the chest's own measures.</summary>
    public Action<MeshBuilder> Catch { get; init; } = static _ => { };

    public bool IsRaining { get; init; }
}

/// <summary>The parts of which shop boxes are built.</summary>
static class ShopShapes
{
    const float Deep = 3.2f;

    /// <summary>The inside of a box: floor, ceiling and three walls.</summary>
    public static MeshBuilder Hollow(this MeshBuilder mesh, ShopBox box, Finish wall, Finish floor)
    {
        mesh.Box(new(box.Middle, box.Bottom - .05f, -Deep / 2), new(box.Width, .05f, Deep), floor, 0).Box(new(box.Middle, box.Top, -Deep / 2), new(box.Width, .05f, Deep), wall.Shade(.66f), 0)
            .Box(new(box.Middle, box.Bottom, -Deep - .05f), new(box.Width + .2f, box.Height, .05f), wall, 0);
        foreach (var side in new[] { box.Left - .05f, box.Right + .05f })
            mesh.Box(new(side, box.Bottom, -Deep / 2), new(.1f, box.Height, Deep), wall.Shade(.84f), 0);
        return mesh;
    }

    /// <summary>Waves of sheet metal, or the gaps between boards.</summary>
    public static MeshBuilder Ribs(this MeshBuilder mesh, ShopBox box, Finish rib, float step = .3f, float wide = .14f)
    {
        for (var x = box.Left + step / 2; x < box.Right; x += step)
            mesh.Box(new(x, box.Bottom, .04f - Deep), new(wide, box.Height, .1f), rib, .03f);
        for (var z = -.3f; z > -Deep; z -= step)
            foreach (var side in new[] { box.Left, box.Right })
                mesh.Box(new(side, box.Bottom, z), new(.1f, box.Height, wide), rib.Shade(.85f), .03f);
        return mesh;
    }

    /// <summary>Four bars around the opening.</summary>
    public static MeshBuilder Frame(this MeshBuilder mesh, ShopBox box, Finish paint, float bar = .19f, float bevel = .05f)
    {
        foreach (var x in new[] { box.Left - bar / 2, box.Right + bar / 2 })
            mesh.Box(new(x, box.Bottom - bar, 0), new(bar, box.Height + bar * 2, .3f), paint, bevel);
        foreach (var y in new[] { box.Bottom - bar, box.Top })
            mesh.Box(new(box.Middle, y, 0), new(box.Width, bar, .32f), paint, bevel);
        return mesh;
    }

    /// <summary>A bulb that hangs from the ceiling.</summary>
    public static MeshBuilder Bulb(this MeshBuilder mesh, ShopBox box, Finish light) => mesh
        .Tube([new(box.Middle, box.Top, -1.1f), new(box.Middle, box.Top - .16f, -1.1f)], .02f, 0x2A2436, sides: 5).Ball(new(box.Middle, box.Top - .26f, -1.1f), new(.1f, .12f, .1f), Neon(light), 2);
}
