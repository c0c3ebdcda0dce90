using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Eight rooms on two floors under a crescent moon.</summary>
sealed class MotelModel() : BuildingModel("motel")
{
    static readonly Sign Title = SignPainter.Word("MOTEL", 6.2f, 1.7f, SignColors.Purple);
    static readonly Finish Teal = 0x18A79D, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0x18A79D);
    protected override Finish Pad => 0xD3B294;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.8f, scale: 1.06f))
            House(lot);
    }

    /// <summary>No rooms, but two tents.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        Camp.Tent(0x18A79D).AddTo(mesh, -2.3f, -.9f, -16);
        Camp.Tent(0xFF7A2E).AddTo(mesh, 2.2f, -1, 18, .9f);
        Camp.Fire.AddTo(mesh, 0, 2.2f);
        mesh.Person(16, Move.Stretch, -2.2f, 2.2f, 150);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float width = 10.4f, height = 5.8f, gallery = 2.75f;
        mesh.House(width, 4, height, 0xFFD7B8, Teal, 0xC98D6B, 0xB5685A);
        using (mesh.At(z: 2))
        {
            ReadOnlySpan<Finish> doors = [0xF2545B, 0x18A79D, 0xFFB629, 0x4F6BED];
            for (var floor = 0; floor < 2; floor++)
                using (mesh.At(y: floor * (gallery + .14f)))
                    for (var room = 0; room < 4; room++)
                        mesh.Door(room * 2.6f - 4.45f, doors[(room + floor) % 4], .85f, 1.95f).Window(room * 2.6f - 3.28f, 1, .8f, .9f);

            mesh.Slab(-width / 2 - .05f, width / 2 + .05f, -.1f, 1.55f, gallery - .05f, .2f, .1f, 0xFFF4DF);
            mesh.Slab(-width / 2 - .15f, width / 2 + .15f, -.1f, 1.5f, height - .32f, .18f, .2f, Satin(Teal));
            for (var i = 0; i <= 16; i++)
                mesh.Box(new(.15f - width / 2 + i * (width - .3f) / 16, gallery + .15f, 1.46f), new(.06f, .8f, .06f), White);
            mesh.Box(new(0, gallery + .92f, 1.46f), new(width, .1f, .12f), White);
            foreach (var x in new[] { .2f - width / 2, -1.7f, 1.7f, width / 2 - .2f })
                mesh.Box(new(x, 0, .55f), new(.16f, height - .3f, .16f), White, .03f);
        }
        mesh.Board(Title, 0, height + .65f, 1.7f, 0x5B2A86, .35f);
        using (mesh.At(3.4f, height + 2.4f, 1.5f, scale: 1.25f, roll: -18))
            lot.Emblem(Moon);
        mesh.AirUnit(-3.8f, height + .02f, -.8f).AirUnit(4, height + .02f, -.8f);
    }

    static void Moon(MeshBuilder mesh)
    {
        // The outer edge of the crescent up, the inner one down again.
        List<Vector2> outline = [];
        for (var i = 0; i <= 12; i++)
            outline.Add(Polar(default, .8f, -115 + i * 230 / 12f));
        for (var i = 1; i < 10; i++)
            outline.Add(Polar(new(-.42f, 0), .729f, 84 - i * 168 / 10f));
        mesh.Extrude([.. outline], -.16f, .16f, Lamp(0xFFE27A), .06f, Satin(0xF0A81E));
    }

    static Vector2 Polar(Vector2 center, float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return center + new Vector2(cos, sin) * radius;
    }
}
