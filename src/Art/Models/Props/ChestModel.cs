using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A treasure chest for close-ups, closed or open and brimming with coins. Its colour tells its worth.</summary>
/// <param name="keepsake">Stands on the lid, and among the treasure, and says where the chest comes from.</param>
public sealed class ChestModel(string name, int wood, int dark, int metal, int gem, Action<MeshBuilder>? keepsake = null)
{
    const float Width = 4.2f, Depth = 2.7f, Height = 1.75f;

    public static readonly ChestModel Wooden = new("wooden chest", 0xC9773C, 0x9A5428, 0xC3CDDC, 0xE8392F);
    public static readonly ChestModel Blue = new("blue chest", 0x2E7FE8, 0x1C57B4, 0xE6EDF8, 0x46C3E8);
    public static readonly ChestModel Violet = new("violet chest", 0x8A4BE0, 0x5E2CAE, 0xF5AC2A, 0xF26D9B);
    public static readonly ChestModel Red = new("red chest", 0xE0343A, 0xA81E2A, 0xF5AC2A, 0x2FB4FF);

    public static readonly ChestModel Soapy = new("soapy chest", 0xC9773C, 0x9A5428, 0xC3CDDC, 0x46C3E8, CarWashModel.Sponge);
    public static readonly ChestModel SpareRoll = new("spare roll chest", 0xC9773C, 0x9A5428, 0xC3CDDC, 0x8A4BE0, ToiletModel.Roll);

    /// <summary>Chests with pieces of fuel recipes.</summary>
    public static readonly ChestModel Fuel = new("fuel chest", 0xC9773C, 0x9A5428, 0xC3CDDC, 0xE8392F, GasStationModel.Can);
    public static readonly ChestModel BlueFuel = new("blue fuel chest", 0x2E7FE8, 0x1C57B4, 0xE6EDF8, 0x46C3E8, GasStationModel.Can);
    public static readonly ChestModel VioletFuel = new("violet fuel chest", 0x8A4BE0, 0x5E2CAE, 0xF5AC2A, 0xF26D9B, GasStationModel.Can);

    /// <summary>The chests of winners are metal all over.</summary>
    public static readonly ChestModel Bronze = new("bronze chest", 0xB4623A, 0x74381C, 0xF2AE80, 0x21B08A);
    public static readonly ChestModel Silver = new("silver chest", 0xA9BAD8, 0x6A7EA8, 0xF2F6FF, 0x2E8BFF);
    public static readonly ChestModel Gold = new("gold chest", 0xFFB820, 0xC87A0C, 0xFFE88A, 0xE8392F);

    public static readonly IReadOnlyList<ChestModel> All = [Wooden, Soapy, SpareRoll, Fuel, BlueFuel, VioletFuel, Blue, Violet, Red, Bronze, Silver, Gold];

    /// <summary>Softer than the sun, which bleaches gold, and with a bright rim.</summary>
    public static readonly Lighting Light = Lighting.Display with { Surfaces = new(.72f, .66f, .72f), Rim = .7f };

    readonly Finish _wood = Satin(wood), _dark = dark, _metal = Paint(metal);
    Mesh? _closed, _open, _lid;

    public string Name => name;

    public Mesh Closed => _closed ??= Make("closed", BuildClosed);

    public void BuildClosed(MeshBuilder mesh)
    {
        mesh.Box(default, new(Width, Height, Depth), _wood, .14f, new(1.04f, 1.04f));
        Fittings(mesh);
        using (mesh.At(y: Height + .02f))
            BuildLid(mesh);
        Lock(mesh, Height - .42f);
    }

    /// <summary>The body without its lid, full of coins.</summary>
    public Mesh Open => _open ??= Make("open", mesh =>
    {
        mesh.Box(new(0, 0, Depth / 2 - .15f), new(Width, Height, .3f), _wood, .1f, new(1.03f, 1));
        mesh.Box(new(0, 0, .15f - Depth / 2), new(Width, Height, .3f), _dark, .1f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * (Width / 2 - .15f), 0, 0), new(.3f, Height, Depth), _wood, .1f);
        Fittings(mesh);
        Lock(mesh, Height - .95f);
        Treasure(mesh);
        if (keepsake is not null)
            using (mesh.At(-.1f, Height - .1f, -.2f, turn: 16, scale: .42f))
                keepsake(mesh);
    });

    /// <summary>The lid alone, its hinge along the X axis, so that it can be swung open.</summary>
    public Mesh Lid => _lid ??= Make("lid", mesh =>
    {
        using (mesh.At(z: Depth / 2))
            BuildLid(mesh);
    });

    /// <summary>Where the lid's hinge sits on the body.</summary>
    public static Vector3 Hinge => new(0, Height + .02f, -Depth / 2);

    Mesh Make(string part, Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build($"{name} {part}");
    }

    /// <summary>Planks, bands, corners and the rim.</summary>
    void Fittings(MeshBuilder mesh)
    {
        for (var i = 1; i < 3; i++)
            mesh.Flat(Side.Upright(new(0, i * Height / 3 - .02f, Depth / 2 * (1 + .013f * i) + .006f), Width * .98f, .045f), _dark);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * Width * .33f, -.02f, Depth / 2 - .02f), new(.5f, Height + .05f, .26f), _metal, .07f);
            Rivets(mesh, side * Width * .33f, Depth / 2 + .11f);
            foreach (var end in new[] { -1, 1 })
                mesh.Box(new(side * Width / 2 * .985f, -.03f, end * Depth / 2 * .985f), new(.36f, .58f, .36f), _metal, .1f);
            mesh.Box(new(side * (Width / 2 + .05f), Height - .28f, 0), new(.2f, .3f, Depth + .2f), _metal, .07f);
        }
        mesh.Box(new(0, Height - .28f, Depth / 2 + .05f), new(Width + .22f, .3f, .2f), _metal, .07f);
    }

    void Rivets(MeshBuilder mesh, float x, float z)
    {
        for (var i = 0; i < 3; i++)
            mesh.Ball(new(x, .3f + i * .45f, z), new(.075f, .075f, .05f), _metal.Shade(1.15f), 1);
    }

    void BuildLid(MeshBuilder mesh)
    {
        using (mesh.At(turn: -90))
        {
            mesh.Extrude(Arch(Depth / 2, 1.12f, 0), -Width / 2, Width / 2, _wood, .12f);
            foreach (var side in new[] { -1, 1 })
            {
                mesh.Extrude(Arch(Depth / 2 + .09f, 1.21f, -.02f), side * Width * .33f - .26f, side * Width * .33f + .26f, _metal, .06f);
                mesh.Extrude(Arch(Depth / 2 + .06f, 1.17f, -.01f), side * (Width / 2 - .08f) - .12f, side * (Width / 2 - .08f) + .12f, _metal, .05f);
            }
        }
        mesh.Box(new(0, 0, Depth / 2 + .04f), new(Width + .1f, .26f, .2f), _metal, .07f);
        if (keepsake is not null)
            using (mesh.At(y: 1.2f, turn: -14, scale: .62f))
                keepsake(mesh);
        // The lining, seen when the lid is up.
        mesh.Box(new(0, -.06f, 0), new(Width - .5f, .1f, Depth - .56f), _dark.Shade(.45f), .02f);
        mesh.Box(new(0, -.1f, 0), new(Width - 1, .12f, Depth - 1.05f), _dark.Shade(.7f), .04f);
        using (mesh.At(y: -.1f, pitch: -90))
            mesh.Extrude(Star(.72f), 0, .1f, _metal, .04f);
    }

    void Lock(MeshBuilder mesh, float y) => mesh
        .Box(new(0, y, Depth / 2 + .16f), new(.95f, 1.05f, .26f), _metal, .14f)
        .Ball(new(0, y + .55f, Depth / 2 + .29f), new(.25f, .25f, .14f), Glass(gem));

    void Treasure(MeshBuilder mesh)
    {
        mesh.Box(new(0, Height - .5f, 0), new(Width - .5f, .1f, Depth - .5f), Lamp(0xFFC93A), .02f);
        mesh.Ball(new(0, Height - .45f, 0), new(Width / 2 - .35f, .55f, Depth / 2 - .3f), Sign(0xF2921E));
        var random = new Random(4);
        float Spread(float width) => (random.NextSingle() - .5f) * width;
        for (var i = 0; i < 40; i++)
        {
            float x = Spread(Width - 1.1f), z = Spread(Depth - 1);
            var y = Height - .3f + .42f * (1 - x * x / 3 - z * z / 1.6f) + random.NextSingle() * .14f;
            using (mesh.At(x, y, z, random.Next(360), pitch: random.Next(-40, 40), roll: random.Next(-30, 30)))
                mesh.Lathe(new(0, -.05f, 0), [(.3f, 0), (.32f, .03f), (.32f, .09f), (.28f, .12f)], [Paint(0xE88E14), Sign(0xFFB020), Sign(0xFFC02E)], 14);
        }
        foreach (var (x, z, color) in new (float, float, Finish)[] { (-1, .5f, 0x2FB4FF), (.9f, .6f, 0xF26D9B), (.1f, .75f, 0x3FD08A), (-.35f, -.2f, 0x9A6BFF) })
            mesh.Rock(new(x, Height + .14f, z), new(.3f, .3f, .3f), Glass(color), 1, 0, 0);
    }

    static Vector2[] Star(float radius) =>
        [.. Enumerable.Range(0, 10).Select(i => new Vector2(-MathF.Sin(i * MathF.PI / 5), MathF.Cos(i * MathF.PI / 5)) * radius * (i % 2 == 0 ? 1 : .48f))];

    /// <summary>The end of a barrel-shaped lid, from its foot at a height.</summary>
    static Vector2[] Arch(float radius, float rise, float foot) =>
    [
        new(radius, foot),
        .. Enumerable.Range(0, 13).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 12) * radius, .12f + MathF.Sin(i * MathF.PI / 12) * rise)),
        new(-radius, foot),
    ];
}
