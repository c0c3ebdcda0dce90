using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="MindTheCliff"/> has.</summary>
static class MindTheCliffSights
{
    /// <summary>A tree that has been leaning away from the wind all its life.</summary>
    public static Prop Cypress(int variant) => new("cypress", mesh =>
    {
        mesh.Tube([default, new(.3f, 1.2f, 0), new(.9f, 2.2f, 0)], .24f, 0x8A6A54, .14f, 7);
        foreach (var (x, y, z, size) in new[] { (.9f, 2.7f, 0, 1.25f), (2, 2.9f, .2f, .95f), (-.1f, 2.5f, .2f, .8f), (1.3f, 3.3f, -.2f, .8f) })
            mesh.Rock(new(x, y, z), new(size, size * .42f, size * .8f), variant % 2 == 0 ? 0x3C8C60 : 0x4C9C68, (int)(size * 50) + variant, .2f);
    });

    /// <summary>A caravan that stands on three wheels and a promise.</summary>
    public static readonly Prop Trailer = new("trailer", mesh =>
    {
        using (mesh.At(0, .2f, 1.2f, pitch: 9))
        {
            Camp.Caravan(0xFFC62E).AddTo(mesh, 0, 0, 0, 1.15f);
            mesh.Board(SignPainter.Word("ROAD CO.", 2.7f, .62f, SignColors.Yellow), -.2f, 3.2f, 1.2f, 0xFFF4DF, .1f, legs: false);
        }
    });

    /// <summary>The old sign, half way down the cliff that it warned of.</summary>
    public static readonly Prop LostSign = new("lost sign", mesh =>
    {
        using (mesh.At(0, -6.2f, -.2f, turn: 6, scale: 1.75f, roll: -13))
        {
            mesh.Box(new(-1.2f, -1.4f, -.1f), new(.16f, 3, .16f), 0x8A6A54, 0).Box(new(1.2f, -1.4f, -.1f), new(.16f, 2.4f, .16f), 0x8A6A54, 0);
            mesh.Board(SignPainter.Word("MIND THE CLIFF", 3.6f, 1, SignColors.Yellow), 0, 0, .1f, 0x1B2545, .1f, legs: false);
        }
    });

    /// <summary>An open pipe in the cliff, which whistles in the wind.</summary>
    public static readonly Prop Pipe = new("pipe", mesh => mesh
        .Tube([new(0, -2.6f, -3), new(0, -2.6f, 1.2f), new(0, -2.9f, 1.9f)], .5f, Satin(0xFFC62E), sides: 10)
            .Tube([new(0, -2.6f, .5f), new(0, -2.6f, .9f)], .68f, Satin(0xF09A1E), sides: 10)
        .Ball(new(0, -2.95f, 1.95f), new(.4f), 0x39344A, 1))
    {
        Life = () => [Fx.Pictures(Icon.Music, 1.2f).Always().At(0, -2.2f, 2.2f)],
    };

    public static readonly Prop Goat = new("goat", mesh =>
    {
        using (mesh.At(0, -3.7f, 0, turn: 10, scale: 1.5f))
        {
            Finish coat = 0xFFFFFF;
            mesh.Box(new(0, .5f, 0), new(1.1f, .6f, .5f), coat, .16f).Box(new(-.7f, .95f, 0), new(.5f, .4f, .34f), coat, .12f)
                .Tube([new(-.55f, 1.3f, .1f), new(-.2f, 1.6f, .1f)], .06f, 0x8A6A54, .02f, 4)
                .Box(new(-.85f, .7f, 0), new(.12f, .3f, .12f), 0xE0D4C8, 0);
            for (var i = 0; i < 4; i++)
                mesh.Box(new(i < 2 ? .4f : -.4f, 0, i % 2 * .3f - .15f), new(.12f, .55f, .12f), 0xD8CCC0, 0);
        }
        mesh.Rock(new(0, -4.2f, -.4f), new(1.6f, .6f, 1.2f), 0xFCE8C8, 5, .2f, 0);
    });

    static readonly Prop Hull = new("sail boat", mesh =>
    {
        mesh.Loft([Ring.Shape(0, 10, i => 1.2f, .42f), Ring.Shape(.6f, 10, i => 1.6f, .45f)], [Satin(0xE8392F)], Caps.Top, 0xD9A05A)
            .Tube([new(0, .5f, 0), new(0, 4.2f, 0)], .06f, 0x8A5F3E, sides: 5);
        Vector3 foot = new(.1f, .9f, .02f), top = new(.1f, 4.1f, .02f), clew = new(1.8f, 1, .3f), jib = new(-1.4f, 1, .3f),
            high = new(-.1f, 3.6f, .02f), low = new(-.1f, .9f, .02f);
        mesh.Triangle(foot, clew, top, 0xFFFFFF).Triangle(top, clew, foot, 0xFFFFFF).Triangle(low, high, jib, 0xFFC62E)
            .Triangle(jib, high, low, 0xFFC62E);
    });

    public static readonly Prop Boat = new("boat", mesh => mesh.Panel(Side.Lying(new(1.2f, -9.12f, -.9f), 4.6f, 1.5f), 0xE4FBFF, .7f))
    {
        Life = () => [Hull.Moving().At(0, -9.2f).Turned(30).Scaled(1.2f).Floating(.15f, 3)],
    };

    public static readonly Prop Falls = new("falls", mesh =>
    {
        for (var i = -2; i <= 2; i++)
            mesh.Tube([new(i * .32f, .1f, -8.6f), new(i * .34f, 0, -6.8f), new(i * .36f, -2, -5.9f), new(i * .42f, -9.1f, -5f)], .3f, i % 2 == 0
                ? Satin(0x68D0EC) : Satin(0xD8F8FF), .4f, 5);
    })
    {
        Life = () => [Fx.Foam().Always().At(0, -9, -4.6f)],
    };
}
