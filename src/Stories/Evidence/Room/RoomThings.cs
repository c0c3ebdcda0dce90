using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>What stands about in the back room: coffee, pie, Lily's sums, and the hat that nobody looks at.</summary>
static class RoomThings
{
    static readonly Lighting Lamplight = Portraits.ThingLight with { ToSun = new(-.1f, 1, .6f), Sun = new Vector3(1, .9f, .74f) * 2.9f, Sky = new Vector3(.62f, .66f, 1) * .7f };
    static readonly Finish Enamel = Satin(0xFFF6E6), Red = Satin(0xE8392F), Brass = Paint(0xF5AC2A);

    public static readonly Trinket Coffee = Thing("coffee", -14, Mug), Pie = Thing("pie", 10, Slice);

    public static readonly Trinket Hat = Thing("the hat", -16, mesh => Art.Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), true), Cast.June));

    public static readonly Trinket AddingMachine = new("adding machine", (mesh, decals) =>
    {
        mesh.Box(default, new(1.12f, .3f, 1.1f), Satin(0xF2A0BE), .08f, new(.94f, .9f)).Box(new(0, .26f, -.3f), new(.9f, .28f, .28f), Satin(0x2A3450), .05f);
        for (var i = 0; i < 12; i++)
            mesh.Box(new(i % 4 * .2f - .3f, .28f, i / 4 * .2f - .02f), new(.14f, .07f, .14f), i == 11 ? Red : Enamel, .03f);
        decals.Paint(mesh, Side.Upright(new(0, .46f, -.4f), .62f, .78f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 62, 78), 0xFFFFFF);
            for (var i = 0; i < 4; i++)
                canvas.Text($"{836 + i * 45}", 31, 20 + i * 18, 17, i == 2 ? 0xD8343Eu : 0x39507Cu);
        }, fine: 3);
    }, -14, 24) { Stands = true, Lighting = Lamplight };

    /// <summary>A lit lamp that hangs from its cord.</summary>
    public static readonly Trinket Lamp = new("back room lamp", mesh =>
    {
        Finish enamel = Satin(0x1E9A6A);
        mesh.Lathe(default, [(1.18f, 0), (1.22f, .03f), (1.2f, .1f), (.98f, .38f), (.56f, .66f), (.26f, .84f), (.2f, 1.02f), (.1f, 1.14f)],
                [Brass, Brass, enamel, enamel, enamel, Brass, Brass], 44, cap: Brass)
            .Ball(new(0, -.02f, 0), new(.36f, .2f, .36f), Neon(0xFFF6C8), 3).Lathe(new(0, -.01f, 0), [(.2f, 0), (1.16f, .002f)], [Neon(0xFFE9A0)], 40, Caps.None);
    }, 0, -7) { Lighting = Lamplight };

    internal static void Mug(MeshBuilder mesh) => mesh
        .Lathe(default, [(.34f, 0), (.39f, .05f), (.41f, .72f), (.43f, .76f), (.38f, .78f), (.36f, .66f)], [Enamel], 30, cap: 0x4A2816)
        .Lathe(new(0, .2f, 0), [(.405f, 0), (.415f, .3f)], [Red], 30, Caps.None)
        .Tube([.. Enumerable.Range(0, 13).Select(i => new Vector3(-.36f - Sin(i * PI / 12) * .32f, .4f - Cos(i * PI / 12) * .22f, .05f))], .06f, Enamel, sides: 10);

    internal static void Slice(MeshBuilder mesh)
    {
        const int arc = 8;
        Finish crust = Satin(0xD08E4C), filling = Satin(0xD0203A);
        Vector3 tip = new(0, .1f, .56f), top = new(0, .42f, .56f);
        mesh.Lathe(default, [(.4f, 0), (.72f, .06f), (.76f, .1f), (.7f, .1f)], [Enamel], 34, cap: Enamel);
        mesh.Quad(tip, Rim(arc, 1.12f, .1f), Rim(arc, 1.12f, .36f), top - new Vector3(0, .06f, 0), filling).Quad(Rim(0, 1.12f, .1f), tip, top - new Vector3(0, .06f, 0), Rim(0, 1.12f, .36f), filling);
        for (var i = 0; i < arc; i++)
            mesh.Triangle(top, Rim(i + 1, 1.14f, .42f), Rim(i, 1.14f, .42f), crust);
        foreach (var edge in new[] { 0, arc })
            mesh.Tube([top - new Vector3(0, .02f, 0), Rim(edge, 1.12f, .4f)], .05f, crust, sides: 8);
        mesh.Tube([.. Enumerable.Range(0, arc + 1).Select(i => Rim(i, 1.14f, .42f))], .12f, Satin(0xDC9E5A), sides: 10).Ball(new(-.02f, .46f, .02f), new(.12f, .1f, .12f), filling);

        static Vector3 Rim(int i, float reach, float y) => new(Sin((i / (float)arc - .5f) * .95f) * reach, y, .56f - Cos((i / (float)arc - .5f) * .95f) * reach);
    }

    static Trinket Thing(string name, float yaw, Action<MeshBuilder> build) => new(name, build, yaw, 24) { Stands = true, Lighting = Lamplight };
}
