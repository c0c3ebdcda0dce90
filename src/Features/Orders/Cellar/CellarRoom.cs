using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>
/// The cellar under the first pump: stone, copper and a way up into the night. Zero is the front edge of the counter's top, over which
/// callers talk and on which the still stands.
/// </summary>
static class CellarRoom
{
    /// <summary>To both sides: as much as the widest window shows.</summary>
    const float Reach = 16;

    public static readonly Lighting Light = Lighting.Display with
    {
        ToSun = new(-.5f, .9f, 1), Sun = new Vector3(1, .82f, .66f) * 1.7f, Sky = new Vector3(.36f, .5f, .8f) * .72f, Bounce = new Vector3(.4f, .9f, .7f) * .55f,
        Surfaces = new(.82f), Rim = .3f,
    };

    public static readonly Finish Wood = 0x9A6A44, DarkWood = 0x6E4A34, Iron = Satin(0x5A6480), Copper = Engine.Finish.Paint(0xD8763A),
        Brass = Satin(0xF0B03A), Steel = Satin(0xB9C2D2);

    static readonly Finish[] StoneTones = [0x5A6A78, 0x64748A, 0x526072, 0x6A7A86, 0x586874];
    static readonly MeshShelf<string> Meshes = new();

    /// <summary>Where callers stand: shelves behind them, and stairs up to the stars.</summary>
    public static Mesh Counter => Make("cellar counter", mesh =>
    {
        mesh.Planks();
        using var back = mesh.At(0, 1.82f, -1.4f);
        mesh.Stones(-2.8f, (1.6f, 3.4f)).Stairs(2.5f);
        mesh.Shelf(-2.55f, .05f, OrderItemType.reagent_cactus.GetModel(), OrderItemType.reagent_octane.GetModel(), Fuels.Find("Common_3")!.Can)
            .Shelf(-2.55f, 1.3f, OrderItemType.reagent_wd.GetModel(), Fuels.Find("Epic_1")!.Can, OrderItemType.reagent_zone51.GetModel());
        mesh.Shelf(6.3f, .05f, Fuels.Find("Common_6")!.Can, Fuels.Find("Rare_6")!.Can, Fuels.Find("Common_4")!.Can)
            .Shelf(6.3f, 1.3f, Fuels.Find("Common_8")!.Can, OrderItemType.reagent_titan.GetModel(), Fuels.Find("Rare_7")!.Can);
        foreach (var (x, z, tone) in new[]
        {
            (-3.3f, .5f, 0x9A5A34), (-2.35f, .6f, 0x9A5A34), (-6.2f, .5f, 0x3F6A8A), (-7.1f, .4f, 0x9A5A34), (-8.1f, .6f, 0x8A4A3A),
            (5.9f, .6f, 0x4A7A5A), (8.4f, .5f, 0x9A5A34), (-10.2f, .5f, 0x4A7A5A), (11, .5f, 0x3F6A8A),
        })
            Street.Barrel(tone).AddTo(mesh, x, z, scale: 1.25f, y: -2.3f);
        for (var x = -.55f; x > -Reach; x -= 5.2f)
            mesh.Lamp(x).Lamp(4.1f - x);
        mesh.Box(new(0, 3.05f, .4f), new(2 * Reach, .34f, .4f), DarkWood, .06f);
    });

    /// <summary>Where fuel is made. The vessels stand on the counter.</summary>
    public static Mesh Laboratory => Make("cellar laboratory", mesh =>
    {
        mesh.Planks();
        using var back = mesh.At(0, .3f, -1.5f);
        mesh.Stones(-1).Still();
        foreach (var x in new[] { -8.2f, 8.2f })
            mesh.Shelf(x, .5f, Fuels.Find("Common_1")!.Can, OrderItemType.reagent_octane.GetModel(), Fuels.Find("Rare_2")!.Can)
                .Shelf(x, 2, Fuels.Find("Common_5")!.Can, Fuels.Find("Epic_2")!.Can, OrderItemType.reagent_cactus.GetModel());
    });

    static Mesh Make(string name, Action<MeshBuilder> build) => Meshes.Get(name, () =>
    {
        var builder = new MeshBuilder();
        build(builder);
        return builder.Front().Build(name);
    });

    /// <summary>The counter: its top, and boards down to the floor.</summary>
    static MeshBuilder Planks(this MeshBuilder mesh)
    {
        const float width = .9f, down = 9;
        mesh.Box(new(0, -.26f, -.9f), new(2 * Reach, .26f, 1.84f), 0xB07C50, .05f).Flat(Side.Upright(new(0, -down, -.32f), 2 * Reach, down - .26f), 0x1A1022);
        for (var i = 0; i * width < 2 * Reach; i++)
            mesh.Box(new(i * width - Reach, -down, -.3f), new(width - .03f, down - .26f, .2f), new Finish(Color.Hex(0x6A5056)).Shade(.84f + i * 7 % 5 * .04f), .03f);
        return mesh;
    }

    /// <param name="door">From where to where the wall is open. Stones end there, behind its posts.</param>
    static MeshBuilder Stones(this MeshBuilder mesh, float bottom, (float Left, float Right)? door = null)
    {
        const float top = 9, row = .42f, least = .25f;
        var random = new Random(2);
        for (var (y, i) = (bottom, 0); y < top; y += row, i++)
            for (var x = -Reach - i % 2 * .3f; x < Reach;)
            {
                var (width, next) = (.5f + random.NextSingle() * .42f, x);
                if (door is var (left, right) && x < right && x + width + least > left)
                    (width, next) = (left - x, right);
                else
                    next += width;
                mesh.Flat(Side.Upright(new(x + width / 2, y, -.12f), width, row), 0x2A3442)
                    .Box(new(x + width / 2, y, -.16f - random.NextSingle() * .06f), new(width - .05f, row - .04f, .3f), StoneTones[random.Next(StoneTones.Length)], .1f);
                x = next;
            }
        return mesh;
    }

    static void Stairs(this MeshBuilder mesh, float x)
    {
        mesh.Flat(Side.Upright(new(x, -1.2f, -1.9f), 3, 4), Neon(0x1E2A62)).Flat(Side.Upright(new(x, 2.8f, -1.9f), 3, 7), 0x2A3442)
            .Ball(new(x + .3f, 2.25f, -1.85f), new(.27f, .27f, .02f), Neon(0xFFEDB0), 3);
        for (var i = 0; i < 22; i++)
            mesh.Ball(new(x - 1.1f + i * .37f % 2.2f, .4f + i * .53f % 2.2f, -1.86f), new(.012f + i % 3 * .009f), Neon(0xFFFFFF), 1);
        for (var i = 0; i < 7; i++)
            mesh.Box(new(x, -2.4f + i * .3f, .1f - i * .22f), new(1.7f, .3f, .5f), new Finish(Color.Hex(0x6A7A92)).Shade(.8f + i * .07f), .05f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(x + side * .86f, -2.4f, -.02f), new(.2f, 5.4f, .34f), DarkWood, .05f);
    }

    /// <summary>A shelf with things that nobody has labelled.</summary>
    static MeshBuilder Shelf(this MeshBuilder mesh, float x, float y, params Trinket[] things)
    {
        mesh.Box(new(x, y - .1f, .22f), new(2.5f, .1f, .7f), Wood, .03f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(x + side * 1.05f, y - .4f, .1f), new(.1f, .3f, .4f), DarkWood, .02f);
        foreach (var (i, thing) in things.Index())
            using (mesh.At(x - .75f + i * .76f, y + .43f, .24f, 10 - i * 8, .33f))
                thing.Build(mesh);
        return mesh;
    }

    static MeshBuilder Lamp(this MeshBuilder mesh, float x) => mesh
        .Tube([new(x, 3.1f, .6f), new(x, 2.45f, .6f)], .025f, 0x23283C)
        .Ball(new(x, 2.3f, .6f), new(.15f, .18f, .15f), Neon(0xFFE9A0), 3).Cylinder(new(x, 2.4f, .6f), .07f, .12f, Brass, sides: 12);
}
