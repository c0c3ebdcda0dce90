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
        Finish leather = Satin(0xE09A4E), edge = Satin(0x8E4F2A), gold = Satin(0xFFD23F), steel = Satin(0xDDE4EE), red = Satin(0xE8392F), rubber = 0x2E3244;
        mesh.Box(new(0, -1.1f, 0), new(2, 1.15f, .6f), leather, .14f).Box(new(0, -.5f, 0), new(2.06f, .07f, .66f), edge, .03f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .62f, -1.12f, 0), new(.17f, 1.19f, .65f), edge, .04f).Box(new(side * .62f, -.6f, .33f), new(.26f, .22f, .08f), gold, .03f);
        mesh.Tube([new(-.26f, -.56f, .34f), new(-.22f, -.8f, .42f), new(.22f, -.8f, .42f), new(.26f, -.56f, .34f)], .06f, edge, sides: 8);
        // Of a pump that can't be left alone.
        using (mesh.At(.3f, .2f, 0, roll: -16))
            mesh.Box(new(0, -.5f, 0), new(.44f, .95f, .34f), red, .1f).Tube([new(0, .4f, 0), new(.04f, .78f, 0), new(.36f, .96f, 0), new(.66f, .78f, 0)], .1f, steel, sides: 12)
                .Tube([new(-.2f, .26f, 0), new(-.48f, .1f, 0), new(-.44f, -.2f, 0), new(-.2f, -.36f, 0)], .075f, rubber, sides: 10);
        mesh.Tube([new(-.1f, -.2f, .12f), new(-.5f, .22f, .16f), new(-.88f, -.06f, .24f), new(-.9f, -.6f, .4f), new(-.98f, -1.1f, .42f), new(-.7f, -1.36f, .46f)], .1f, rubber, sides: 12);
    }
}
