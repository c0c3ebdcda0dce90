using SkiaSharp;

namespace Features;

/// <summary>A word as glass tubes in tin letters.</summary>
sealed class NeonSign(float width, float size) : Component
{
    /// <summary>Long words get smaller letters.</summary>
    /// <param name="room">The width that is left for them, if it isn't the whole sign's.</param>
    public void Write(string text, uint glow, uint tin, float? room = null)
    {
        var letters = Shape.Letters(text, 0, 0, size);
        var fitting = size * Math.Min(1, Math.Min(width, room ?? width) / Math.Max(1, letters.TightBounds.Width));
        Node.Require<Image>().Sprite = new("neon", new Drawing(width, size * 1.3f, canvas =>
            Draw(canvas, Shape.Letters(text, width / 2, size * .65f + fitting * .36f, fitting), glow, tin)) { Bleed = new(60) });
    }

    static void Draw(SKCanvas canvas, SKPath letters, uint glow, uint tin)
    {
        using var shape = letters.Simplify();
        for (var depth = 9; depth >= 0; depth -= 3)
        {
            canvas.Save();
            canvas.Translate(0, depth);
            canvas.Outline(shape, 11, Inking.Ink);
            canvas.Restore();
        }
        canvas.Outline(shape, 6, tin);
        canvas.Fill(shape, Inking.Shaded(tin, 1.15f), Inking.Shaded(tin, .7f));
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        Light(26, .95f, 9);
        canvas.Restore();
        Light(16, .6f, 16);
        canvas.Line(shape, 9, glow);
        canvas.Line(shape, 4, 0xFFFFFF);

        void Light(float wide, float alpha, float blur)
        {
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide, Color = Inking.Tone(glow, alpha), MaskFilter = soft };
            canvas.DrawPath(shape, paint);
        }
    }
}

static partial class TurntableParts
{
    public static NeonSign NeonSign(this Kit kit, float width, float size) => Make("neon", new NeonSign(width, size), width, size * 1.3f).Lit();

    static NeonSign Lit(this NeonSign sign)
    {
        sign.Node.Add(new Image { TakesTaps = false });
        return sign;
    }
}
