using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The S.S. Allegedly, a ferry that all traffic comes out of. She opens her mouth for everybody, and has seen nothing.</summary>
static class Ferry
{
    /// <summary>Metres from her bow to where cars can't be seen in her any more.</summary>
    public const float Hold = 15;

    const float Inside = 4.6f, Deck = 5.2f, Stern = -47;

    /// <summary>Seconds from one blink of her eyes to the next.</summary>
    const float Blinking = 5.3f;

    static readonly Finish Hull = Satin(0x2C3A5C), White = Satin(0xFFF1DC), Red = Satin(0xE0303A), Dark = 0x1A1E30, Window = Neon(0xF0B040);

    public const string Name = "S.S. ALLEGEDLY";

    public static readonly SignColors NameColors = new(Color.Hex(0x2C3A5C), Color.Hex(0x2C3A5C), Color.Hex(0xFFF1DC), Color.Hex(0x141A2C));

    /// <summary>A red carpet for everybody, whatever they have done.</summary>
    static readonly Prop Carpet = new("carpet", mesh => mesh
        .Flat(Side.Lying(new(0, .09f, 0), 7.2f, 7.4f), 0xC8202E).Flat(Side.Lying(new(0, .096f, 0), 6.5f, 6.7f), 0xE8343E));

    /// <summary>Raised, with her name and two sleepy eyes.</summary>
    static readonly Prop Bow = new("bow", mesh =>
    {
        mesh.Slab(-6.2f, 6.2f, -1.4f, 1.4f, -.4f, 3.6f, 1.3f, Hull, .25f).Slab(-6.3f, 6.3f, -1.5f, 1.5f, 2.76f, .5f, 1.3f, White, .1f)
            .Slab(-6.1f, 6.1f, -1.3f, 1.3f, -.75f, .5f, 1.2f, Red, .05f)
            .Board(SignPainter.Word(Name, 6.2f, 1.1f, NameColors), 0, .1f, 1.46f, Hull, .04f, legs: false);
        foreach (var x in new[] { -4.4f, 4.4f })
            mesh.Panel(Side.Upright(new(x, .15f, 1.42f), 1.9f, 1.9f), White, .95f, .02f)
                .Panel(Side.Upright(new(x, .4f, 1.42f), 1.4f, 1.4f), Neon(0xFFE49A), .7f, .04f).Panel(Side.Upright(new(x * .955f, .4f, 1.42f), .6f, .8f), Dark, .3f, .06f)
                .Panel(Side.Upright(new(x, 1.2f, 1.42f), 1.96f, .9f), Hull.Shade(.8f), .3f, .08f);
    });

    /// <summary>The lower half of her lids, one metre above it while she is awake.</summary>
    static readonly Prop Lids = new("lids", mesh =>
    {
        foreach (var x in new[] { -4.4f, 4.4f })
            mesh.Panel(Side.Upright(new(x, 1.22f, 1.42f), 1.94f, .86f), Hull.Shade(.8f), .3f, .075f);
    });

    public static readonly Prop Ship = new("ferry", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            Cheek(mesh, side);
        // The way through her is lit from the first metres on.
        mesh.Flat(Side.Lying(new(0, .085f, -4.6f), Inside * 2, 9), Lamp(0xB87A40)).Box(new(0, Deck, (Stern - 1) / 2), new(13.4f, .7f, -Stern), White, .1f);
        Bridge(mesh);
        Upstairs(mesh);
    })
    {
        Life = () =>
        [
            new Node("bow")
                {
                    new MeshRenderer { Mesh = Bow.Mesh, Material = SignPainter.Material, CastsShadow = false, CastsLight = false },
                    Lids.Moving().Doing(time => new(new(0, time % Blinking < .22f ? -1 : 0, 0), Quaternion.Identity)),
                }
                .At(0, 6.4f, 1.2f).Turned(0, 30).Arriving(Debut.Falls(-5)),
            Carpet.Standing().At(0, 0, 3.9f).Arriving(Debut.Unrolls(-3.7f)),
            Fx.Smoke(Color.Hex(0x5A6684), 2.4f).Always().At(0, 14, -15),
        ],
    };

    static void Cheek(MeshBuilder mesh, int side)
    {
        mesh.Loft([Level(-1, -.9f), Level(.7f, -.5f), Level(1.1f, -.4f), Level(Deck + .2f, .3f), Level(Deck + .7f, .35f)], [Red, White, Hull, White],
            Caps.Top, White, 20);
        // The inner side, which she forgot to switch off.
        var wall = Side.Upright(default, 8, Deck - .2f);
        using (mesh.At(side * Inside, .1f, -3.6f, turn: side * 90))
            mesh.Flat(wall, Lamp(0xC88444));
        for (var i = 0; i < 9; i++)
            using (mesh.At(side * 7.05f, 3.1f, -6 - i * 4.4f, turn: side * -90))
                mesh.Panel(Side.Upright(default, 1, 1), White, .5f, .02f).Panel(Side.Upright(new(0, .14f, 0), .72f, .72f), Window, .36f, .04f);

        Vector3[] Level(float y, float grow)
        {
            Vector3[] ring = [new(side * Inside, y, .6f + grow), new(side * (5.2f + grow), y, 1 + grow), new(side * (6.3f + grow), y, -1.2f),
                new(side * (6.8f + grow), y, -5), new(side * (6.8f + grow), y, Stern), new(side * Inside, y, Stern)];
            return side < 0 ? ring : [.. ring.Reverse()];
        }
    }

    static void Bridge(MeshBuilder mesh)
    {
        mesh.Box(new(0, Deck + .6f, -9), new(9.6f, 2.4f, 6), White, .2f).Box(new(0, Deck + 3, -9.6f), new(7, 2, 4), White, .2f)
            .Box(new(0, Deck + 4.9f, -9.6f), new(7.6f, .35f, 4.6f), Red, .08f);
        for (var i = -3; i <= 3; i++)
            mesh.Flat(Side.Upright(new(i * 1.25f, Deck + 1.3f, -5.98f), .8f, .9f), Window);
        for (var i = -2; i <= 2; i++)
            mesh.Flat(Side.Upright(new(i * 1.2f, Deck + 3.6f, -7.58f), .9f, .8f), Window);
        mesh.Lathe(new(0, Deck + 2.8f, -15), [(1.7f, 0), (1.64f, 2.4f), (1.62f, 3.3f), (1.58f, 4.2f), (1.5f, 5.1f)], [Red, White, Red, Dark], 22, cap: Dark);
    }

    /// <summary>Cabins, boats and a pool, for those who look at her from above.</summary>
    static void Upstairs(MeshBuilder mesh)
    {
        mesh.Box(new(0, Deck + .6f, -31), new(8, 2.2f, 24), White, .2f).Box(new(0, Deck + 2.8f, -31), new(7, .2f, 23), 0x6A7694, .05f)
            .Slab(-2.5f, 2.5f, -37, -26, Deck + 2.9f, .4f, 1.4f, White).Slab(-2.1f, 2.1f, -36.6f, -26.4f, Deck + 3.2f, .12f, 1.1f, Lamp(0x58C8D8));
        for (var i = -2; i <= 2; i++)
            mesh.Flat(Side.Upright(new(i * 1.4f, Deck + 1.2f, -18.98f), .8f, .9f), Window);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                mesh.Ball(new(side * 5.4f, Deck + 1.2f, -21 - i * 6), new(.9f, .6f, 2.3f), Satin(0xFF8A3C), 2)
                    .Ball(new(side * 5.4f, Deck + 1.55f, -21 - i * 6), new(.7f, .42f, 1.9f), Hull.Shade(1.5f), 2);
    }
}
