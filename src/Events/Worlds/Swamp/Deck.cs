using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Planks, piles and lanterns, of which everything is made that stands in the bayou.</summary>
static class Deck
{
    public static readonly Finish Wood = 0x94745C, DarkWood = 0x6A4E40, Light = 0xFFB84A;

    static readonly Prop Globe = new("globe", mesh => mesh.Ball(default, new(.34f, .4f, .34f), Finish.Lamp(Light), 1));

    /// <summary>A lantern on a pile beside the road.</summary>
    public static readonly Prop Lantern = new("lantern", mesh => mesh.Pile(0, 0, 3.2f).Pad(.9f, .5f, .5f))
    {
        Life = () => [Globe.Standing().At(0, 3.46f).Arriving(Debut.LightsUp)],
    };

    /// <summary>A raft for guests who came on foot, however they did that.</summary>
    public static readonly Prop Raft = new("raft", mesh => mesh.Planks(-.8f, .8f, -.8f, .8f, SwampWater.Level + .05f));

    /// <param name="top">The height of their upper side.</param>
    public static MeshBuilder Planks(this MeshBuilder mesh, float left, float right, float back, float front, float top)
    {
        var count = (int)MathF.Round((front - back) / .62f);
        for (var i = 0; i < count; i++)
            mesh.Box(new((left + right) / 2 + MathF.Sin(i * 2.1f) * .04f, top - .18f, back + (i + .5f) * (front - back) / count),
                new(right - left, .18f, (front - back) / count - .06f), Wood.Shade(i % 3 * -.08f + 1.1f), 0);
        return mesh;
    }

    public static MeshBuilder Pile(this MeshBuilder mesh, float x, float z, float top) => mesh.Cylinder(new(x, -.3f, z), .2f, top + .3f, DarkWood, sides: 8);

    public static MeshBuilder Lamp(this MeshBuilder mesh, float x, float z, float top) =>
        mesh.Pile(x, z, top).Ball(new(x, top + .26f, z), new(.34f, .4f, .34f), Finish.Lamp(Light), 1);

    /// <summary>A line of small lamps that sags in its middle.</summary>
    public static MeshBuilder Lamps(this MeshBuilder mesh, Vector3 from, Vector3 to, int count)
    {
        Vector3[] line = [.. Enumerable.Range(0, count + 2)
            .Select(i => Vector3.Lerp(from, to, i / (count + 1f)) - Vector3.UnitY * MathF.Sin(i * MathF.PI / (count + 1)) * .7f)];
        mesh.Tube(line, .03f, 0x39404F, sides: 3);
        for (var i = 1; i <= count; i++)
            mesh.Ball(line[i] - new Vector3(0, .18f, 0), new(.19f, .24f, .19f), Finish.Lamp(i % 2 == 0 ? 0xFFB84A : 0xFFE08A), 1);
        return mesh;
    }

    /// <summary>Boards, and a roof of tin that has seen weather. It stands on the middle of its foot.</summary>
    public static MeshBuilder Shack(this MeshBuilder mesh, float width, float depth, float height, Finish boards, Finish tin)
    {
        const float eave = .6f;
        const int sheets = 9;
        var (ridge, low, edge) = (height + 1.4f, height - .15f, depth / 2 + eave);
        mesh.Box(default, new(width, height, depth), boards, .05f);
        for (var x = .4f - width / 2; x < width / 2; x += .62f)
            mesh.Flat(Side.Upright(new(x, .1f, depth / 2 + .012f), .05f, height - .2f), boards.Shade(.78f));
        for (var i = 0; i < sheets; i++)
        {
            float a = -width / 2 - eave + i * (width + 2 * eave) / sheets, b = a + (width + 2 * eave) / sheets;
            var sheet = Satin(tin).Shade(i % 2 == 0 ? 1 : .86f);
            mesh.Quad(new(a, low, edge), new(b, low, edge), new(b, ridge, 0), new(a, ridge, 0), sheet)
                .Quad(new(b, low, -edge), new(a, low, -edge), new(a, ridge, 0), new(b, ridge, 0), sheet)
                .Quad(new(a, low - .14f, edge), new(b, low - .14f, edge), new(b, low, edge), new(a, low, edge), sheet.Shade(.7f));
        }
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 front = new(side * width / 2, height, depth / 2), back = front with { Z = -depth / 2 }, top = new(side * width / 2, ridge - .1f, 0);
            mesh.Triangle(front, back, top, boards).Triangle(back, front, top, boards);
        }
        return mesh;
    }
}
