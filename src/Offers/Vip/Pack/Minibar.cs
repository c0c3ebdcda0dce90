using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>What stands on the bar of a very long car: bourbon, four bottles of speed, and ice that doesn't melt.</summary>
static class Minibar
{
    static readonly Finish Gold = Paint(0xF0A02A), Silver = Paint(0xDCE4F2);

    static Mesh Bar => Stages.Model("minibar", mesh =>
    {
        Finish wood = Satin(0x6A2A1E), top = Paint(0x8A3A22), velvet = Satin(0x8A1446);
        mesh.Box(new(0, 0, -.2f), new(60, .9f, 4.4f), wood, .1f).Box(new(0, .8f, -.2f), new(60, .22f, 4.9f), top, .08f).Box(new(0, .84f, 2.27f), new(60, .14f, .08f), Gold, .03f);
        for (var i = -29; i <= 29; i++)
            mesh.Ball(new(i, .4f, 2), new(.52f, .36f, .16f), velvet, 3);
    });

    static Mesh Bucket => Stages.Model("ice bucket", mesh =>
    {
        mesh.Lathe(default, [(.8f, 0), (.92f, .05f), (.8f, .2f), (.98f, .34f), (1.22f, 1.05f), (1.36f, 1.9f), (1.5f, 1.96f), (1.5f, 2.1f), (1.38f, 2.14f), (1.3f, 1.9f)],
            [Gold, Gold, Silver, Silver, Silver, Gold, Gold, Gold, Silver], 44, cap: 0x2A1E4A);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * 1.28f, 1.62f, 0), new(side * 1.74f, 1.6f, 0), new(side * 1.78f, 1.2f, 0), new(side * 1.24f, 1.1f, 0)], .09f, Gold, sides: 10);
        mesh.Star(0, 1.12f, 1.27f, .46f, .07f, Gold);
    });

    static Mesh Ice => Stages.Model("ice", mesh => mesh.Heap(default, 1.36f, .62f, 5, steep: .84f));

    static Mesh Rack => Stages.Model("bottle rack", mesh =>
    {
        mesh.Box(default, new(2.9f, .2f, 2.5f), Gold, .08f);
        foreach (var (x, z) in new[] { (-1.4f, -1.2f), (1.4f, -1.2f), (-1.4f, 1.2f), (1.4f, 1.2f) })
            mesh.Cylinder(new(x, 0, z), .07f, 1, Gold, sides: 12).Ball(new(x, 1.06f, z), new(.13f), Gold);
        foreach (var z in new[] { -1.2f, 1.2f })
            mesh.Tube([new(-1.4f, .72f, z), new(1.4f, .72f, z)], .06f, Gold, sides: 10);
    });

    static Lighting Night => Lighting.Display with
    {
        ToSun = new(-.4f, .9f, 1), Sun = new Vector3(1, .88f, .8f) * 2.8f, Sky = new Vector3(.86f, .66f, 1) * .95f, Bounce = new Vector3(1, .4f, .7f) * .6f,
        Surfaces = new(.9f), Rim = .9f,
    };

    /// <param name="ice">A piece of ice, so that the caller can drop it into its bucket.</param>
    public static ModelView Open(Kit kit, float width, float height, out Node ice)
    {
        const float top = 1.02f;
        Mesh speed = Stages.Model(NitroWares.All[OfferMultiplierType.x3_20]), bottle = Stages.Model(BourbonWares.One);
        ice = Ice.Placed(-.16f, top + 2.06f, -.3f);
        var scene = new Node("bar")
        {
            Bar.Placed(), Bucket.Placed(-.16f, top, -.3f), ice, bottle.Placed(-.78f, top + 2.1f, -1.1f, 1.02f, roll: 16),
            Stages.Model(BourbonWares.Keg).Placed(-2.95f, top, -1, .84f, 16), bottle.Placed(-3.3f, top, 1.2f, .74f, 10), bottle.Placed(-2.2f, top, 1.35f, .74f, -14),
            Rack.Placed(2.78f, top, -.1f, .9f, -6),
            speed.Placed(2.1f, top + .18f, -.66f, .56f, -4), speed.Placed(3.3f, top + .18f, -.8f, .56f, -10),
            speed.Placed(2.24f, top + .18f, .52f, .56f, -4), speed.Placed(3.46f, top + .18f, .38f, .56f, -10),
        };
        return kit.Stage(scene, width, height, new(0, 2.75f, 0), 9.2f, 15, 0, 17, Night);
    }
}
