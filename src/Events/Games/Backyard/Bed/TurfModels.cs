using System.Numerics;

namespace Events;

/// <summary>What the bed is made of: sods with grass or a slab of stone on them, and the soil below.</summary>
static class TurfModels
{
    static readonly Finish Light = 0x88B866, Green = 0x70A252;
    public static readonly Finish Soil = 0x7E4A2E, DeepSoil = 0x5E3422;

    /// <summary>How far the ground is below the lawn.</summary>
    public const float Depth = .3f;

    static readonly (float X, float Z)[][] Cracks =
    [
        [(-.35f, -.06f), (-.19f, .05f), (-.06f, -.05f), (.08f, .06f), (.2f, -.02f), (.35f, .07f)],
        [(-.06f, -.05f), (-.01f, -.19f), (.07f, -.35f)], [(.08f, .06f), (.03f, .2f), (.1f, .35f)],
    ];

    static readonly (float X, float Z, float Width, float Depth, float Turn, float Tilt)[] Pieces =
        [(-.54f, -.5f, .86f, .9f, 5, 5), (.5f, -.56f, .9f, .76f, -6, -4), (-.46f, .52f, .98f, .8f, -4, -6), (.6f, .42f, .7f, .98f, 8, 7)];

    static readonly MeshShelf<(Turf, int, float)> Shelf = new();

    /// <param name="kind">Chooses the look of the sod. Neighbours should have different numbers.</param>
    /// <param name="size">The width of a cell, in metres.</param>
    public static Mesh MeshOf(Turf cover, int kind, float size) => Shelf.Get((cover, kind %= 6, size), () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        if (cover == Turf.Dug)
            Crumbs(mesh, kind, size);
        else
            Sod(mesh, cover, kind, size);
        return mesh.Build($"{cover}");
    });

    static void Sod(MeshBuilder mesh, Turf cover, int kind, float size)
    {
        var (half, green) = (size / 2 - .012f, kind % 2 == 0 ? Green : Light);
        mesh.Slab(-half, half, -half, half, -Depth, .24f, .08f, Soil, .03f)
            .Slab(-half, half, -half, half, -.08f, .15f, .13f, green, .05f, green.Shade(.82f));
        if (cover != Turf.Grass)
        {
            Stone(mesh, size, isCracked: cover == Turf.CrackedStone);
            return;
        }
        var random = new Random(kind);
        for (var tuft = 0; tuft < 6; tuft++)
        {
            var foot = new Vector3((random.NextSingle() - .5f) * size * .72f, .06f, (random.NextSingle() - .5f) * size * .72f);
            for (var blade = -1; blade <= 1; blade++)
                mesh.Tube([foot + new Vector3(blade * .022f, 0, 0), foot + new Vector3(blade * .05f, .1f, 0)], .014f, green.Shade(1.14f), .002f, 4);
        }
        if (kind is 1 or 4)
            mesh.Ball(new(size * .23f, .12f, size * .19f), new(.045f), 0xFFFFFF, 1).Ball(new(size * .23f, .15f, size * .19f + .01f), new(.022f), 0xFFC62E, 1);
    }

    static void Stone(MeshBuilder mesh, float size, bool isCracked)
    {
        var half = size * .385f;
        Finish gray = 0xC9CCDA, dark = 0x9AA0B8;
        if (!isCracked)
        {
            mesh.Slab(-half, half, -half, half, .05f, .1f, .1f, gray, .03f, dark);
            foreach (var crack in Cracks)
                mesh.Tube([.. crack.Select(point => new Vector3(point.X * size, .149f, point.Z * size))], .013f, 0x6A7088, .006f, 5);
            return;
        }
        // Cracked stone: four pieces that no longer fit together.
        foreach (var (x, z, width, depth, turn, tilt) in Pieces)
            using (mesh.At(x * half, .05f, z * half, turn, pitch: tilt, roll: -tilt))
                mesh.Slab(-width * half / 2, width * half / 2, -depth * half / 2, depth * half / 2, 0, .1f, .05f, gray, .025f, dark);
        mesh.Slab(-half, half, -half, half, .04f, .05f, .1f, 0x4A4E68, .01f)
            .Rock(new(half * 1.1f, .1f, half * .9f), new(.07f, .05f, .06f), gray, 2, .2f).Rock(new(-half * 1.12f, .1f, half * .2f), new(.05f), dark, 5, .2f);
    }

    static void Crumbs(MeshBuilder mesh, int kind, float size)
    {
        var random = new Random(kind + 3);
        for (var i = 0; i < 7; i++)
        {
            var place = new Vector3((random.NextSingle() - .5f) * size * .8f, .03f - Depth, (random.NextSingle() - .5f) * size * .8f);
            mesh.Rock(place, new(.05f + random.NextSingle() * .07f, .05f, .07f), i % 2 == 0 ? Soil : DeepSoil.Shade(.9f), i, .3f);
        }
    }
}
