using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>The truck's bin, what is in it, and what that looks like on the ground.</summary>
static class GarbageModels
{
    const float BinLength = 2.75f, BinHeight = 1.35f;

    static readonly Sign Owner = SignPainter.Word("CRANE", 2.1f, .75f, SignColors.Purple);
    static readonly Finish[] Bags = [Satin(0x33384A), Satin(0x3F7A4A), Satin(0x4A5266), Satin(0xDDE2EA), Satin(0x2F5F8C)];

    /// <summary>The bin, built around its hinge.</summary>
    public static Mesh Bin => field ??= Build("bin", mesh =>
    {
        Finish purple = Paint(0x6A3CC0), gold = Satin(0xF5B62A);
        mesh.Box(new(0, 0, -BinLength / 2), new(2.1f, .2f, BinLength), purple.Shade(.7f)).Box(new(0, 0, -BinLength), new(2.2f, BinHeight + .2f, .18f), purple);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * 1.03f, 0, -BinLength / 2), new(.16f, BinHeight, BinLength), purple)
                .Box(new(side * 1.03f, BinHeight - .06f, -BinLength / 2), new(.26f, .16f, BinLength + .1f), gold);
            using (mesh.At(side * 1.12f, z: -BinLength / 2, turn: -90 * side))
                mesh.Picture(Side.Upright(new(0, .3f, 0), Owner.Width, Owner.Height), Owner.UpperLeft, Owner.LowerRight, Finish.Sign(0xFFFFFF));
        }
    });

    /// <summary>The garbage as it lies in the bin.</summary>
    public static Mesh Load => field ??= Build("load", mesh =>
    {
        for (var i = 0; i < 12; i++)
            Bag(mesh, new((i % 2 - .5f) * .85f, i < 6 ? .6f : 1.3f + i % 3 * .09f, -.55f - i / 2 % 3 * .8f), .5f, i);
    });

    public static Mesh Pile => field ??= Build("pile", mesh =>
    {
        mesh.Rock(default, new(1.9f, .2f, 1.75f), 0x6E7A2E, 4).Rock(new(0, .2f, 0), new(1.35f, 1.25f, 1.25f), 0x7A6240, 7);
        for (var i = 0; i < 14; i++)
        {
            var (reach, height) = i < 9 ? (1.3f, .36f) : (.72f, 1.02f);
            var (x, z) = MathF.SinCos(i * MathF.Tau / (i < 9 ? 9 : 5) + .4f);
            Bag(mesh, new(x * reach, height, z * reach), .42f + i % 3 * .05f, i);
        }
        using (mesh.At(1.15f, .42f, 1.35f, turn: 55, roll: 24))
            mesh.Axle(default, .46f, .3f, 0x2B2C33, 14, .09f).Axle(default, .24f, .32f, 0x8D95A5, 12);
        using (mesh.At(-1.2f, .1f, 1.2f, turn: 25, roll: 10))
            mesh.Box(default, new(.75f, .55f, .6f), 0xD9A05A, .04f).Box(new(0, .01f, 0), new(.14f, .555f, .61f), 0xF0C98A, .01f);
        using (mesh.At(0, .2f, 1.85f, turn: -20))
            mesh.Axle(default, .17f, .42f, Satin(0xE8392F), 10, cap: 0xD5DBE6);
        mesh.Tube([new(-.55f, 1.2f, .95f), new(-.3f, 1.02f, 1.2f), new(0, 1, 1.26f), new(.25f, 1.14f, 1.15f)], .1f, 0xFFD23F, .04f);
    });

    static void Bag(MeshBuilder mesh, Vector3 middle, float size, int number)
    {
        var plastic = Bags[number % Bags.Length];
        using (mesh.At(middle.X, middle.Y, middle.Z, number * 67, size, pitch: number % 4 * 9))
            mesh.Ball(default, new(1, .86f, .92f), plastic).Cylinder(new(0, .75f, 0), .1f, .45f, plastic, .3f, 7)
                .Cylinder(new(0, .84f, 0), .17f, .1f, 0xFFC62E, sides: 7);
    }

    static Mesh Build(string name, Action<MeshBuilder> shape)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        shape(mesh);
        return mesh.Build(name);
    }
}
