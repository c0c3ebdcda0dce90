using static Engine.Finish;
using static System.MathF;

namespace Events;

/// <summary>The figures on the parade cars. No two cars in a row have the same one.</summary>
static class Parade
{
    static readonly Lighting Night = Lighting.Display with { ToSun = new(-.5f, .9f, 1), Surfaces = new(.85f), Rim = .7f, ContactShadows = false };

    static readonly Action<MeshBuilder, Func<int, Finish>>[] Kinds = [Duck, Cupcake, Shark, Snail];
    static readonly Trinket[] Lit = [.. Kinds.Select(kind => Make(kind, isLit: true))], Dark = [.. Kinds.Select(kind => Make(kind, isLit: false))];

    /// <param name="number">The step's number, from 1 on.</param>
    public static Trinket Of(int number, bool isLit) => (isLit ? Lit : Dark)[number % Kinds.Length];

    public static void Duck(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Ball(new(.1f, .62f, 0), new(1.05f, .62f, .78f), of(0xFFD028), 4).Tube([new(.8f, .8f, 0), new(1.2f, 1.15f, 0)], .3f, of(0xFFD028), .06f, 16);
        mesh.Ball(new(-.42f, 1.42f, 0), new(.56f, .52f, .5f), of(0xFFD028), 4)
            .Ball(new(-.95f, 1.32f, 0), new(.3f, .11f, .27f), of(0xFF7A1E), 3)
            .Ball(new(-.9f, 1.22f, 0), new(.22f, .07f, .2f), of(0xD85A12));
        Eye(mesh, -.58f, 1.56f, .42f);
        mesh.Tube([.. Enumerable.Range(0, 14).Select(i => new System.Numerics.Vector3(-.1f + Cos(i * .29f) * .42f, .62f - Sin(i * .29f) * .26f, .76f - Abs(i - 6.5f) * .012f))],
            .05f, of(0xF2A01E), sides: 8);
    }

    public static void Snail(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Tube([new(1.15f, .12f, .1f), new(0, .16f, .1f), new(-.7f, .24f, .1f), new(-.92f, .7f, .1f)], .24f, of(0xFFC08A), .2f, 16);
        foreach (var z in new[] { -.1f, .28f })
        {
            mesh.Tube([new(-.92f, .75f, z), new(-1, 1.2f, z)], .05f, of(0xFFC08A), sides: 8);
            Eye(mesh, -1, 1.26f, z);
        }
        using (mesh.Facing(.16f, .96f, .1f))
            mesh.Lathe(default, [(.78f, -.4f), (.88f, 0), (.6f, .34f), (.1f, .46f)], [of(0xF2558C)], 36);
        mesh.Tube([.. Enumerable.Range(0, 44).Select(i => new System.Numerics.Vector3(.16f + Cos(i * .33f) * (.84f - i * .018f), .96f + Sin(i * .33f) * (.84f - i * .018f), .3f + i * .007f))],
            .065f, of(0xFFF0A0), .04f, 8);
    }

    static void Cupcake(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Lathe(default, [(.66f, .06f), (.92f, .74f)], [of(0xFF7A4A)], 30);
        for (var i = -5; i <= 5; i++)
        {
            var (sin, cos) = SinCos(i * .29f);
            mesh.Tube([new(sin * .68f, .08f, cos * .68f), new(sin * .94f, .74f, cos * .94f)], .05f, of(0xFFD23A));
        }
        mesh.Lathe(new(0, .7f, 0), [(.96f, 0), (1.02f, .14f), (.9f, .3f), (.72f, .32f), (.78f, .44f), (.62f, .6f), (.44f, .62f), (.46f, .74f), (.24f, .92f), (.04f, .98f)], [of(0xFF9AC8)], 34);
        mesh.Ball(new(0, 1.72f, 0), new(.2f), of(0xE02F3E), 3);
    }

    static void Shark(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Ball(new(.1f, .74f, 0), new(1.16f, .56f, .74f), of(0x6FA0D8), 4).Ball(new(0, .5f, .08f), new(1.02f, .4f, .7f), of(0xF0F6FF), 4);
        mesh.Extrude([new(0, 1.15f), new(.75f, 1.15f), new(.72f, 1.85f)], -.08f, .08f, of(0x5A88C4), .04f).Ball(new(-.5f, .52f, .5f), new(.42f, .15f, .22f), 0x6A1A2E, 3);
        for (var i = 0; i < 5; i++)
            mesh.Tube([new(-.8f + i * .15f, .66f, .66f), new(-.8f + i * .15f, .5f, .74f)], .06f, 0xFFFFFF, .01f);
        Eye(mesh, -.42f, .94f, .58f);
    }

    static void Eye(MeshBuilder mesh, float x, float y, float z) => mesh.Ball(new(x, y, z), new(.12f, .14f, .08f), 0xFFFFFF).Ball(new(x - .04f, y - .01f, z + .06f), new(.07f, .09f, .05f), 0x1A1A2E);

    static Trinket Make(Action<MeshBuilder, Func<int, Finish>> kind, bool isLit) => new($"{kind.Method.Name} {isLit}",
        mesh => kind(mesh, color => Satin(isLit ? Color.Hex((uint)color) : Color.Lerp(Color.Hex((uint)color), Color.Hex(0x2E2C78), .62f))), 0, 7) { Lighting = Night, Stands = true };
}
