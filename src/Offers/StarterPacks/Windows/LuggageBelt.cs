using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>Three chests and a suitcase full of gems, which come around again and again.</summary>
static class LuggageBelt
{
    static Mesh Belt => Stages.Model("luggage belt", mesh =>
    {
        Finish steel = Paint(0xC8D2E2), rubber = Satin(0x2B3147), edge = Satin(0xFFC93A);
        mesh.Box(new(0, 0, -.2f), new(60, 1, 4.6f), steel, .16f).Box(new(0, .96f, -.2f), new(60, .14f, 4.1f), rubber, .04f).Box(new(0, .16f, 2.16f), new(60, .2f, .1f), edge, .02f);
        for (var i = -41; i <= 41; i++)
            mesh.Box(new(i * .72f, 1.09f, -.2f), new(.05f, .02f, 4.1f), 0x12162A, 0);
    });

    static Mesh Suitcase => Stages.Model("suitcase of gems", mesh =>
    {
        Finish leather = Satin(0x9A5A2A), lining = Satin(0xD8343E), brass = WareParts.Brass;
        mesh.Box(default, new(3, .9f, 1.9f), leather, .14f).Box(new(0, .82f, 0), new(2.7f, .1f, 1.6f), lining, .03f);
        using (mesh.At(0, .9f, -.92f, pitch: -74))
            mesh.Box(new(0, 0, .95f), new(3, .34f, 1.9f), leather, .14f).Box(new(0, .28f, .95f), new(2.7f, .1f, 1.6f), lining, .03f);
        foreach (var x in new[] { -.8f, .8f })
            mesh.Box(new(x, .5f, .96f), new(.3f, .3f, .08f), brass, .03f);
        mesh.Tube([new(-.4f, .36f, 1), new(-.34f, .16f, 1.2f), new(.34f, .16f, 1.2f), new(.4f, .36f, 1)], .07f, leather, sides: 8);
        mesh.Heap(new(0, .86f, .04f), 1.16f, .42f, 5, .62f, .8f);
    });

    static Lighting Neon => Lighting.Display with
    {
        ToSun = new(-.3f, 1, .8f), Sun = new Vector3(1, .96f, .9f) * 2.9f, Sky = new Vector3(.7f, .88f, 1) * .95f, Bounce = new Vector3(.6f, .8f, .9f) * .6f,
        Surfaces = new(.9f), Rim = .8f,
    };

    public static ModelView Roll(Kit kit, float width, float height, out Node luggage)
    {
        luggage = new Node("luggage")
        {
            ChestModel.Red.Closed.Placed(0, 1.1f, -.9f, .98f, -8), ChestModel.Blue.Closed.Placed(-2.9f, 1.1f, -.2f, .6f, 16),
            ChestModel.Blue.Closed.Placed(2.9f, 1.1f, -.2f, .6f, -20), Suitcase.Placed(.1f, 1.1f, 1.1f, .74f, 6),
        };
        return kit.Stage(new("belt") { Belt.Placed(), luggage }, width, height, new(0, 2.5f, 0), 9.2f, 20, 0, 17, Neon);
    }
}
