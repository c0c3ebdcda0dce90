using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>What only <see cref="PriceOnRequest"/> has.</summary>
static class PriceOnRequestSights
{
    static readonly Finish Marble = 0xF4EEF4, Gold = Satin(0xFFC62E), Hedge = 0x2C8448;

    /// <summary>Lawn that is mown in two directions, at two prices.</summary>
    public static readonly Prop Lawn = new("lawn", mesh =>
    {
        const float tile = 4;
        foreach (var side in new[] { -1, 1 })
            for (var row = -20; row < 16; row++)
                for (var column = 0; column < 8; column++)
                    mesh.Flat(Side.Lying(new(side * (4.9f + (column + .5f) * tile), -.01f, row * tile + 2), tile, tile), (row + column) % 2 == 0
                        ? 0x78C05C : 0x549C48);
    });

    public static Prop Topiary(int kind) => new("topiary", mesh =>
    {
        mesh.Box(default, new(1.2f, .8f, 1.2f), Marble, .08f, new(1.12f, 1.12f), 0x5A3426).Cylinder(new(0, .7f, 0), .12f, .8f, 0x7A5236, sides: 6);
        if (kind == 0)
            mesh.Ball(new(0, 1.9f, 0), new(.85f), Hedge, 1).Ball(new(0, 3.15f, 0), new(.58f), Hedge, 1).Ball(new(0, 3.95f, 0), new(.34f), Hedge, 1);
        else if (kind == 1)
            mesh.Ball(new(0, 2, 0), new(1), Hedge, 1);
        else
            mesh.Lathe(new(0, 1.2f, 0), [(.9f, 0), (.7f, .9f), (.82f, .95f), (.5f, 1.9f), (.6f, 1.95f), (.05f, 3)], [Hedge], 10);
    });

    public static readonly Prop GoldLamp = new("gold lamp", mesh => mesh
        .Cylinder(default, .24f, .3f, Marble, .2f, 10).Cylinder(new(0, .3f, 0), .09f, 3.8f, Gold, .07f, 8)
            .Ball(new(0, 4.4f, 0), new(.42f), Lamp(0xFFF6D8), 1).Ball(new(0, 4.9f, 0), new(.14f), Gold, 0));

    /// <summary>A statue of the owner, like all of them.</summary>
    public static readonly Prop Statue = new("statue", mesh =>
    {
        mesh.Box(default, new(1.9f, 1.5f, 1.9f), Marble, .1f, new(.86f, .86f));
        var look = new PersonLook("marble") { Feminine = true, Hair = Hair.Bob, HairColor = 0xF4EEF4, Skin = 0xF4EEF4, Outfit = Outfit.Dress,
            Top = 0xF4EEF4, Accent = 0xFFFFFF, Pants = 0xF4EEF4, Shoes = 0xE0D8E4 };
        using (mesh.At(0, 1.5f, 0, scale: 1.4f))
            mesh.Person(look, Move.PointUp, 0, 0);
        using (mesh.At(.1f, 1.35f, 1))
            Timber.Hang(mesh, "$$$", .55f);
    });

    public static readonly Prop Fountain = new("fountain", mesh =>
    {
        Basins(mesh, Satin(0x48C0E0), Satin(0x68D0E8), Satin(0x88DCF0));
        for (var i = 0; i < 10; i++)
            using (mesh.At(turn: i * 36))
                mesh.Tube([new(0, 4.6f, .2f), new(0, 5.4f, 1.2f), new(0, 4.4f, 2.3f), new(0, 1, 3.4f)], .09f, Satin(0xC8F4FC), .16f, 4);
    })
    {
        Life = () => [Fx.Foam().Always().At(0, 1, 3)],
    };

    /// <summary>The fountain before it is bought. Water is extra.</summary>
    public static readonly Prop DryFountain = new("dry fountain", mesh =>
    {
        Basins(mesh, 0xB8ACA0, 0xC4B8AC, 0xC4B8AC);
        using (mesh.At(0, 2.2f, 5.5f))
            Timber.Hang(mesh, "$2.4M", 1.5f);
    });

    static void Basins(MeshBuilder mesh, Finish low, Finish middle, Finish high) => mesh
        .Lathe(default, [(5.4f, 0), (5.4f, .9f), (4.9f, 1), (4.8f, .7f)], [Marble, 0xFFFFFF, Marble], 28, cap: low)
        .Lathe(new(0, .6f, 0), [(1, 0), (.7f, 1.6f), (2.6f, 2.3f), (2.5f, 2.5f), (2.2f, 2.3f)], [Marble], 20, cap: middle)
        .Lathe(new(0, 2.8f, 0), [(.5f, 0), (.4f, 1), (1.3f, 1.5f), (1.2f, 1.65f)], [Gold], 16, cap: high);

    /// <summary>The great chair, before anybody sits on it.</summary>
    public static readonly Prop Throne = new("throne", mesh =>
    {
        Finish velvet = 0xD82850, deep = 0xB01C44, gold = Satin(0xFFC62E), shade = Satin(0xE8A01E);
        mesh.Loft([Ring.Circle(0, 6.3f, 36, .9f), Ring.Circle(.12f, 6.1f, 36, .9f)], [0xFFF4E4], Caps.Top)
            .Loft([Ring.Circle(.13f, 5.5f, 36, .9f), Ring.Circle(.14f, 5.3f, 36, .9f)], [gold], Caps.Top, 0xFFF4E4);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -2.2f, 1.7f })
                mesh.Lathe(new(x * 3, .1f, z), [(.5f, 0), (.3f, .5f), (.55f, 1.1f)], [gold], 10);
        mesh.Box(new(0, 1.1f, -.2f), new(7, .8f, 5), gold, .2f).Box(new(0, 1.8f, -.1f), new(5.6f, 1.2f, 4.7f), velvet, .5f);
        // The back, with its buttons.
        using (mesh.At(0, 2, -2.5f, pitch: -7))
        {
            Vector2[] outline = [new(-3.2f, 0), new(3.2f, 0), .. Enumerable.Range(0, 13)
                .Select(i => new Vector2(MathF.Cos(i * MathF.PI / 12) * (3.3f + .25f * MathF.Sin(i * MathF.PI / 12)),
                4.6f + MathF.Sin(i * MathF.PI / 12) * 2.5f))];
            mesh.Extrude(outline, -.7f, .35f, gold, .18f, shade);
            mesh.Extrude([.. outline.Select(point => new Vector2(point.X * .84f, point.Y * .9f + .2f))], .2f, .75f, velvet, .3f, deep);
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 4 - row % 2; i++)
                    mesh.Ball(new((i - (3 - row % 2) / 2f) * 1.35f, 1.7f + row * 1.15f, .76f), new(.17f, .17f, .08f), gold, 0);
            mesh.Ball(new(0, 7.5f, -.1f), new(.65f, .7f, .5f), gold, 1);
        }
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 3.15f, 1.8f, -.1f))
                mesh.Box(default, new(1.15f, 1.7f, 4.6f), velvet, .4f).Axle(new(0, 1.75f, 0), .1f, .1f, gold, 6)
                    .Box(new(0, 1.65f, .1f), new(1.3f, .35f, 4.9f), gold, .15f).Ball(new(0, 1.85f, 2.55f), new(.62f, .6f, .3f), gold, 1);
        for (var i = 0; i < 4; i++)
            mesh.Box(new(0, .1f, 2.9f + i * .55f), new(2.6f, 1.7f - i * .45f, .6f), 0xFFF4E4, .04f, top: 0xD82850);
    });

    /// <summary>The great chair while it is for sale. To hear the price, please sit down first.</summary>
    public static readonly Prop Chair = new("chair", mesh =>
    {
        Throne.AddTo(mesh, 0, 0);
        using (mesh.At(3.9f, 3.6f, 3.4f))
            Timber.Hang(mesh, "$ ? ?", 1.5f);
        mesh.Box(new(3.9f, 0, 3.2f), new(.18f, 5, .18f), Gold, 0);
        // The man who sits there has heard the price.
        mesh.Person(Crowd.Drivers[4], Move.Stress, .2f, 1, 180, 3).Person(Cast.Sabrina, Move.Explain, -3.6f, 4.2f, 150, .12f);
    });

    public static readonly Prop Gate = new("golden gate", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 4.7f, 0, 0), new(1.15f, 5.4f, 1.15f), Marble, .1f).Box(new(side * 4.7f, 5.4f, 0), new(1.45f, .4f, 1.45f), Gold, .06f)
                .Ball(new(side * 4.7f, 6.5f, 0), new(.6f), Gold, 1);
    });

    static readonly Sign Marking = SignPainter.Paint(7, 4.6f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0xCCBCB2)));
        SignPainter.Text(canvas, "SOLD", 350, 235, 660, 440, new(default, default, Color.Hex(0xE8283C), Color.White));
    });

    /// <summary>The word SOLD, painted on the road. That one is sold, too.</summary>
    public static readonly Prop Sold = new("sold", mesh => mesh
        .Picture(Side.Lying(new(0, GroundMarks.OnRoad, 0), 6.7f, 4.8f), Marking.UpperLeft, Marking.LowerRight, 0xFFFFFF));
}
