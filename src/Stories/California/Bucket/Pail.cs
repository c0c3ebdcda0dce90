using static Engine.Finish;

namespace Stories;

/// <summary>The bucket that June puts under Dusty.</summary>
static class Pail
{
    public static Mesh Empty => field ??= Build(new MeshBuilder { CloseUp = true });

    /// <summary>The same bucket after one chat with him, full of oil.</summary>
    public static Mesh Full => field ??= Build(new MeshBuilder { CloseUp = true }
        .Ball(new(0, .17f, -.12f), new(.26f, .07f, .26f), Satin(0x1C1626), 3).Ball(new(-.08f, .225f, -.06f), new(.09f, .02f, .05f), Satin(0x6A5A9A), 2)
        .Tube([new(.2f, .19f, .06f), new(.27f, .17f, .1f), new(.24f, -.02f, .08f)], .035f, Satin(0x1C1626), .045f, 8));

    static Mesh Build(MeshBuilder mesh) => mesh
        .Lathe(new(0, -.25f, -.12f), [(.17f, 0), (.19f, .02f), (.26f, .42f), (.28f, .44f), (.25f, .44f), (.18f, .08f)], [Satin(0xB4C0D4)], 24, cap: 0x7A869C)
        .Build("pail");
}
