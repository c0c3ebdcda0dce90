using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Stories;

/// <summary>A potted tree that cars have to drive around. Turner knows what that is.</summary>
static class Roundabout
{
    const float Radius = 3.1f, Speed = 4.2f;

    /// <summary>The sign of a roundabout: three arrows in a circle.</summary>
    public static readonly Prop Sign = new("roundabout sign", mesh =>
    {
        var face = SignPainter.Paint(2.4f, 2.4f, canvas =>
        {
            canvas.Clear(SignPainter.Ink(Color.Hex(0x1F6AE0)));
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, Style = SKPaintStyle.Stroke, StrokeWidth = 26 };
            for (var i = 0; i < 3; i++)
            {
                canvas.Save();
                canvas.RotateDegrees(i * 120 + 10, 120, 120);
                using var arc = new SKPathBuilder();
                arc.AddArc(new(58, 58, 182, 182), 0, 78);
                using (var path = arc.Detach())
                    canvas.DrawPath(path, paint);
                paint.Style = SKPaintStyle.Fill;
                using var head = SKPath.ParseSvgPathData("M150 120 L214 120 L182 74 Z");
                canvas.DrawPath(head, paint);
                paint.Style = SKPaintStyle.Stroke;
                canvas.Restore();
            }
        }, fillsScreen: true);
        mesh.Cylinder(default, .05f, 1.5f, Paint(0xD5DCE8), sides: 10).Cylinder(new(0, -.02f, 0), .26f, .1f, 0x39404F, .2f, 16);
        using (mesh.At(0, 1.85f, 0, pitch: 90))
            mesh.Cylinder(new(0, -.035f, 0), .47f, .06f, Satin(0xFFFFFF), sides: 36);
        const int sides = 40;
        var middle = (face.UpperLeft + face.LowerRight) / 2;
        using (mesh.Project(point => middle + new Vector2(point.X, -(point.Y - 1.85f)) / .86f * (face.LowerRight - face.UpperLeft)))
            for (var i = 0; i < sides; i++)
            {
                Vector3 At(int n) => new(MathF.Cos(n * MathF.Tau / sides) * .42f, 1.85f + MathF.Sin(n * MathF.Tau / sides) * .42f, .045f);
                mesh.Triangle(new(0, 1.85f, .045f), At(i), At(i + 1), 0xFFFFFF);
            }
    });

    /// <summary>Lets a car drive around the tree again and again, until the token is cancelled.</summary>
    /// <param name="from">Degrees on the circle at which the car starts.</param>
    public static async Task Circle(SceneCar car, Vector3 middle, float from, CancellationToken token)
    {
        const int steps = 6;
        var pen = new PathPen(On(0), Ahead(0));
        for (var i = 1; i <= steps; i++)
            pen.To(On(i), Ahead(i));
        var way = pen.Done();
        while (true)
            await car.Drive(way, Speed, Ease.Linear, token);

        // Counterclockwise, as everybody here does.
        float Angle(int step) => float.DegreesToRadians(from - step * 360f / steps);
        Vector3 On(int step) => middle + Radius * new Vector3(MathF.Cos(Angle(step)), 0, MathF.Sin(Angle(step)));
        Vector3 Ahead(int step) => new(MathF.Sin(Angle(step)), 0, -MathF.Cos(Angle(step)));
    }
}
