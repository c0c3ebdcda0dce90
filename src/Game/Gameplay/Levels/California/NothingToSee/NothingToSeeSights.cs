using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="NothingToSee"/> has.</summary>
static class NothingToSeeSights
{
    public static Node[] Weather() => [Fx.Mist(Color.Hex(0xB8F0E0).WithAlpha(.2f), new(34, 1, 76), 11)
        .Always(), Fx.Embers(Color.Hex(0xFFE46A), 12, .5f).Always()];

    public static readonly Prop Mushrooms = new("mushrooms", mesh =>
    {
        foreach (var (x, z, size) in new[] { (0, 0, 1), (.6f, .3f, .7f), (-.5f, .35f, .55f) })
            mesh.Cylinder(new(x, 0, z), .12f * size, .5f * size, 0xF4F1EA, sides: 6)
                .Lathe(new(x, .45f * size, z), [(.42f * size, 0), (.36f * size, .18f * size), (.05f, .34f * size)], [Lamp(0x58D0C0)], 9);
    });

    /// <summary>A lamp post whose arm reaches to +X.</summary>
    public static readonly Prop Lantern = new("lantern", mesh => mesh
        .Tube([default, new(0, 3.6f, 0), new(.5f, 4.3f, 0), new(1.1f, 4.1f, 0)], .1f, 0x4A3A34, .07f)
            .Ball(new(1.1f, 3.5f, 0), new(.38f, .46f, .38f), Lamp(0xFFC83A), 1)
        .Cylinder(new(1.1f, 3.9f, 0), .2f, .14f, 0x4A3A34, sides: 8));

    static readonly Prop Light = new("light", mesh => mesh.Ball(default, new(.26f, .32f, .26f), Lamp(0xFFC83A), 0));

    /// <summary>One of the Friends with a lantern. He waved first.</summary>
    public static Prop Watcher(int number) => new("watcher", mesh =>
    {
        mesh.Person(Friends.Member(number) with { HatColor = new(Color.Hex(0xFFD23F), (Surface)84) }, number % 2 == 0 ? Move.Wave : Move.ShortWave,
            0, 0);
        mesh.Tube([new(.9f, 0, .2f), new(.9f, 2.4f, .2f)], .05f, 0x4A3A34, sides: 4);
    })
    {
        Life = () => [Light.Standing().At(.9f, 2.6f, .2f).Arriving(Debut.LightsUp)],
    };

    static readonly Finish Shine = Neon(0xFFC82E);

    static readonly Prop Eye = new("eye", mesh => mesh.Ball(default, new(1, 1, .2f), Shine, 2)
        .Ball(new(0, .1f, .16f), new(.42f, .45f, .08f), 0x6A5A2A, 1));

    static readonly Prop Smile = new("smile", mesh =>
    {
        for (var i = 0; i < 10; i++)
            mesh.Tube([At(i), At(i + 1)], .24f, Shine, sides: 6);

        static Vector3 At(int step) => new((step - 5) * .47f, 2.75f + MathF.Pow((step - 5) / 5f, 2) * .95f, 4 - MathF.Pow((step - 5) / 5f, 2) * .62f);
    });

    /// <summary>What the signs call NOTHING: about seven metres high, and under a cloth.</summary>
    public static readonly Prop Nothing = new("nothing", mesh =>
    {
        const int folds = 26;
        Vector3[] Level(float y, float reach, float fold) => Ring.Shape(y, folds * 2,
            i => reach * (1 + fold * (i % 2 == 0 ? 1 : -1) + .05f * MathF.Sin(i * .7f)), .86f);
        Finish cloth = 0xB4C8CC;
        mesh.Loft([Level(.05f, 5.4f, .07f), Level(1.1f, 4.7f, .055f), Level(3, 4.35f, .032f), Level(5, 3.95f, .016f), Level(6.5f, 3, .008f),
            Level(7.4f, 1.6f, 0), Level(7.75f, .1f, 0)], [cloth], Caps.None, smoothing: 40);
        for (var i = 0; i < 2; i++)
            mesh.Loft([Ring.Shape(1.2f + i * .02f, 40, _ => 4.86f, .86f), Ring.Shape(1.42f + i * .02f, 40, _ => 4.8f, .86f)], [0xC8884A], Caps.None);
        using (mesh.At(2.7f, 0, 5.9f, turn: -4, scale: 1.6f))
            mesh.Totem(SignPainter.Word("NOTHING", 3.2f, .9f, SignColors.Yellow), .45f, 0xFFF4DF);
        mesh.Person(Friends.Member(2), Move.HandsUp, -3.4f, 5.9f, 180);
    })
    {
        // Eyes and a smile shine through the cloth.
        Life = () =>
        [
            .. from eye in new (float X, float Y, float Z, float Size, float Pitch)[]
                { (-1.6f, 5, 3.15f, .95f, 24), (1.6f, 5, 3.15f, .95f, 24), (0, 6.85f, 2.5f, .78f, 44) }
                select Eye.Standing().At(eye.X, eye.Y, eye.Z).Turned(eye.X * -12, eye.Pitch).Scaled(eye.Size)
                    .Arriving(Debut.OpensEyes with { Next = .3f }),
            Smile.Standing().Arriving(Debut.Grins with { Next = .5f }),
        ],
    };
}
