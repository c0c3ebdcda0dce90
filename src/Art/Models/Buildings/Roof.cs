using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Houses and what stands on them.</summary>
public static class Roof
{
    static readonly Finish Steel = Satin(0xD7DCE4);

    /// <summary>Walls on a plinth, a thick coloured parapet and the sunken roof within, around the middle of the house.</summary>
    public static MeshBuilder House(this MeshBuilder mesh, float width, float depth, float height, Finish wall, Finish trim, Finish roof, int plinth = 0x9B8F86)
    {
        Vector3[] Level(float y, float grow, float corner) =>
            Ring.Rectangle(y, -width / 2 - grow, width / 2 + grow, -depth / 2 - grow, depth / 2 + grow, corner, 2);

        mesh.Loft([Level(0, .08f, .2f), Level(.38f, .08f, .2f), Level(.44f, .02f, .14f)], [plinth], Caps.None);
        mesh.Loft([Level(.4f, 0, .12f), Level(height, 0, .12f)], [wall], Caps.None);
        // From the underside of the parapet over its rim down to the roof.
        return mesh.Loft(
            [
                Level(height - .1f, 0, .12f), Level(height - .08f, .12f, .22f), Level(height + .34f, .12f, .22f), Level(height + .42f, .04f, .16f),
                Level(height + .42f, -.18f, .05f), Level(height + .36f, -.24f, .02f), Level(height + .02f, -.24f, .02f),
            ],
            [trim], Caps.Top, roof);
    }

    /// <summary>A board on short legs, readable from the south.</summary>
    public static MeshBuilder Board(this MeshBuilder mesh, Sign sign, float x, float y, float z, Finish frame, float thickness = .3f, bool legs = true)
    {
        if (legs)
            foreach (var side in new[] { -1, 1 })
            {
                mesh.Box(new(x + side * sign.Width * .32f, y - .5f, z - .25f), new(.15f, .6f + sign.Height * .6f, .15f), 0x59606E, .03f);
                mesh.Tube([new(x + side * sign.Width * .32f, y + sign.Height * .6f, z - .3f), new(x + side * sign.Width * .32f, y - .5f, z - 1.1f)],
                    .05f, 0x59606E, sides: 4);
            }
        mesh.Box(new(x, y - .1f, z - thickness / 2), new(sign.Width + .2f, sign.Height + .2f, thickness), Satin(frame), .07f);
        return mesh.Picture(Side.Upright(new(x, y, z + .006f), sign.Width, sign.Height), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
    }

    /// <summary>A board on two posts beside the road, its lower edge at a height.</summary>
    public static MeshBuilder Totem(this MeshBuilder mesh, Sign sign, float height, Finish frame)
    {
        mesh.Box(default, new(sign.Width * .9f, .35f, .7f), 0x9B8F86);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * sign.Width * .3f, .2f, 0), new(.17f, height + .2f, .17f), 0x59606E, .03f);
        return mesh.Board(sign, 0, height, .13f, frame, .26f, legs: false);
    }

    /// <summary>Lamps around a board that stands on the middle of its lower edge.</summary>
    public static MeshBuilder Bulbs(this MeshBuilder mesh, Vector3 foot, float width, float height, int across, int up)
    {
        Vector3 size = new(.1f, .1f, .08f);
        for (var i = 0; i <= across; i++)
            foreach (var y in new[] { 0, height })
                mesh.Ball(foot + new Vector3(width * (i / (float)across - .5f), y, 0), size, Neon(0xFFF3B0), 0);
        for (var i = 1; i < up; i++)
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(foot + new Vector3(side * width / 2, height * i / up, 0), size, Neon(0xFFF3B0), 0);
        return mesh;
    }

    public static MeshBuilder AirUnit(this MeshBuilder mesh, float x, float y, float z, float scale = 1)
    {
        using (mesh.At(x, y, z, scale: scale))
            return mesh
                .Box(default, new(1, .6f, .8f), Steel, .07f)
                .Cylinder(new(0, .6f, 0), .3f, .05f, 0x5A606E, sides: 10, bevel: .01f)
                .Flat(Side.Upright(new(0, .12f, .405f), .7f, .34f), Satin(0xAEB6C4));
    }

    public static MeshBuilder Vent(this MeshBuilder mesh, float x, float y, float z) => mesh
        .Cylinder(new(x, y, z), .2f, .8f, Steel, sides: 10)
        .Cylinder(new(x, y + .86f, z), .34f, .16f, Steel, .1f, 10)
        .Cylinder(new(x, y + .78f, z), .08f, .1f, 0x59606E, sides: 6);
}
