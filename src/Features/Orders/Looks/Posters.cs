using SkiaSharp;

namespace Features;

/// <summary>Paints the place that a fuel reminds of, behind its can.</summary>
delegate void Poster(SKCanvas canvas, float width, float height);

/// <summary>The pictures in Rusty's album.</summary>
static class Posters
{
    const float Size = 320;

    /// <summary>In the proportions of its recipe's pieces.</summary>
    public static Sprite Print(string recipeId, Poster poster) =>
        new($"poster {recipeId}", new Drawing(Size, recipeId[0] switch { 'C' => Size * 1.45f, 'R' => Size, _ => Size * 4 / 3 }, (canvas, size) => poster(canvas, size.Width, size.Height)));

    public static Poster Night(params uint[] sky) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, sky);
        canvas.Fill(Shape.Circle(w * .77f, h * .16f, w * .12f), 0xFFF3C0, 0xFFDA7A);
        for (var i = 0; i < 17; i++)
            canvas.Fill(Shape.Star(w * (.05f + i * .203f % .9f), h * (.05f + i * .137f % .5f), w * .022f, w * .007f, points: 4), 0xFFFFFF, .85f);
    };

    /// <summary>A large sun, and table mountains before it.</summary>
    public static Poster Desert(uint far, uint near, params uint[] sky) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, sky);
        canvas.Fill(Shape.Circle(w * .5f, h * .4f, w * .36f), 0xFFF6B0, 0xFFC84A);
        canvas.Beams(w / 2, h * .4f, h, 0xFFFFFF, .2f);
        canvas.Fill(Shape.Path($"M0 {h * .74f} V{h * .6f} H{w * .16f} L{w * .24f} {h * .7f} H{w * .62f} L{w * .68f} {h * .54f} H{w * .9f} L{w * .96f} {h * .68f} H{w} V{h} H0 Z"), far);
        canvas.Fill(Shape.Path($"M0 {h * .8f} Q{w * .3f} {h * .72f} {w * .55f} {h * .8f} T{w} {h * .78f} V{h} H0 Z"), near);
    };

    public static Poster Rays(uint beam, params uint[] ground) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, ground);
        canvas.Beams(w / 2, h * .54f, h, beam, .42f);
        foreach (var radius in new[] { .44f, .33f })
            canvas.Line(Shape.Circle(w / 2, h * .54f, w * radius), w * .022f, 0xFFFFFF);
    };

    public static Poster Clouds(params uint[] sky) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, sky);
        for (var i = 0; i < 6; i++)
            canvas.Fill(Shape.Circle(w * i * .2f, h * (.88f + i % 2 * .03f), w * (.15f + i % 3 * .03f)), 0xFFFFFF, 0xD0ECFF);
        for (var i = 0; i < 3; i++)
            canvas.Fill(Shape.Oval(w * (.18f + i * .34f), h * (.12f + i % 2 * .12f), w * .13f, h * .025f), 0xFFFFFF, .7f);
    };

    /// <summary>A wallpaper above a tablecloth.</summary>
    public static Poster Kitchen(uint cloth, params uint[] wall) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, wall);
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 6; i++)
                canvas.Fill(Shape.Circle(w * (i * .2f + row % 2 * .1f), h * row * .11f, w * .03f), 0xFFFFFF, .55f);
        canvas.Fill(Shape.Box(0, h * .82f, w, h * .18f), cloth, Inking.Shaded(cloth, .8f));
        for (var i = 0; i < 9; i++)
            canvas.Fill(Shape.Circle(w * i / 8, h * .82f, w * .065f), 0xFFFFFF);
    };

    public static Poster Workshop(uint cog, params uint[] wall) => (canvas, w, h) =>
    {
        canvas.Sky(w, h, wall);
        for (var i = -8; i < 14; i++)
            canvas.Fill(Shape.Path($"M{i * w * .14f} 0 H{i * w * .14f + w * .07f} L{i * w * .14f - w * .36f} {h} H{i * w * .14f - w * .43f} Z"), 0xFFFFFF, .1f);
        canvas.Fill(Shape.Cog(w / 2, h * .52f, w * .46f, w * .37f, w * .02f, 12), cog, .9f);
    };

    /// <summary>A ship hangs over the desert and shines down on what it wants.</summary>
    public static Poster Visit(params uint[] sky) => (canvas, w, h) =>
    {
        Night(sky)(canvas, w, h);
        canvas.Fill(Shape.Path($"M0 {h * .8f} V{h * .66f} H{w * .16f} L{w * .22f} {h * .76f} H{w * .7f} L{w * .76f} {h * .6f} H{w} V{h} H0 Z"), 0x3A1E60);
        canvas.Fill(Shape.Path($"M{w * .5f} {h * .12f} L{w * .02f} {h * .92f} H{w * .98f} Z"), 0xB8FF9A, .34f);
        canvas.Fill(Shape.Oval(w / 2, h * .9f, w * .46f, h * .05f), 0xD8FFB8, .5f);
        canvas.Part(Shape.Oval(w / 2, h * .095f, w * .14f, h * .065f), 0xA8F4FF, 0x3AA8E0, w * .012f, w * .01f);
        canvas.Part(Shape.Oval(w / 2, h * .135f, w * .31f, h * .045f), 0xE6ECF8, 0x7A86AC, w * .012f, w * .01f);
        for (var i = -3; i < 4; i++)
            canvas.Fill(Shape.Circle(w / 2 + i * w * .08f, h * (.138f - Math.Abs(i) * .002f), w * .016f), i % 2 == 0 ? 0xFFE45Au : 0xFF6AC8u);
    };

    static void Sky(this SKCanvas canvas, float width, float height, uint[] tones)
    {
        using var sky = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [.. tones.Select(tone => Inking.Tone(tone))], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = sky };
        canvas.DrawRect(0, 0, width, height, paint);
    }

    static void Beams(this SKCanvas canvas, float x, float y, float reach, uint color, float alpha)
    {
        for (var i = 0; i < 12; i++)
            canvas.Turned(i * 30, x, y, () => canvas.Fill(Shape.Path($"M{x} {y} L{x - reach * .12f} {y - reach} H{x + reach * .12f} Z"), color, alpha));
    }
}
