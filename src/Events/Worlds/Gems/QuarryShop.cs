using System.Numerics;

namespace Events;

/// <summary>The quarry's shop: niches in the rock, at the very bottom of the shaft. Prices can't fall any further, but stones can.</summary>
static class QuarryShop
{
    static readonly Finish Rock = 0xA684C8, Timber = 0xB87A44;

    static readonly Prop Shaft = new("shaft", mesh =>
    {
        const float top = ShopGround.Ledge, front = ShopGround.Front;
        mesh.Box(new(0, -1, front - 5.2f), new(44, top + 1, 10), Rock.Shade(.8f), .1f).Box(new(0, top - .3f, front - .2f), new(44, .34f, .6f), Timber, .08f);
        for (var i = 0; i < 34; i++)
            mesh.Rock(new(i * .95f - 16, .3f + i * 7 % 5 * .32f, front - .25f), new(.8f, .62f, .5f), Rock.Shade(.85f + i * 3 % 4 * .08f), i, .3f);
        for (var x = -14.4f; x < 16; x += 4.8f)
            mesh.Box(new(x + 1.9f, -.4f, front + .3f), new(.42f, top + .2f, .42f), Timber.Shade(.9f), .06f);
        foreach (var (i, x) in new[] { -9.5f, -4.4f, 4.6f, 10 }.Index())
            Crystals.Sprouts(i).AddTo(mesh, x, front + 1.1f, i * 60, 1.25f);
    });

    /// <summary>The jewels in which the host stands up to her waist.</summary>
    static readonly Prop Heap = new("heap", mesh =>
    {
        var random = new Random(8);
        mesh.Flat(Side.Lying(new(0, -.1f, 6), 44, 16), 0x8A62B0);
        for (var i = 0; i < 170; i++)
        {
            var (angle, away) = (random.NextSingle() * MathF.Tau, MathF.Sqrt(random.NextSingle()));
            var (x, z) = (ShopGround.Place.X + MathF.Cos(angle) * away * 3.4f, ShopGround.Place.Z + MathF.Sin(angle) * away * 1.9f);
            using (mesh.At(x, (1 - away) * .24f, z, random.Next(360), 1, random.Next(-40, 40), random.Next(-40, 40)))
                mesh.Jewel(.22f + random.NextSingle() * .2f, Jewels.Colors[i % 5], 6);
        }
        for (var i = 0; i < 60; i++)
            mesh.Rock(new(random.NextSingle() * 28 - 14, -.05f, random.NextSingle() * 9 - 1), new(.3f + random.NextSingle() * .4f, .2f, .3f), Rock.Shade(.9f + random.NextSingle() * .2f), i, .3f, 0);
    });

    public static readonly ShopPlace Place = new(new()
    {
        ToSun = new(-.5f, .9f, 1), Sun = new Vector3(1, .84f, .92f) * 1.9f, Sky = new Vector3(.62f, .5f, 1) * .8f, Bounce = new Vector3(1, .56f, .8f) * .5f,
        Surfaces = new(.95f), Rim = .8f, ContactShadows = false, HazeAmount = 0,
    }, Niche, () => new("bottom") { Shaft.Standing(), Heap.Standing() })
    {
        Bulb = new(1.8f, 1, .5f), Sunk = .5f,
        Catch = mesh => mesh.Rock(new(.3f, 3.05f, .1f), new(.95f, .6f, .8f), Rock.Shade(1.15f), 5, .25f).Rock(new(-1.3f, 2.85f, .5f), new(.36f, .26f, .3f), Rock, 7, .25f)
            .Tube([new(.1f, 3.55f, .62f), new(.4f, 3.3f, .82f), new(.2f, 3.1f, .92f)], .05f, 0x6A4A8A, sides: 5),
    };

    static void Niche(MeshBuilder mesh, ShopBox box)
    {
        var color = Jewels.Colors[box.Number % 5];
        mesh.Hollow(box, Color.Lerp(Rock.Color, color.Color, .3f), Timber.Shade(1.1f));
        for (var i = 0; i < 14; i++)
            mesh.Rock(new(box.Left + box.Width * (i % 5 + .5f) / 5, box.Bottom + box.Height * (i / 5 + .4f) / 3, -3.1f), new(box.Width * .14f, .5f, .25f),
                new(Color.Lerp(Rock.Color, color.Color, .22f + i % 3 * .1f)), i + box.Number * 5, .3f);
        mesh.Bulb(box, 0xFFD890).Frame(box, Timber.Shade(1 + box.Number % 3 * .07f), .22f, .06f);
        using (mesh.At(box.Right - .16f, box.Top - .05f, -.5f, roll: 150))
            mesh.Crystal(.12f, .62f, color).Crystal(.09f, .45f, color, 40, 26);
        using (mesh.At(box.Left + .1f, box.Bottom, -.6f, roll: -16))
            mesh.Crystal(.13f, .7f, color, 20).Crystal(.09f, .42f, color, 60, -24);
    }
}
