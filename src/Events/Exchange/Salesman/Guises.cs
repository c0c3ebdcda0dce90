using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Events;

/// <summary>The wardrobe of three raccoons who would like to pass for one person.</summary>
static class Guises
{
    const float Wide = 340, High = 1090;

    public static readonly Guise Cook = new("SAUSAGE", "exchange_cook", 0xFFFCF6, 0xE0434C, 0x2F6FD8, 0x5A1E3A, canvas => Checks(canvas, 0xC84450, 0x8A2038, 42.5f), mesh =>
    {
        Whiskers(mesh, Satin(0xB8480E));
        mesh.Lathe(new(0, .66f, -.06f), [(.78f, 0), (.8f, .42f)], [0xFFFFFF], 36);
        for (var i = 0; i < 9; i++)
            mesh.Ball(Around(i / 9f, .56f, 1.26f), new(.44f, .4f, .44f), 0xFFFFFF, 3);
        mesh.Ball(new(0, 1.42f, -.06f), new(.74f, .36f, .74f), 0xFFFFFF, 3);
    }, 0x2A1C78, 0x5A2E9C, 0xA84A9E, 0xE8788A, 0x7A3A7E, 0x3A2260, 0x2A1A50, 0x2A1A50);

    public static readonly Guise Dancer = new("MATCHES", "exchange_dancer", Satin(0xD8DCF8), 0xFF5AB8, 0xF2558C, 0x2A1E5A, canvas =>
    {
        // A tie-dyed lining.
        uint[] colors = [0xF2457A, 0xF28A2E, 0xE8C83A, 0x3AB87A, 0x3A8AE0, 0x8A4AD8];
        canvas.Fill(Shape.Box(0, 0, Wide, High), 0x8A4AD8);
        for (var i = 26; i > 0; i--)
            canvas.Fill(Shape.Star(170, 480, i * 34, i * 27, 12, 14), colors[i % colors.Length], .82f);
        canvas.Fill(Shape.Box(0, 0, Wide, High), 0x3A1A78, .5f);
    }, mesh =>
    {
        Whiskers(mesh, Satin(0xB84AF0), .9f);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .4f, .62f, .66f, pitch: -62, turn: side * 14))
                mesh.Lathe(default, [(.3f, -.12f), (.38f, .04f), (.3f, .12f), (.25f, .07f)], [Satin(0xB8784A), Satin(0xE8B060)], 28, cap: Glass(0x46E0F0));
        mesh.Tube([new(0, .7f, .34f), new(0, 1.86f, .5f)], .25f, Satin(0xFFF0FA), .015f, 22);
        mesh.Tube([.. Enumerable.Range(0, 60).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * .42f);
            var reach = .255f - i * .004f;
            return new Vector3(sin * reach, .74f + i * .0185f, .35f + i * .0026f + cos * reach);
        })], .045f, Satin(0xFF5AB8), .012f, 8);
    }, 0x0C0A38, 0x1E1468, 0x4A2498, 0xB03A9A, 0x5A2A8A, 0x241A68, 0x1A1250, 0x1A1250);

    public static readonly Guise Prospector = new("NUGGETS", "exchange_prospector", 0xC8A070, 0x8A4E26, 0xB8642E, 0x3A2A30, canvas =>
    {
        Checks(canvas, 0x9A5A3A, 0x4A3A48, 40);
        for (var x = 58f; x < Wide; x += 85)
            canvas.Fill(Shape.Box(x, 0, 6, High), 0xF4C86A, .6f);
        for (var y = 58f; y < High; y += 85)
            canvas.Fill(Shape.Box(0, y, Wide, 6), 0xF4C86A, .6f);
    }, mesh =>
    {
        // A false beard of white curls.
        Finish beard = 0xF4F1EA;
        for (var row = 0; row < 4; row++)
            for (var i = -3 + row / 2; i <= 3 - row / 2; i++)
                mesh.Ball(new(i * .22f * (1 - row * .12f), -.52f - row * .2f + MathF.Abs(i) * .035f, .98f - MathF.Abs(i) * .09f - row * .03f),
                    new(.19f, .24f, .16f), beard.Shade(1 - (i + row & 1) * .05f));
        Whiskers(mesh, beard, 1, .8f);
        HardHat(mesh);
    }, 0x4A3AA8, 0xB0607A, 0xE89A6A, 0xB86A4A, 0x6A3A44, 0x3A2238, 0x2A1A30, 0x2A1A30);

    public static readonly Guise Gambler = new("TOKENS", "exchange_gambler", Satin(0x2A2440), 0xE0B040, 0x12804A, 0x0E3A2A, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, Wide, High), 0x1F8A5A);
        for (var y = 0; y < 20; y++)
            for (var x = 0; x < 5; x++)
                canvas.Fill(CardSurfaces.Spade(34 + x * 74 + y % 2 * 37, 30 + y * 58, 17), 0x0F5A3A, .8f);
    }, mesh =>
    {
        Whiskers(mesh, Satin(0x2A2230), .45f, .8f);
        Visor(mesh);
        // An ace, tucked into the visor.
        using (mesh.At(.92f, .62f, .1f, roll: -28))
            mesh.Box(default, new(.5f, .72f, .03f), 0xFFFFFF, .01f)
                .Extrude([new(0, .56f), new(.14f, .3f), new(.05f, .26f), new(.07f, .16f), new(-.07f, .16f), new(-.05f, .26f), new(-.14f, .3f)], 0, .03f, 0x2A2440, .005f);
    }, 0x1A0E40, 0x2E1668, 0x4A2498, 0x5A2A9A, 0x3A1A70, 0x241050, 0x1A0C40, 0x1A0C40);

    public static readonly Guise Neighbour = new("SHOVELS", "exchange_neighbour", 0x8A5AC8, 0xF0C04A, 0x3F9A5A, 0x34205A, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, Wide, High), 0xE8B4D0);
        for (var y = 0; y < 22; y++)
            for (var x = 0; x < 6; x++)
                canvas.Fill(Shape.Star(24 + x * 64 + y % 2 * 32, 24 + y * 52, 17, 9, 4, 6), 0xB0609A, .75f);
    }, mesh =>
    {
        Whiskers(mesh, Satin(0x2A2230), .5f, .62f);
        StrawHat(mesh);
    }, 0x5AB4F0, 0x8ACCF4, 0xC0E6F8, 0x9AD078, 0x6AA858, 0x4A8848, 0x3A7040, 0x3A7040);

    /// <summary>A miner's helmet with its lamp.</summary>
    public static void HardHat(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, .5f, -.06f), [(1.2f, 0), (1.2f, .07f), (1, .1f), (.96f, .4f), (.7f, .76f), (.1f, .88f)], [Satin(0xE89A1E), Satin(0xFFC62E)], 36, Caps.Both, .94f)
            .Box(new(0, .98f, .5f), new(.44f, .38f, .3f), Satin(0x39405C), .07f);
        using (mesh.Facing(0, 1.17f, .7f))
            mesh.Lathe(default, [(.17f, 0), (.2f, .06f), (.15f, .1f)], [Satin(0xE8ECF8)], 20, cap: Neon(0xFFF3C4));
    }

    /// <summary>A gambler's green eyeshade.</summary>
    public static void Visor(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, .5f, -.04f), [(1.04f, 0), (.98f, .24f)], [Satin(0x1F9A5A)], 36, Caps.None, .84f);
        using (mesh.At(0, .66f, .56f, pitch: 52))
            mesh.Extrude([.. Enumerable.Range(0, 17).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 16) * 1.02f, -MathF.Sin(i * MathF.PI / 16) * .5f))], -.03f, .04f, Glass(0x2FC07A), .02f);
    }

    /// <summary>A straw hat with a daisy.</summary>
    public static void StrawHat(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, .56f, -.06f), [(1.5f, -.04f), (1.54f, .03f), (.86f, .1f), (.82f, .3f)], [Satin(0xE8B850), Satin(0xF4CE72), Satin(0xE0343E)], 40, Caps.Both, .92f)
            .Lathe(new(0, .84f, -.06f), [(.82f, 0), (.76f, .3f), (.5f, .46f), (.05f, .5f)], [Satin(0xF4CE72)], 36, Caps.Top, .92f);
        for (var i = 0; i < 6; i++)
            mesh.Ball(new(.5f + MathF.Cos(i * MathF.Tau / 6) * .15f, .8f + MathF.Sin(i * MathF.Tau / 6) * .15f, .72f), new(.1f), 0xFFFFFF);
        mesh.Ball(new(.5f, .8f, .8f), new(.09f), 0xFFC62E);
    }

    /// <summary>A false moustache, stuck on a little askew.</summary>
    public static void Whiskers(MeshBuilder mesh, Finish hair, float thick = 1, float wide = 1)
    {
        using (mesh.At(.03f, -.02f, 0, roll: -5))
            foreach (var side in new[] { -1, 1 })
                foreach (var (lift, size) in new[] { (0f, .17f), (-.09f, .13f) })
                    mesh.Tube(Bends.Smooth(5,
                        new(0, -.31f + lift * thick, 1.24f), new(side * .26f * wide, -.4f + lift * thick, 1.22f),
                        new(side * .56f * wide, -.42f + lift * thick, 1.06f + .14f * (1 - wide)),
                        new(side * .84f * wide, -.28f + lift * .4f, .92f + .3f * (1 - wide)), new(side * .93f * wide, -.08f, .9f + .34f * (1 - wide))), size * thick, hair, .03f, 14);
    }

    static void Checks(SKCanvas canvas, uint ground, uint check, float size)
    {
        canvas.Fill(Shape.Box(0, 0, Wide, High), ground);
        for (var x = 0f; x < Wide; x += 85)
            canvas.Fill(Shape.Box(x, 0, size, High), check, .5f);
        for (var y = 0f; y < High; y += 85)
            canvas.Fill(Shape.Box(0, y, Wide, size), check, .5f);
    }

    static Vector3 Around(float turn, float radius, float y) => new(MathF.Sin(turn * MathF.Tau) * radius, y, MathF.Cos(turn * MathF.Tau) * radius - .06f);
}
