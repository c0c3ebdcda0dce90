using System.Numerics;

namespace Events;

/// <summary>A trunk that widens into the water, and beards of moss.</summary>
static class Cypress
{
    public static Prop Tree(int variant) => new("cypress", mesh => Grow(mesh, variant));

    /// <summary>Closes off the horizon.</summary>
    public static void Grove(MeshBuilder mesh, Land land, float radiusX, float radiusZ, float height, int seed)
    {
        for (var i = 0; i < 7; i++)
            using (mesh.At(MathF.Sin(i * 2.4f) * radiusX * .8f, 0, MathF.Cos(i * 2.4f) * radiusZ * .8f, i * 50, height / 9))
                Grow(mesh, seed + i);
    }

    static void Grow(MeshBuilder mesh, int variant)
    {
        var random = new Random(variant);
        Finish bark = 0x8E6E54, leaf = variant % 2 == 0 ? 0x3F8A56 : 0x559A55;
        mesh.Loft([Ring.Star(-.3f, 1.5f, 1, 12), Ring.Star(.9f, .8f, .56f, 12), Ring.Star(2.4f, .46f, .36f, 12), Ring.Star(5.6f, .32f, .26f, 12)], [bark], Caps.None);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.25f + variant);
            var reach = i == 5 ? 0 : 1.5f + random.NextSingle() * .7f;
            Vector3 crown = new(cos * reach, 5.3f + random.NextSingle() * 1.1f + (i == 5 ? 1 : 0), sin * reach);
            mesh.Tube([new(0, 4.2f, 0), crown - new Vector3(0, .3f, 0)], .16f, bark, .08f, 5).Crown(crown, leaf.Shade(.9f + i * .05f), variant + i);
        }
    }

    /// <summary>Leaves, and the moss that hangs from them.</summary>
    public static void Crown(this MeshBuilder mesh, Vector3 place, Finish leaf, int seed)
    {
        mesh.Rock(place, new(1.45f, .72f, 1.35f), leaf, seed, .24f);
        for (var beard = 0; beard < 4; beard++)
        {
            var hang = place + new Vector3(MathF.Cos(beard * 1.6f), -1.7f - beard * .2f, MathF.Sin(beard * 1.6f));
            mesh.Lathe(hang, [(.03f, 0), (.2f, .8f), (.26f, 1.5f + beard * .2f)], [0xA8BE7A], 5, Caps.None);
        }
    }
}
