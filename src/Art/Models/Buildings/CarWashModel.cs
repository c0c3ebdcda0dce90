using static Engine.Finish;

namespace Art;

/// <summary>Two lanes between spinning brushes, a sponge and bubbles above.</summary>
sealed class CarWashModel() : BuildingModel("car wash")
{
    static readonly Sign Title = SignPainter.Word("CAR WASH", 5.8f, 1.6f, SignColors.Blue);
    static readonly Finish Blue = 0x2E8BFF, Tile = 0xF4FAFF, Foam = Glass(0xDDF4FF);

    public override Color Accent => Color.Hex(0x2E8BFF);
    protected override Finish Pad => 0x9DB2C8;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.6f, scale: 1.08f))
            House(lot);
        lot.Add(Street.Cone, 5.2f, -2.9f);
        lot.Add(Street.Cone, -5.3f, -2);
        lot.Add(Street.Cone, -5.3f, -2.9f);
    }

    /// <summary>A bucket, a sponge and a long afternoon.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        Landmarks.Pond(0x8FD8F0, 0x58BCE8).AddTo(mesh, 0, .4f, 10, .8f);
        mesh.Parked(Cars.Hatchback, 0xFFC62E, -.6f, -.3f, 245).Person(3, Move.Wipe, 2.3f, 1.2f, 270);
        foreach (var (x, y, z, size) in
            new[] { (-.5f, 1.75f, -.5f, .6f), (.1f, 1.7f, -.3f, .45f), (-1.8f, 1.05f, .3f, .5f), (-.4f, .1f, 1.5f, .45f), (.3f, .1f, 1.4f, .3f) })
            mesh.Ball(new(x, y, z), new(size, size * .7f, size), 0xFFFFFF, 1);
        mesh.Cylinder(new(1.5f, 0, 2.4f), .34f, .6f, 0xE8392F, .45f, 10, cap: 0xFFFFFF);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float width = 8.4f, depth = 4.8f, height = 3.5f;
        mesh.Box(default, new(width + .16f, .3f, depth + .1f), 0x7E8AA0);
        mesh.Box(new(0, 0, .3f - depth / 2), new(width - 1, height - .5f, .3f), 0x274B7A);
        foreach (var (x, pillar) in new[] { (-3.7f, 1f), (0, .7f), (3.7f, 1) })
        {
            mesh.Box(new(x, 0, 0), new(pillar, height, depth), Tile);
            mesh.Box(new(x, .9f, 0), new(pillar + .03f, .3f, depth + .03f), Satin(Blue), .02f);
        }
        mesh.Box(new(0, height - .8f, 0), new(width, .9f, depth), Tile);
        mesh.Slab(-width / 2 - .16f, width / 2 + .16f, -depth / 2 - .16f, depth / 2 + .16f, height + .02f, .5f, .35f, Satin(0x8FC6FF), .12f, Satin(Blue));
        mesh.Flat(Side.Lying(new(0, height + .53f, 0), width - .8f, depth - .8f), 0xBFE0FF);

        foreach (var lane in new[] { -2f, 2 })
        {
            using (mesh.At(lane, .3f, depth / 2 - .6f))
            {
                Brush(mesh, -.95f, Satin(0xFF5EA0));
                Brush(mesh, .95f, Satin(0x35D0FF));
                for (var i = 0; i < 7; i++)
                    mesh.Box(new(i * .38f - 1.15f, 1.6f, .5f), new(.28f, .95f, .05f), i % 2 == 0 ? 0xFFFFFF : Blue);
            }
            mesh.Flat(Side.Lying(new(lane, .31f, 1.6f), 1.3f, 2), 0x8FD8F5);
        }
        mesh.Board(Title, 0, height + .65f, depth / 2 - .2f, 0x1D5FD0, .35f, legs: false);
        using (mesh.At(1.7f, height + .5f, -1.2f, turn: -8))
            lot.Emblem(Sponge);
        foreach (var (x, y, z, radius) in new[]
        {
            (.35f, 5, -.7f, .5f), (.95f, 5.4f, -.7f, .34f), (3.2f, 4.9f, -.7f, .42f), (2.8f, 5.4f, -.7f, .26f),
            (-3.4f, 4.5f, 1.5f, .55f), (-3, 5.25f, 1.2f, .32f), (3.4f, 4.35f, 1.2f, .5f), (-3.9f, 5.2f, 1, .22f),
        })
            mesh.Ball(new(x, y, z), new(radius, radius, radius), Foam, radius > .4f ? 2 : 1);
    }

    static void Brush(MeshBuilder mesh, float x, Finish finish)
    {
        using (mesh.At(x))
            mesh.Loft([.. Enumerable.Range(0, 8).Select(i => Ring.Circle(i * .32f, i % 2 == 0 ? .32f : .46f, 10))],
                [finish, finish.Shade(.85f)], Caps.Top, smoothing: 20);
    }

    internal static void Sponge(MeshBuilder mesh)
    {
        mesh.Box(default, new(3.04f, .5f, 1.74f), 0x3FC46A, .14f);
        mesh.Box(new(0, .34f, 0), new(3, .86f, 1.7f), 0xFFD23F, .22f, top: 0xFFDF62);
        foreach (var (x, z) in new[] { (-.9f, -.3f), (-.3f, .35f), (.3f, -.25f), (.9f, .3f), (.05f, .05f), (-.85f, .4f) })
            mesh.Panel(Side.Lying(new(x, 1.2f, z), .28f, .22f), 0xE5AC1E, .1f);
        foreach (var x in new[] { -.8f, -.1f, .7f })
            mesh.Panel(Side.Upright(new(x, .55f + x * .1f, .85f), .26f, .2f), 0xE5AC1E, .1f);
    }
}
