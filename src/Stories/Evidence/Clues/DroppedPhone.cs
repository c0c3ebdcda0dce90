using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>The phone that the false workers have lost. Somebody called "Nobody" rings and rings.</summary>
    public static readonly Trinket DroppedPhone = Telephone("dropped phone", 0xFFC62E, 0xE89A12, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 280, 500), 0x3A2C9A, 0x8A4AD0);
        canvas.Fill(Shape.Circle(140, 214, 84), 0x2FB53A);
        canvas.Placed(82, 156, 1.16f, () => canvas.Line(Shape.Path("M24 22 Q14 62 46 84 M20 18 L36 34 M46 88 L66 78"), 15, 0xFFFFFF));
        canvas.Fill(Shape.Circle(214, 140, 48), 0xFFFFFF);
        canvas.Fill(Shape.Circle(214, 140, 41), 0xE8283A);
        canvas.Text("9", 214, 164, 66, 0xFFFFFF);
        canvas.Text("MISSED", 140, 374, 50, 0xFFFFFF);
        canvas.Text("CALLS", 140, 426, 50, 0xFFFFFF);
        // The cracks start at the corner on which it landed.
        foreach (var way in new[] { "M0 330 L70 300 L96 240 L150 226 L190 160", "M70 300 L130 330 L166 420 L230 450", "M0 400 L60 380 L96 420 L110 500", "M96 240 L60 180 L70 110",
            "M130 330 L200 310 L280 330", "M0 330 L60 380" })
            canvas.Line(Shape.Path(way), 4.5f, 0xE8F2FF);
    });

    /// <param name="screen">Draws the screen, on a canvas of 280 x 500.</param>
    static Trinket Telephone(string name, int color, int button, Action<SKCanvas> screen) => new(name, (mesh, decals) =>
    {
        const float wide = 1.36f, high = 2.36f;
        using (mesh.At(pitch: -90))
            mesh.Slab(-wide / 2, wide / 2, -high / 2, high / 2, -.16f, .3f, .24f, Satin(color), .07f)
                .Slab(-wide / 2 + .08f, wide / 2 - .08f, -high / 2 + .08f, high / 2 - .08f, .1f, .08f, .18f, Dark, .03f);
        mesh.Box(new(wide / 2, .3f, -.01f), new(.09f, .42f, .13f), Satin(button), .03f);
        var print = decals.Board(2.8f, 5, screen);
        var size = new Vector2(wide - .26f, high - .3f);
        Vector2[] rim = [.. Ring.Rectangle(0, -size.X / 2, size.X / 2, -size.Y / 2, size.Y / 2, .12f, 5).Select(point => new Vector2(point.X, point.Z))];
        using (mesh.Project(point => print.At(point.X / size.X + .5f, .5f - point.Y / size.Y)))
            mesh.Extrude(rim, .17f, .19f, 0xFFFFFF, 0);
        mesh.Ball(new(0, high / 2 - .1f, .19f), new(.05f, .03f, .01f), Satin(0x4A5266), 1);
    }, -14, 4);
}
