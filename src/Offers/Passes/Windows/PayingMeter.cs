using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>A parking meter that pays the driver.</summary>
static class PayingMeter
{
    /// <summary>The middle of its dial.</summary>
    public static readonly Vector3 Face = new(0, 4.12f, .62f);

    public static Mesh Golden => Make("golden meter", 0xD07C18, 0x9A5008);
    public static Mesh Blue => Make("blue meter", 0x5A70A8, 0x3A4A7A);

    /// <summary>The gems that the meter has paid so far.</summary>
    public static Mesh HeapOf(float radius) => Stages.Model($"heap of {radius}", mesh => mesh.Heap(new(0, .12f, 0), radius, .34f, 4, .7f, .9f));

    public static Mesh Pavement => Stages.Model("pavement", mesh =>
    {
        mesh.Box(new(0, -.5f, -1.2f), new(36, .5f, 5), Satin(0xE8DCC8), .08f);
        for (var i = -9; i <= 9; i++)
            mesh.Box(new(i * 1.9f, -.01f, -1.2f), new(.05f, .02f, 5), 0xB8A890, 0);
        mesh.Box(new(0, -.52f, 1.28f), new(36, .54f, .34f), Satin(0xA81E26), .08f).Box(new(0, -.6f, 4), new(36, .1f, 5), 0x5A6078, 0);
    });

    static Mesh Make(string name, int paint, int shade) => Stages.Model(name, mesh =>
    {
        Finish body = Paint(paint), dark = Paint(shade), chrome = WareParts.Chrome;
        mesh.Lathe(default, [(.52f, 0), (.56f, .08f), (.3f, .2f), (.19f, .3f), (.19f, 2.3f), (.34f, 2.46f)], [dark, dark, dark, chrome, dark], 24);
        // The head: a box with a round top.
        var top = Enumerable.Range(0, 17).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 16) * 1.16f, 4.1f + MathF.Sin(i * MathF.PI / 16) * 1.16f));
        mesh.Extrude([new(-1, 2.4f), new(1, 2.4f), new(1.1f, 3.2f), .. top, new(-1.1f, 3.2f)], -.55f, .55f, body, .16f);
        using (mesh.At(0, Face.Y, .53f))
            mesh.Extrude(WareParts.Disc(.98f, 44), -.03f, .08f, chrome, .04f).Extrude(WareParts.Disc(.86f, 44), -.03f, .1f, Finish.Sign(0xFFF9EA), .01f);
        // Where it pays.
        mesh.Box(new(0, 2.52f, .56f), new(1.16f, .56f, .2f), dark, .1f).Box(new(0, 2.6f, .64f), new(.86f, .38f, .16f), 0x1B2545, .06f);
        using (mesh.At(-.16f, 2.82f, .78f))
            mesh.Jewel(.24f, isPale: false);
        using (mesh.At(.2f, 2.76f, .8f))
            mesh.Jewel(.22f, isPale: true);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .92f, 2.72f, .5f), new(.08f, .08f, .06f), chrome, 2);
    });
}
