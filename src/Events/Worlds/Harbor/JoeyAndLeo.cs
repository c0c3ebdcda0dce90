using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Joey has shown Leo a dance step. It was the last one of the jetty. Leo has found a starfish, and stays.</summary>
static class JoeyAndLeo
{
    public static readonly PersonLook Joey = new("Joey")
    {
        Skin = SkinTone.Honey, Head = new(.95f, .14f), Hair = Hair.Slick, HairColor = 0x2A1B1C, Outfit = Outfit.Suit, Top = 0x8E96B8, Accent = 0xE0303A,
        Pants = 0x8E96B8, Shoes = 0xFFFFFF, Hat = Hat.Fedora, HatColor = 0x8E96B8, HatBand = 0xE0303A,
    };

    public static readonly PersonLook Leo = Joey with
    {
        Name = "Leo", Top = 0x2A2230, Pants = 0x2A2230, Accent = 0xFFC62E, Hat = null, HairColor = 0x6E4632, Mood = Mood.Grumpy,
    };

    /// <summary>A starfish that has seen everything, from below.</summary>
    public static readonly Prop Starfish = new("starfish", mesh =>
    {
        mesh.Extrude([.. Enumerable.Range(0, 10).Select(i => new Vector2(-MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * (i % 2 == 0 ? .36f : .17f))], -.05f, .07f, Satin(0xFF7A2E));
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .075f, .03f, .1f), new(.065f), 0xFFFFFF, 2).Ball(new(side * .075f, .03f, .155f), new(.034f), 0x1B2545, 1);
    });

    /// <summary>The starfish as a hat. Leo has worn it since that dance.</summary>
    public static readonly Prop LiveHat = new("live hat", mesh =>
    {
        using (mesh.At(0, .05f, -.06f, 180, .95f, 58, 8))
            Starfish.AddTo(mesh, 0, 0);
    });

    static readonly Prop Drop = new("drop", mesh => mesh.Lathe(default, [(.01f, 0), (.035f, .03f), (.04f, .06f), (.02f, .12f), (.001f, .17f)], [Satin(0x9ADCFF)], 10));

    /// <summary>The puddle under Leo, who has just come out of the water.</summary>
    public static readonly Prop Puddle = new("puddle", mesh => mesh.Loft([Ring.Circle(.02f, .62f, 40, .8f), Ring.Circle(.03f, .58f, 40, .8f)], [Satin(0x7CC4F0)], Caps.Top))
    {
        Life = () => [.. Enumerable.Range(0, 6).Select(i => Drop.Moving().At(.36f * MathF.Cos(i * 2.2f), 0, .3f * MathF.Sin(i * 2.2f))
            .Doing(time => new(new(0, 1.1f * (1 - (time * .9f + i * .37f) % 1), 0), Quaternion.Identity)))],
    };

    static readonly Prop Bather = new("Leo", mesh =>
    {
        mesh.Person(Leo, Move.HandsUp, 0, 0, 180, -1.15f);
        using (mesh.At(.05f, 1.3f, .1f, pitch: 24, scale: .62f))
            for (var arm = 0; arm < 5; arm++)
                using (mesh.At(turn: arm * 72))
                    mesh.Ball(new(0, 0, -.5f), new(.26f, .16f, .56f), Satin(0xFF7A3C), 1);
    }) { IsLively = true };

    static readonly Prop Rings = new("rings", mesh =>
    {
        foreach (var radius in new[] { .9f, 1.4f, 2 })
            mesh.Loft([Ring.Circle(0, radius + .07f, 32), Ring.Circle(0, radius - .07f, 32)], [0xA8D8E8], Caps.None);
    });

    /// <summary>The node with both of them as the dance leaves them, and how far out Leo floats.</summary>
    public const string Afterwards = "after the dance";
    public const float Bath = 7;

    /// <summary>The jetty. It is placed by its landward end.</summary>
    public static readonly Prop Jetty = new("jetty", mesh =>
    {
        for (var i = 0; i < 6; i++)
            mesh.Box(new(i * .66f + .2f, -.02f, 0), new(.6f, .16f, 3.4f), i % 2 == 0 ? 0x8A7468 : 0x948074, 0);
        foreach (var z in new[] { -1.6f, 1.6f })
            mesh.Cylinder(new(3.8f, -1, z), .24f, 1.8f, 0x5A4A44, sides: 9).Cylinder(new(3.8f, .8f, z), .28f, .12f, Satin(0xFFF1DC), sides: 9);
        mesh.Ball(new(3.8f, 1.15f, -1.6f), new(.26f), Lamp(0xFFC060), 1)
            .Lathe(new(.9f, .22f, -1.1f), [(.26f, -.1f), (.46f, -.1f), (.52f, 0), (.46f, .1f), (.26f, .1f)], [Satin(0xE0303A)], 16, Caps.None);
    })
    {
        Life = () =>
        [
            new Node(Afterwards)
            {
                Habit.Of(Joey, "Dance").At(2.7f, .14f, .1f).Turned(160), Rings.Moving().At(Bath, -.02f, .2f),
                new Node("Leo") { Bather.Moving().Floating(.09f, 3.2f) }.At(Bath, 0, .2f).Scaled(1.2f),
            },
        ],
    };
}
