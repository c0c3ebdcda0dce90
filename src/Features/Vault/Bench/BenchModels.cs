using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>What stands on the workshop's bench, and the bench itself.</summary>
static class BenchModels
{
    static readonly Finish
        Wood = 0xA87450, DarkWood = 0x6A4432, Steel = Satin(0xB9C2D2), Chrome = Paint(0xDDE4EE), Dark = Satin(0x2E3244), Red = Satin(0xB03C34),
        Rim = Satin(0x8A2C28), Teal = Satin(0x1E8C94), Lacquer = Paint(0xF2B01E);

    static ReadOnlySpan<int> Sides => [-1, 1];

    public static void Bench(MeshBuilder mesh)
    {
        const float width = 42, depth = 3, board = 1.2f;
        const int planks = 5;
        for (var i = 0; i < planks; i++)
            mesh.Box(new(0, -.26f, -depth + (i + .5f) * depth / planks), new(width, .26f, depth / planks - .03f), Wood.Shade(.9f + .07f * (i % 3)), .04f);
        mesh.Box(new(0, -.36f, .04f), new(width, .34f, .14f), Wood.Shade(1.1f), .05f).Box(new(0, -4, -.3f), new(width, 3.7f, .2f), DarkWood, .03f);
        for (var i = 0; i < width / board; i++)
            mesh.Box(new(board * (i + .5f) - width / 2, -4, -.19f), new(board - .06f, 3.62f, .06f), DarkWood.Shade(.94f + .08f * (i * 7 % 5) / 4), .03f);
    }

    /// <summary>A thin card that stands on the middle of its lower edge and shows its back.</summary>
    public static void Card(MeshBuilder mesh, Decals decals, RarityLook look)
    {
        const float width = .74f, height = 1.05f;
        mesh.Slab(-width / 2, width / 2, 0, .035f, 0, height, .02f, 0xFFFFFF, .005f);
        decals.Paint(mesh, Side.Upright(new(0, .02f, .045f), width * .97f, height - .04f), canvas => canvas.PaintCardBack(72, 101, look), Satin(0xFFFFFF));
    }

    /// <summary>Open, with room for cards.</summary>
    public static void Toolbox(MeshBuilder mesh, Decals decals)
    {
        mesh.Box(default, new(2.36f, .95f, 1.06f), Red, .1f, new(1.03f, 1.03f)).Flat(Side.Lying(new(0, .955f, 0), 2.3f, .96f), 0x3A1216);
        foreach (var z in new[] { .5f, -.5f })
            mesh.Box(new(0, .84f, z), new(2.5f, .16f, .16f), Rim, .05f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 1.2f, .84f, 0), new(.14f, .16f, 1.1f), Rim, .05f);
            mesh.Box(new(side * .74f, .56f, .55f), new(.28f, .42f, .1f), Chrome, .04f).Box(new(side * .74f, .6f, .6f), new(.16f, .2f, .08f), Steel, .03f);
            foreach (var end in Sides)
                mesh.Box(new(side * 1.14f, -.04f, end * .48f), new(.2f, .3f, .2f), Chrome, .05f);
        }
        using (mesh.At(0, .42f, .55f))
        {
            using (mesh.Facing(0, 0, -.02f))
                mesh.Cylinder(default, .33f, .08f, Chrome, sides: 30);
            decals.Dial(mesh, new(0, 0, .065f), .28f, canvas =>
            {
                canvas.Fill(Shape.Circle(28, 28, 30), 0x3F7CF0, 0x1F4CB0);
                canvas.Fill(Shape.Star(28, 28.6f, 22, 10, round: 2), 0xFFE86A, 0xFF9A1E);
            }, Satin(0xFFFFFF));
        }
    }

    /// <summary>One card in its wrapping.</summary>
    public static void Pack(MeshBuilder mesh, Decals decals)
    {
        mesh.Box(new(0, .05f, 0), new(.96f, 1.3f, .2f), Paint(0x2E7FE8), .1f, new(.98f, 1));
        foreach (var y in new[] { 0, 1.3f })
            mesh.Box(new(0, y, 0), new(1, .12f, .07f), Paint(0x8CC0FF), .02f);
        decals.Paint(mesh, Side.Upright(new(0, .16f, .112f), .84f, 1.08f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 84, 108), 0x5CB4FF, 0x1F62D8);
            for (var i = 0; i < 10; i++)
                canvas.Turned(i * 36, 42, 50, () => canvas.Fill(Shape.Path("M42 50 L34 -60 H50 Z"), 0xBFE4FF, .45f));
            canvas.Fill(Shape.Star(42, 51, 33, 15, round: 3), 0xFFE86A, 0xFF9A1E);
            canvas.Fill(Shape.Box(0, 84, 84, 24), 0x143C8A);
            canvas.Text("x1", 42, 102, 20, 0xFFFFFF);
        }, Satin(0xFFFFFF));
    }

    public static void Vise(MeshBuilder mesh)
    {
        mesh.Box(default, new(.62f, .14f, .6f), Teal, .05f).Cylinder(new(0, .12f, 0), .2f, .2f, Teal, sides: 18);
        mesh.Box(new(0, .28f, -.16f), new(.72f, .4f, .3f), Teal, .08f).Box(new(0, .28f, .3f), new(.72f, .4f, .26f), Teal, .08f);
        foreach (var z in new[] { .0f, .15f })
            mesh.Box(new(0, .52f, z), new(.74f, .2f, .06f), Chrome, .02f);
        using (mesh.Facing(0, .42f, .42f))
            mesh.Cylinder(default, .09f, .22f, Chrome, sides: 14);
        mesh.Tube([new(-.32f, .62f, .6f), new(.32f, .22f, .6f)], .03f, Chrome, sides: 8)
            .Ball(new(-.32f, .62f, .6f), new(.06f), Chrome, 2).Ball(new(.32f, .22f, .6f), new(.06f), Chrome, 2);
    }

    /// <summary>Bends over what is before it to the left.</summary>
    public static void Lamp(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.36f, 0), (.37f, .05f), (.3f, .12f), (.08f, .16f)], [Lacquer], 28);
        Vector3 foot = new(0, .14f, 0), elbow = new(.36f, 1.12f, -.05f), head = new(-.38f, 1.78f, .1f);
        foreach (var z in new[] { -.05f, .05f })
            mesh.Tube([foot + new Vector3(0, 0, z), elbow + new Vector3(0, 0, z)], .028f, Chrome, sides: 8)
                .Tube([elbow + new Vector3(0, 0, z), head + new Vector3(0, 0, z)], .028f, Chrome, sides: 8);
        foreach (var joint in new[] { foot, elbow, head })
            mesh.Ball(joint, new(.09f), Dark, 2);
        using (mesh.At(head.X - .1f, head.Y - .04f, head.Z, roll: -42))
            mesh.Lathe(new(0, -.48f, 0), [(.44f, 0), (.4f, .1f), (.26f, .3f), (.15f, .42f), (.13f, .58f)], [Lacquer], 30, Caps.Both, cap: Lacquer)
                .Ball(new(0, -.44f, 0), new(.3f, .2f, .3f), Neon(0xFFE9A0), 3);
    }

    public static void Mug(MeshBuilder mesh) => mesh
        .Lathe(default, [(.2f, 0), (.22f, .04f), (.22f, .42f), (.19f, .42f), (.18f, .34f)], [Satin(0xFFF4DF)], 24, Caps.Both, cap: 0x5A3018)
        .Tube(Form.Arc(new(.24f, .22f, 0), .12f, .13f, -90, 90, 10), .035f, Satin(0xFFF4DF), sides: 8)
        .Lathe(new(0, .14f, 0), [(.226f, 0), (.226f, .12f)], [Red], 24, Caps.None);
}
