using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>The delivery of 900 hats, and what becomes of them.</summary>
static class ArrestModels
{
    const float Size = .68f;

    static readonly Sign Warning = SignPainter.Paint(4.4f, 1.7f, canvas =>
    {
        SignPainter.Ground(canvas, 170, SignColors.Yellow);
        var letters = SignColors.Red with { Letters = Color.White };
        SignPainter.Text(canvas, "PLEASE DON'T", 220, 50, 390, 62, letters);
        SignPainter.Text(canvas, "STEAL THE HATS", 220, 118, 400, 74, letters);
    }, fillsScreen: true);

    static readonly Sign Shut = SignPainter.Word("CLOSED", 3.2f, 1.3f, SignColors.Red);

    /// <summary>One of the 900 copies of June's hat.</summary>
    public static Mesh Hat => field ??= Build("hat", mesh => Whole(mesh));

    /// <summary>A hat that was squeezed to hear whether it crackles.</summary>
    public static Mesh Squeezed => field ??= Build("squeezed hat", mesh =>
    {
        using (mesh.At(0, -.05f, scale: Size))
            mesh.Lathe(default, [(.5f, .04f), (.86f, .1f), (.84f, .16f), (.56f, .15f), (.5f, .3f), (.3f, .34f), (.16f, .26f)],
                [0xD8C29C, 0xF0DDB8, 0xF0DDB8, 0x1E7F8C, 0xF0DDB8, 0xDCC8A4], 20, cap: 0xCDB890);
    });

    /// <summary>The hats as they lie in the truck.</summary>
    public static Mesh Load => field ??= Build("load of hats", mesh =>
    {
        var random = new Random(5);
        for (var layer = 0; layer < 5; layer++)
            for (var i = 0; i < 15 - layer * 3; i++)
            {
                var (x, z) = ((i % 3 - 1) * .72f * (1 - layer * .14f), 1.5f + (i / 3 - (4 - layer) / 2f) * .84f * (1 - layer * .05f));
                using (mesh.At(x, 1.62f + layer * .3f, z, random.Next(360), pitch: random.Next(-16, 16), roll: random.Next(-16, 16)))
                    Whole(mesh);
            }
    });

    public static Mesh PleaseDont => field ??= Build("please", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 1.7f, 0, -.12f), new(.2f, 4.4f, .2f), 0x8A5F3E);
        mesh.Board(Warning, 0, 2.6f, .1f, 0xFFF4DF, .24f, legs: false);
        for (var i = 0; i < 9; i++)
            foreach (var y in new[] { 2.55f, 4.36f })
                mesh.Ball(new(-2.24f + i * .56f, y, .2f), new(.085f), Lamp(0xFFF3B0), 1);
    });

    static Mesh Table => field ??= Build("table for two", mesh =>
    {
        const float radius = 1.6f, check = .2f;
        mesh.Lathe(new(0, -.3f, 0), [(radius + .02f, 0), (radius + .04f, .22f), (radius - .02f, .3f)], [Satin(0xC8202A), Satin(0xFFF8EC)], 48, cap: Satin(0xFFF8EC));
        for (var x = -radius; x < radius; x += check)
            for (var z = -radius; z < radius; z += 2 * check)
                if (new Vector2(Math.Abs(x) + check / 2, Math.Abs(z) + check / 2).Length() < radius - .06f)
                    mesh.Flat(Side.Lying(new(x, .004f, z + (MathF.Round(x / check) % 2 == 0 ? 0 : check)), check, check), Satin(0xE8392F));
        foreach (var side in new[] { -1, 1 })
        {
            using (mesh.At(side * .76f, .01f, .12f, turn: side * 14, scale: .88f))
                RoomThings.Slice(mesh);
            using (mesh.At(side * .1f, .03f, .95f, turn: side * -8))
                Fork(mesh);
        }
        using (mesh.At(.05f, .01f, -.85f, turn: 150, scale: .72f))
            RoomThings.Mug(mesh);
    });

    static Mesh DoorSign => field ??= Build("door sign", mesh =>
    {
        mesh.Board(Shut, 0, 0, .05f, 0xFFF4DF, .24f, legs: false).Tube([new(-1.2f, 1.3f, .06f), new(0, 2.2f, 0), new(1.2f, 1.3f, .06f)], .05f, 0xB98A5A, sides: 6)
            .Ball(new(0, 2.2f, 0), new(.12f), Paint(0xF5AC2A));
        using (mesh.At(1.45f, 1.25f, .1f, roll: -24, scale: .9f))
            Whole(mesh);
        foreach (var (i, paint) in new[] { 0xF028A0, 0x18C0F0, 0xFFC62E, 0x35C77A, 0xF0703C, 0x9040F0 }.Index())
            using (mesh.At(i * .62f - 1.55f, -.45f - i % 2 * .12f, .05f, roll: 180))
                mesh.Triangle(new(-.26f, -.3f, 0), new(.26f, -.3f, 0), new(0, .28f, 0), Lamp(paint)).Triangle(new(.26f, -.3f, 0), new(-.26f, -.3f, 0), new(0, .28f, 0), Lamp(paint));
    });

    public static Node TwoSlices() => Show(Table);
    public static Node Closed() => Show(DoorSign);

    public static Node Show(Mesh mesh) => new(mesh.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, Moves = true } };

    static void Fork(MeshBuilder mesh)
    {
        Finish silver = Paint(0xE6EDF8);
        mesh.Box(new(0, 0, .25f), new(.07f, .03f, .6f), silver, .01f).Box(new(0, 0, -.12f), new(.18f, .03f, .16f), silver, .01f);
        for (var tine = -1; tine <= 1; tine++)
            mesh.Box(new(tine * .07f, 0, -.3f), new(.035f, .03f, .24f), silver, 0);
    }

    static void Whole(MeshBuilder mesh)
    {
        using (mesh.At(0, -.27f * Size, scale: Size))
            Art.Hat.Cowboy(new(mesh, Cast.June.Head, new(1, 1), fine: false), Cast.June with { HatColor = 0xF0DDB8 });
    }

    static Mesh Build(string name, Action<MeshBuilder> shape)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        shape(mesh);
        return mesh.Build(name);
    }
}
