using static Engine.Finish;

namespace Stories;

/// <summary>The oil that Dusty leaves wherever he stands.</summary>
static class Puddle
{
    public static readonly Prop Oil = new("oil puddle", mesh =>
    {
        mesh.Loft([Ring.Shape(0, 24, i => .8f + .16f * MathF.Sin(i * 1.3f) + .08f * MathF.Sin(i * 2.9f), .8f)], [Satin(0x1C1626)], Caps.Both, Satin(0x1C1626))
            .Ball(new(-.24f, .005f, -.1f), new(.26f, .012f, .08f), Satin(0x6A5A9A), 2);
    });

    /// <summary>Lets oil drip from somebody, until the result is disposed.</summary>
    public static IDisposable Drip(this Stage stage, SceneCharacter person)
    {
        var drops = Fx.Water(new(.6f, .2f, .4f));
        (drops.Mesh, drops.Rate, drops.PlaysWhenEnabled) = (Fx.Ball, 7, true);
        drops.StartColor = (Color.Hex(0x1C1626), Color.Hex(0x2E2438));
        var node = new Node("drips") { drops }.At(0, .8f);
        person.Node.Add(node);
        return R3.Disposable.Create(node.Destroy);
    }
}
