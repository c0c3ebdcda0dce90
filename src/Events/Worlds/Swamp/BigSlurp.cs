using static Engine.Finish;

namespace Events;

/// <summary>The island that both lanes go round, with the nose of the bayou on it: what has sunk here is slurped up again.</summary>
static class BigSlurp
{
    const float Size = 1.2f;

    static readonly int[] Paints = [0xE8392F, 0x2E8BFF, 0xFFC62E, 0x7A5BE0, 0xFF7A2E, 0x46C3E8];

    static readonly Sign Title = SignPainter.Word("BIG SLURP", 4.6f, 1.25f, SignColors.Yellow);

    public static readonly Prop Place = new("big slurp", mesh =>
    {
        foreach (var (size, y, finish) in new (float, float, Finish)[] { (1.08f, .02f, 0x6FC4B4), (1, .06f, 0xF0D290), (.86f, .1f, 0x86B84A), (.6f, .12f, 0x9CCB56) })
            mesh.Loft([Ring.Shape(SwampWater.Level + y, 26, i => size * 4.05f * (1 + .04f * MathF.Sin(i * MathF.Tau / 26 * 3)), 1.3f)], [finish], Caps.Top);
        mesh.Lathe(new(0, .2f, 0), [(3.6f, 0), (3.6f, .3f), (3.5f, .36f)], [Deck.DarkWood], 24, Caps.Top, cap: Deck.Wood);
        using (mesh.At(0, .5f, -.3f, scale: Size))
            Machine(mesh);
        SwampPlants.Reeds.AddTo(mesh, -2.4f, -3.4f);
        SwampPlants.Reeds.AddTo(mesh, 2.5f, -3.2f, 60);
    })
    {
        Life = () =>
        [
            Jar(), Mosquito.Busy().At(0, .5f + 5.1f * Size, 0).Arriving(Debut.Drops),
            Habit.Of(SwampHosts.Cassey, "HandWavingShort", 5).At(-3.2f, SwampWater.Level + .12f, 2.7f).Turned(200),
        ],
    };

    static void Machine(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(2.7f, 0), (2.8f, .3f), (2.6f, .9f)], [Satin(0xC83C34), Satin(0xE8584A)], 32);
        var random = new Random(4);
        for (var i = 0; i < 60; i++)
        {
            var (turn, away) = (random.NextSingle() * 7, MathF.Sqrt(random.NextSingle()) * 1.9f);
            mesh.Ball(new(MathF.Cos(turn) * away, 1.2f + random.NextSingle() * (1.5f - away * .4f), MathF.Sin(turn) * away), new(.36f), Satin(Paints[i % Paints.Length]), 1);
        }
        mesh.Lathe(new(0, 4.2f, 0), [(2.2f, 0), (2.3f, .12f), (2.3f, .6f), (2.1f, .72f)], [Satin(0xC88A4A)], 32);
        mesh.Board(Title, 0, .2f, 2.85f, Deck.DarkWood, .2f, legs: false);
    }

    /// <summary>A jar of glass, so that everybody sees what there is to win.</summary>
    static Node Jar()
    {
        var mesh = new MeshBuilder().Lathe(default, [(2.3f, 0), (2.5f, .4f), (2.5f, 2.9f), (2.1f, 3.4f)], [Satin(0xFFFFFF)], 32, Caps.None).Build("jar");
        return new Node("jar") { new MeshRenderer { Mesh = mesh, Material = SeeThrough.Glass(Color.Hex(0xC8F6E0, .3f)), CastsShadow = false } }.At(0, .5f + .9f * Size, -.3f).Scaled(Size);
    }
}
