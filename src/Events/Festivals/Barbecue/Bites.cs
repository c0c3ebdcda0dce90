using static Engine.Finish;
using static System.MathF;

namespace Events;

/// <summary>The food on the skewer's steps, fresh or frozen.</summary>
static class Bites
{
    static readonly Lighting Light = Lighting.Display with { Surfaces = new(.82f), Rim = .8f };

    static readonly Action<MeshBuilder, Func<int, Finish>>[] Kinds = [Tomato, Pepper, Corn, Onion, Mushroom];
    static readonly Trinket[] Fresh = [.. Kinds.Select(kind => Make(kind, isFrozen: false))], Frozen = [.. Kinds.Select(kind => Make(kind, isFrozen: true))];

    /// <param name="number">The step's number, from 1 on.</param>
    public static Trinket Of(int number, bool isFresh) => (isFresh ? Fresh : Frozen)[(number - 1) % Kinds.Length];

    static Trinket Make(Action<MeshBuilder, Func<int, Finish>> kind, bool isFrozen) => new($"{kind.Method.Name} {isFrozen}",
        mesh => kind(mesh, color => Satin(isFrozen ? Color.Lerp(Color.Hex((uint)color), Color.Hex(0x62B4FF), .66f) : Color.Hex((uint)color))), 0, 14) { Lighting = Light };

    static void Tomato(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Loft([.. Enumerable.Range(-5, 11).Select(i => Ring.Shape(i * .16f, 40, n => Sqrt(Max(.02f, 1 - Pow(i / 5.4f, 2))) * (1 + .04f * Cos(n * Tau / 8))))], [of(0xE8352C)], smoothing: 60);
        for (var leaf = 0; leaf < 5; leaf++)
            using (mesh.At(0, .8f, 0, turn: leaf * 72))
                mesh.Tube([default, new(0, .02f, -.4f), new(0, -.1f, -.62f)], .09f, of(0x3E9A34), .02f, 8);
    }

    static void Pepper(MeshBuilder mesh, Func<int, Finish> of)
    {
        (float Y, float Radius)[] shape = [(-.82f, .3f), (-.78f, .6f), (-.6f, .84f), (-.1f, .97f), (.4f, 1), (.7f, .88f), (.8f, .6f), (.72f, .2f)];
        mesh.Loft([.. shape.Select(level => Ring.Shape(level.Y, 60, n => level.Radius * (1 - .17f * Pow(Abs(Cos(n * Tau / 24)), 6))))], [of(0x3FA83A)], smoothing: 60);
        mesh.Tube([new(0, .7f, 0), new(.03f, .92f, 0), new(.14f, 1.06f, .02f)], .13f, of(0x2F7F2C), .1f, 12);
    }

    static void Corn(MeshBuilder mesh, Func<int, Finish> of)
    {
        mesh.Cylinder(new(0, -.78f, 0), .86f, 1.56f, of(0xE89A14), sides: 30, bevel: .1f, cap: of(0xFFF0B0));
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 16; i++)
            {
                var (sin, cos) = SinCos((i + row % 2 * .5f) * Tau / 16);
                mesh.Ball(new(sin * .88f, -.62f + row * .31f, cos * .88f), new(.17f, .155f, .17f), of(0xFFD028));
            }
    }

    static void Onion(MeshBuilder mesh, Func<int, Finish> of) => mesh.Lathe(default, [(.74f, -.74f), (.98f, -.6f), (1.02f, -.2f), (1.02f, .2f), (.98f, .6f), (.74f, .74f)],
        [of(0xC86AB8), of(0xF6D8F0), of(0xB04AA4), of(0xF6D8F0), of(0xC86AB8)], 44);

    static void Mushroom(MeshBuilder mesh, Func<int, Finish> of) => mesh.Lathe(default, [(.42f, -.8f), (.4f, -.1f), (1, -.12f), (1.04f, .14f), (.84f, .52f), (.4f, .76f), (.05f, .8f)],
        [of(0xF6E6D0), of(0xD8BFA4), of(0xB8845A), of(0xC8946A), of(0xC8946A), of(0xD0A07A)], 40);
}
