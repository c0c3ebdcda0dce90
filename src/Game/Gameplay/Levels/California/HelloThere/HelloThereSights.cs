using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="HelloThere"/> has.</summary>
static class HelloThereSights
{
    /// <summary>One of the balloon men that wave beside the road, full of air and good will.</summary>
    public static Prop Waver(int paint) => new("waver", mesh =>
    {
        mesh.Cylinder(default, .8f, .5f, 0x39404F, sides: 12);
    })
    {
        Life = () =>
        [
            Part(0, mesh => mesh.Lathe(new(0, .4f, 0), [(.62f, 0), (.66f, 1.4f), (.6f, 2.6f)], [Satin(paint)], 14), 1),
            Part(1, mesh =>
            {
                mesh.Lathe(default, [(.6f, 0), (.64f, 1), (.7f, 2.2f), (.6f, 2.7f), (.2f, 2.95f)], [Satin(paint)], 14).Face(new(0, 1.95f, .6f), .62f);
                foreach (var side in new[] { -1, 1 })
                    mesh.Tube([new(side * .5f, 1, 0), new(side * 1.3f, 1.9f, .1f), new(side * 1.1f, 3, 0), new(side * 1.7f, 3.8f, 0)], .24f,
                        Satin(paint), .17f, 8);
                for (var i = 0; i < 5; i++)
                    mesh.Tube([new(i * .2f - .4f, 2.8f, 0), new(i * .32f - .64f, 3.5f, 0)], .06f, Satin(0xFFFFFF), sides: 4);
            }, 2),
        ],
    };

    static Node Part(int number, Action<MeshBuilder> build, float swing) => new Node("part") { new Prop("waver", build).Moving() }
        .At(0, number * 2.9f + .05f).Doing(time => new(new(number * MathF.Sin(time * 2.1f) * .5f, 0, 0),
            Rotations.Euler(0, 0, MathF.Sin(time * 2.1f + number) * 9 * swing)));

    static readonly Prop[] Letters = [.. "HELLO".Select(letter => new Prop("letter", mesh => mesh.Standing(letter, 0xFFFFFF, 0xFF6F7E, 1.1f)))];

    /// <summary>The word HELLO, swimming in the sea. Somebody saw us coming.</summary>
    public static readonly Prop Hello = new("hello", mesh =>
    {
        for (var i = 0; i < 15; i++)
            mesh.Ball(new(i * .8f - 5.6f, 0, .1f + i % 2 * .2f), new(.42f, .14f, .3f), 0xF4FFFC, 0);
    })
    {
        Life = () => [.. Letters.Select((letter, i) => letter.Standing().At(BlockLetters.PlaceOf(i, Letters.Length), 0).Arriving(Debut.PopsOut))],
    };

    static readonly Prop Surfer = new("surfer", mesh =>
    {
        mesh.Ball(new(0, .12f, 0), new(.45f, .1f, 1.5f), Satin(0xFF5A9C), 1).Flat(Side.Lying(new(0, .225f, 0), .14f, 2.2f), 0xFFFFFF)
            .Person(10, Move.HandsUp, 0, 0, 90, .2f);
        for (var i = 0; i < 4; i++)
            mesh.Rock(new(.5f + i * .3f, .1f, 1.2f + i * .5f), new(.35f), 0xFFFFFF, i, .2f, 0);
    });

    public static readonly Prop Surfers = new("surf", mesh =>
    {
        for (var wave = 0; wave < 2; wave++)
            mesh.Tube([.. Enumerable.Range(0, 9).Select(i => new Vector3(i * 1.5f - 6 - wave * 3, -.1f, wave * 5 - 2 + MathF.Sin(i * .6f) * .6f))],
                .5f, 0xF4FFFC, .2f, 7);
    })
    {
        Life = () => [Surfer.Moving().Circling(new(4.4f, 3), 12), Surfer.Moving().Circling(new(4.4f, 3), 12, 150)],
    };

    public static readonly Prop Boards = new("surfboards", mesh =>
    {
        int[] paints = [0xFF5A9C, 0xFFC62E, 0x2E8BFF, 0xFF7A2E, 0x21B08A];
        mesh.Box(new(0, .9f, -.2f), new(4.6f, .14f, .14f), 0x8A5F3E, 0);
        for (var i = 0; i < 5; i++)
            using (mesh.At(i * .9f - 1.8f, 1.5f, 0, pitch: 12))
                mesh.Ball(default, new(.38f, 1.55f, .09f), Satin(paints[i]), 1);
    });

    public static readonly Prop Guard = new("lifeguard", mesh =>
    {
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                mesh.Tube([new(x * 1.3f, 0, z * 1.3f), new(x * .9f, 2.3f, z * .9f)], .12f, 0xFFFFFF, sides: 5);
        mesh.Box(new(0, 2.3f, 0), new(2.6f, .2f, 2.6f), 0xFFFFFF).Box(new(0, 2.5f, -.3f), new(1.9f, 1.7f, 1.7f), 0x48C8D8, .08f);
        using (mesh.At(0, 4.2f, -.2f))
            mesh.Box(default, new(2.7f, .3f, 2.7f), 0xFF5A6E, .08f, new(.8f, .8f));
        mesh.Person(Friends.Member(0), Move.Wave, 0, .9f, 180, 2.5f);
    });

    /// <summary>A towel, a parasol and nothing to do.</summary>
    public static Prop Towel(int paint, int who) => new("towel", mesh =>
    {
        mesh.Flat(Side.Lying(new(0, .03f, 0), 1.5f, 2.8f), paint);
        for (var i = 0; i < 3; i++)
            mesh.Flat(Side.Lying(new(0, .04f, i * .9f - .9f), 1.5f, .35f), 0xFFFFFF);
        mesh.Tube([new(-1.2f, 0, -.6f), new(-1, 2.6f, -.6f)], .05f, 0xFFFFFF, sides: 5)
            .Person(Crowd.Drivers[who] with { Outfit = Outfit.Swimsuit }, Move.Sit, .1f, .4f, 200, -.35f);
        using (mesh.At(-1, 0, -.6f))
            Street.Parasol(mesh, 2.2f, 1.55f, paint, 0xFFFFFF);
    });
}
