using System.Numerics;
using SkiaSharp;

namespace Stories;

/// <summary>A bill for 40,000 pines, each of them on a line of its own.</summary>
static class LongBill
{
    const float BillWide = 2, BillLong = 22;

    /// <summary>The text of the whole bill, down to the squirrels.</summary>
    static readonly Sign Invoice = SignPainter.Paint(BillWide, BillLong, canvas =>
    {
        canvas.Clear(new SKColor(0xFF, 0xFD, 0xF4));
        canvas.Scale(.5f);
        void Line(float y, string left, string right, float size = 46, uint color = 0x3A4470)
        {
            var tone = new SignColors(default, default, Color.Hex(color), Color.Hex(0xFFFDF4));
            SignPainter.Text(canvas, left, 130, y, 200, size, tone);
            SignPainter.Text(canvas, right, 325, y, 110, size, tone);
        }
        var number = 40_000;
        for (var y = 4100f; y > 0; y -= 68)
            Line(y, $"{Lettering.Translated("PINE")} {number--:#,0}", "$9", 50);
        Line(4172, "NEEDLES", "EXTRA", 50, 0x18845A);
        Line(4240, "SQUIRRELS", "212", 50, 0xC8641E);
        using var paint = new SKPaint { Color = new(0x1B, 0x25, 0x45), StrokeWidth = 7 };
        canvas.DrawLine(24, 4284, 376, 4284, paint);
        SignPainter.Text(canvas, "IT ADDS UP", 200, 4340, 350, 80, new(default, default, Color.Hex(0x18845A), Color.Hex(0xFFFDF4)));
    }, fillsScreen: true);

    /// <summary>The paper runs from the hands of somebody on the throne down the stairs, and over the lawn.</summary>
    public static readonly Prop Paper = Along(.92f, new(0, 2.22f, -1.96f), new(0, 1.9f, -1.84f), new(0, 1.3f, -1.64f), new(0, .84f, -1.5f), new(0, .3f, -1.1f),
        new(-.04f, .05f, -.7f), new(-.25f, .05f, -.1f), new(-.5f, .2f, .5f), new(-.36f, .05f, 1.1f), new(.14f, .05f, 1.6f), new(.34f, .16f, 2.2f),
        new(.14f, .05f, 2.8f), new(-.06f, .05f, 3.4f), new(-.08f, .05f, 4.3f));

    /// <summary>Paper along a path, from its first line to its last, seen from both sides.</summary>
    static Prop Along(float width, params Vector3[] path) => new("long bill", mesh =>
    {
        var points = SmoothWay.Through(12, path);
        var at = new float[points.Length];
        for (var i = 1; i < points.Length; i++)
            at[i] = at[i - 1] + Vector3.Distance(points[i - 1], points[i]);
        var scale = BillWide / width / BillLong;
        var across = new Vector3[points.Length];
        for (var i = 0; i < across.Length; i++)
        {
            // Each line's direction follows from the one before, so that the paper doesn't twist.
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            var last = i == 0 ? Vector3.UnitX : across[i - 1];
            across[i] = Vector3.Normalize(last - along * Vector3.Dot(last, along));
        }
        for (var i = 1; i < points.Length; i++)
        {
            var (one, two) = (across[i - 1] * width / 2, across[i] * width / 2);
            // The text's last line is at the end of the paper.
            var (from, step) = (1 - (at[^1] - at[i - 1]) * scale, (at[i] - at[i - 1]) * scale);
            float Row(float share) => float.Lerp(Invoice.UpperLeft.Y, Invoice.LowerRight.Y, share);
            mesh.Picture(new(points[i] - two, points[i] + two, points[i - 1] + one, points[i - 1] - one),
                Invoice.UpperLeft with { Y = Row(from) }, Invoice.LowerRight with { Y = Row(from + step) }, 0xFFFFFF);
            mesh.Quad(points[i - 1] - one, points[i - 1] + one, points[i] + two, points[i] - two, 0xE8E0D0);
        }
    });
}
