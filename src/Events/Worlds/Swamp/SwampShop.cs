using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The bayou's shop: crates on a jetty, all with marks of Kevin's teeth. He lies below and is sorry.</summary>
static class SwampShop
{
    static readonly Finish[] Paints = [0x4E8AA8, 0xD8A040, 0x5AA070, 0xC8703A, 0x7A6AA8, 0xC0607A, 0xA8683A];

    static readonly Prop Jetty = new("jetty", mesh =>
    {
        const float top = ShopGround.Ledge, front = ShopGround.Front;
        mesh.Flat(Side.Upright(new(0, -.5f, front - 2), 44, top + .4f), 0x16383A);
        for (var i = 0; i < 26; i++)
            mesh.Box(new(i * 1.2f - 15, top - .22f, front - 2.4f), new(1.12f, .22f, 5), Deck.Wood.Shade(1 + i * 7 % 5 * .05f), .03f);
        mesh.Box(new(0, top - .62f, front - .2f), new(44, .36f, .24f), Deck.DarkWood, .04f);
        for (var x = -14.4f; x < 16; x += 3.6f)
            mesh.Cylinder(new(x, -1, front + .1f), .27f, top + 1.25f, Deck.DarkWood, sides: 12).Cylinder(new(x, top + .22f, front + .1f), .3f, .1f, Deck.Wood, sides: 12)
                .Ball(new(x, .12f, front + .14f), new(.36f, .14f, .3f), 0x6FA04A, 2);
        mesh.Lamps(new(-10.8f, top - .5f, front + .4f), new(-3.6f, top - .5f, front + .4f), 7).Lamps(new(-3.6f, top - .5f, front + .4f), new(3.6f, top - .5f, front + .4f), 7)
            .Lamps(new(3.6f, top - .5f, front + .4f), new(10.8f, top - .5f, front + .4f), 7);
    });

    static readonly Prop Water = new("water", mesh =>
    {
        var random = new Random(5);
        mesh.Flat(Side.Lying(new(0, 0, 6), 44, 16), Satin(0x3A8278));
        for (var i = 0; i < 300; i++)
        {
            var (x, z) = (random.NextSingle() * 30 - 15, random.NextSingle() * 11 - 1.6f);
            mesh.Panel(Side.Lying(new(x, .01f, z), .4f + random.NextSingle() * .8f, .06f), i % 5 == 0 ? 0xF0C078 : i % 2 == 0 ? 0x6AB8A4 : 0x2E6A66, .02f, 0);
        }
        using (mesh.At(0, -SwampWater.Level))
            mesh.Pad(3.3f, 2.3f, 1).Pad(4.7f, 1.1f, .8f).Pad(5.6f, 3, 1.1f).Pad(-6.6f, 2.8f, 1).Pad(2.4f, 4.2f, .7f).Pad(-3, 4.4f, .8f);
        foreach (var radius in new[] { 1.25f, 1.95f })
            using (mesh.At(ShopGround.Place.X, .03f, ShopGround.Place.Z))
                mesh.Loft([Ring.Circle(0, radius + .05f, 60, .62f), Ring.Circle(0, radius - .04f, 60, .6f)], [0xC8F0DC], Caps.None);
    });

    public static readonly ShopPlace Place = new(new()
    {
        ToSun = new(-.7f, .6f, .9f), Sun = new Vector3(1, .78f, .5f) * 2.1f, Sky = new Vector3(.5f, .62f, .8f) * .7f, Bounce = new Vector3(.5f, .6f, .4f) * .45f,
        Surfaces = new(.95f), Rim = .7f, ContactShadows = false, HazeAmount = 0,
    }, Crate, () =>
    {
        var water = new Node("bayou") { Jetty.Standing(), Water.Standing() };
        water.Add(Kevin.Gate.Standing().Placed(-4, -.12f, 2, 22, .21f), Frog.Body.Moving().At(3.3f, .16f, 2.3f).Turned(200).Scaled(1.1f)
            .Doing(time => new(new(0, MathF.Max(0, MathF.Sin(MathF.Min(time % 3.7f, .4f) / .4f * MathF.PI)) * .5f, 0), Quaternion.Identity)));
        return water;
    })
    {
        Bulb = new(1.7f, 1.05f, .4f), Sunk = .54f, Catch = mesh =>
        {
            // Three toothmarks, and a tooth that he has forgotten.
            foreach (var (x, turn) in new[] { (-1.5f, 168f), (-.8f, 176), (-.1f, 180) })
                mesh.Ball(new(x, 1.35f, 1.46f), new(.17f, .24f, .06f), 0x4A2A1E, 1);
            using (mesh.At(1.2f, 1.25f, 1.5f, roll: 156))
                mesh.Lathe(default, [(.3f, 0), (.2f, .5f), (.03f, .95f)], [Satin(0xFFFBEA)], 12, Caps.Both);
        },
    };

    static void Crate(MeshBuilder mesh, ShopBox box)
    {
        Finish paint = Paints[box.Number], board = Color.Lerp(paint.Color, Deck.Wood.Color, .45f);
        mesh.Hollow(box, board.Shade(.82f), Deck.Wood).Ribs(box, board, .5f, .44f).Bulb(box, 0xFFC860).Frame(box, paint, .22f, .05f);
        // Moss on the upper edge, and the marks of teeth at the side.
        for (var i = 0; i < 5; i++)
        {
            var x = box.Left + box.Width * (.08f + (i * 37 + box.Number * 23) % 84 / 100f);
            mesh.Tube([new(x, box.Top + .04f, .17f), new(x + .04f, box.Top - .16f, .2f), new(x, box.Top - .22f - i * 7 % 4 * .08f, .19f)], .06f, Satin(0x7AA04E), .02f, 6);
        }
        for (var i = 0; i < 3; i++)
            mesh.Ball(new(box.Right + .12f, box.Bottom + .5f + i * .3f, .15f), new(.07f, .1f, .03f), paint.Shade(.45f), 1);
    }
}
