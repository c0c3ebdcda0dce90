using static Engine.Finish;

namespace Events;

/// <summary>The pictures of the two tickets of the UFO pass: moon and Saturn, with somebody on them.</summary>
static class Excursions
{
    const float MoonRadius = 1.75f, RingTilt = 12;

    static readonly Lighting Light = Lighting.Portrait with { Rim = 1.2f };

    static readonly Finish Pink = Satin(0xF0409A), Cream = Satin(0xFFF3DC);

    /// <summary>A gift shop, and the cow as its customer, who hops as one does on the moon.</summary>
    public static ModelView ToTheMoon(Kit kit)
    {
        var customer = UfoComingSoonPopup.Passenger().Placed(y: MoonRadius, turn: 18, scale: .6f)
            .Doing(time => new(new(0, Hop(time / 2.4f), 0), Rotations.Euler(0, 0, 5 * MathF.Sin(time * 1.3f))));
        var shop = new Node("shop")
        {
            Stages.Model("moon kiosk", Kiosk).Placed(y: MoonRadius - .06f),
            kit.Actor(Visitors.Companion with { Name = "clerk on the moon" }, new(0, MoonRadius - .1f, -.3f), 176, .64f, "HandWavingShort", Mood.Happy),
        };
        return Show(kit, new Node("moon") { Stages.Model("moon with craters", Moon).Placed(), Leaning(shop, 24), Leaning(customer, -29) }.At(.1f, .62f), 4.7f, 5);
    }

    /// <summary>A tourist on the ring takes pictures, and the cow stands on the planet.</summary>
    public static ModelView ToSaturn(Kit kit) => Show(kit, new Node("saturn")
    {
        Stages.Model("planet with a ring", Saturn).Placed(roll: -RingTilt),
        UfoComingSoonPopup.Passenger().Placed(.2f, 1.14f, 0, 12, .56f),
        kit.Actor(Visitors.Companion with { Name = "tourist on the ring" }, new(-1.2f, .28f, 1.45f), 200, .7f, "TakePhoto", Mood.Happy),
    }.At(0, 1.5f), 4.9f, 16);

    /// <summary>Turns something around the middle of the moon, so that it stands on its side.</summary>
    static Node Leaning(Node thing, float degrees)
    {
        var lean = new Node("lean") { thing };
        lean.Transform.LocalRotation = Rotations.Euler(0, 0, degrees);
        return lean;
    }

    static ModelView Show(Kit kit, Node place, float across, float pitch)
    {
        var view = kit.Outlook(place, Light, pitch);
        (view.Middle, view.Width) = (new(0, across / 2, 0), across);
        return view;
    }

    /// <summary>How high the cow is: up and down, and a short rest, once in each unit of time.</summary>
    static float Hop(float time) => time % 1 is < .7f and var way ? 1.8f * way * (.7f - way) : 0;

    static void Moon(MeshBuilder mesh)
    {
        Finish dust = Satin(0xC4BEDC), rim = Satin(0xD8D4EC), shade = Satin(0x8A84AE);
        mesh.Ball(default, new(MoonRadius), dust, 5);
        foreach (var (pitch, roll, size) in new[] { (62f, 24f, .34f), (68, -20, .44f), (40, -4, .22f), (48, 46, .2f), (50, -46, .24f), (80, 8, .18f) })
            using (mesh.At(pitch: -pitch, roll: roll))
                mesh.Lathe(new(0, MoonRadius - .03f, 0), [(size * 1.3f, -.12f), (size * 1.12f, .08f), (size * .94f, .08f), (size * .84f, .04f)], [rim], 28, Caps.Top, cap: shade);
    }

    static void Kiosk(MeshBuilder mesh)
    {
        mesh.Box(default, new(1.3f, .5f, .42f), Pink, .06f).Box(new(0, .5f, .03f), new(1.44f, .09f, .54f), Cream, .03f);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .62f, .5f, .1f), new(side * .62f, 1.62f, .1f)], .035f, Cream, sides: 10);
        using (mesh.At(0, 1.6f, .06f, pitch: -14))
            for (var i = 0; i < 6; i++)
                mesh.Box(new((i - 2.5f) * .25f, 0, 0), new(.25f, .09f, .74f), i % 2 == 0 ? Pink : Cream, .03f);
    }

    static void Saturn(MeshBuilder mesh)
    {
        Finish gold = Satin(0xFFA02E), light = Satin(0xFFE0A0), amber = Satin(0xE0642A), ice = Satin(0xFFF3DC), pink = Satin(0xF0409A);
        mesh.Ball(default, new(1.2f), gold, 5);
        foreach (var (y, high, finish) in new[] { (.52f, .16f, light), (.1f, .2f, amber), (-.4f, .14f, light) })
            mesh.Lathe(new(0, y, 0), [(At(y), 0), (At(y + high / 2), high / 2), (At(y + high), high)], [finish], 56, Caps.None);
        mesh.Lathe(default, [(1.5f, 0), (1.54f, -.04f), (2.24f, -.04f), (2.28f, 0), (2.24f, .04f), (1.98f, .04f), (1.96f, .02f), (1.84f, .02f), (1.82f, .04f), (1.54f, .04f), (1.5f, 0)],
            [pink, pink, pink, ice, ice, pink, pink, pink, ice, ice], 72, Caps.None);

        // A little outside of the planet.
        static float At(float y) => MathF.Sqrt(1.2f * 1.2f - y * y) + .012f;
    }
}
