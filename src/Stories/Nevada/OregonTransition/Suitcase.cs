using static Engine.Finish;

namespace Stories;

/// <summary>All that June needs in Oregon.</summary>
static class Suitcase
{
    public static readonly Trinket Packed = new("suitcase", Build, -16, 10);

    /// <summary>Between two hands.</summary>
    public static Mesh Carried => field ??= Hold();

    static Mesh Hold()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(0, -.06f, -.08f, turn: 180, scale: .25f))
            Build(mesh);
        return mesh.Build("suitcase");
    }

    /// <summary>About two metres large, as seen from the front.</summary>
    static void Build(MeshBuilder mesh)
    {
        Finish leather = Satin(0xB5673A), edge = Satin(0x7E4324), gold = Satin(0xFFC62E), steel = Satin(0xC9CFD8), red = Satin(0xE8392F), rubber = 0x2E3244;
        mesh.Box(new(0, -.9f, 0), new(2, 1.3f, .62f), leather, .14f).Box(new(0, -.28f, 0), new(2.06f, .07f, .68f), edge, .03f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .62f, -.92f, 0), new(.17f, 1.34f, .67f), edge, .04f).Box(new(side * .62f, -.38f, .33f), new(.24f, .2f, .08f), gold, .03f)
                .Box(new(side * .92f, -.9f, 0), new(.26f, .26f, .68f), edge, .06f);
        mesh.Tube([new(-.24f, -.24f, .36f), new(-.2f, -.52f, .42f), new(.2f, -.52f, .42f), new(.24f, -.24f, .36f)], .055f, edge, sides: 8);
        // It has been to a place before.
        mesh.Extrude([.. Ring.Circle(0, .2f, 16).Select(point => new System.Numerics.Vector2(point.X - .05f, point.Z - .68f))], .3f, .34f, Satin(0x1FA098), .01f);
        // The lid gives up here.
        using (mesh.At(.42f, .36f, 0, roll: -24))
            mesh.Box(new(0, -.3f, 0), new(.3f, .62f, .24f), red, .07f).Tube([new(0, .28f, 0), new(.02f, .56f, 0), new(.3f, .72f, 0), new(.52f, .6f, 0)], .07f, steel, sides: 10)
                .Tube([new(-.14f, .1f, 0), new(-.3f, -.02f, 0), new(-.14f, -.2f, 0)], .05f, rubber, sides: 8);
        mesh.Tube([new(.3f, .06f, .1f), new(-.1f, .5f, .14f), new(-.62f, .42f, .2f), new(-.78f, -.1f, .38f), new(-.84f, -.6f, .44f), new(-.6f, -.98f, .46f)], .075f, rubber, sides: 10);
    }
}
