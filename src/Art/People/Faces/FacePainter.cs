using SkiaSharp;
using static Art.Shape;
using static Art.SignPainter;

namespace Art;

/// <summary>
/// Paints a face from the front, in heights of the head around its middle. Skin, cheeks and marks are painted once, beside the frames; eyes,
/// brows and mouth whenever they move.
/// </summary>
sealed partial class FacePainter : IDisposable
{
    static readonly Color Rouge = Color.Hex(0xFF4F5E), Umber = Color.Hex(0x3A1420);

    /// <summary>The part of the picture in which something moves.</summary>
    static readonly SKRectI Moving = new(Pixel(-.36f), Pixel(-.36f), Pixel(.36f), Pixel(.41f));

    readonly PersonLook _look;
    readonly Color _skin, _line;
    readonly Lazy<SKBitmap> _bare;
    readonly Task _ahead = Task.CompletedTask;
    Action? _complete;
    readonly SKPaint _paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// <param name="complete">Called before the texture is drawn with, to paint what has changed.</param>
    public FacePainter(PersonLook look, Action complete)
    {
        (_look, _skin, _complete) = (look, look.Skin.Color, complete);
        _line = Color.Lerp(Dark(_skin, .42f), Umber, .45f);
        Texture = new($"face of {look.Name}", Heads.FaceSize, Heads.FaceSize)
        {
            Mipmaps = true,
            Completing = () =>
            {
                _complete?.Invoke();
                return true;
            },
        };
        _bare = new(PaintBare);
        if (Runtime.Running?.Display.IsWatched != false)
            _ahead = Task.Run(() => _bare.Value);
    }

    public Texture Texture { get; }

    public void Paint(FaceForm form)
    {
        var piece = _bare.Value.Piece();
        using var canvas = new SKCanvas(piece);
        canvas.Translate(-Moving.Left, -Moving.Top);
        Place(canvas);
        foreach (var side in Physique.Sides)
        {
            canvas.Save();
            canvas.Translate(side * EyeX, EyeY);
            Eye(canvas, form, side);
            canvas.Restore();
            Brow(canvas, form, side);
        }
        Mouth(canvas, form);
        Texture.Stamp(Moving.Location, piece);
    }

    public void Dispose()
    {
        // Pictures may keep the texture for longer, and must not keep the whole person alive with it.
        _complete = null;
        _ahead.Wait();
        if (_bare.IsValueCreated)
            _bare.Value.Dispose();
        _paint.Dispose();
        Texture.Free();
    }

    SKBitmap PaintBare()
    {
        var whole = Texture.Draw(Texture.Name, Texture.Width, Texture.Height, canvas =>
        {
            canvas.Clear(Ink(_skin));
            Place(canvas);
            Cheeks(canvas);
            Marks(canvas);
        }).Pixels!;
        var bare = whole.Piece(Moving);
        Texture.Stamp(default, whole);
        return bare;
    }

    static int Pixel(float place) => (int)(Heads.FaceSize / 2 + place * Heads.FaceScale);

    static void Place(SKCanvas canvas)
    {
        canvas.Translate(Heads.FaceSize / 2f, Heads.FaceSize / 2f);
        canvas.Scale(Heads.FaceScale);
    }

    void Cheeks(SKCanvas canvas)
    {
        // On dark skin the same red would look like paint.
        var strength = _skin.G > .53f ? .47f : .24f;
        using var paint = Blurred(Color.Lerp(_skin, Rouge, .5f).WithAlpha(strength), .03f);
        foreach (var side in Physique.Sides)
            canvas.DrawOval(side * .315f, .13f, .075f, .05f, paint);
    }

    void Marks(SKCanvas canvas)
    {
        if (_look.Marks.HasFlag(FaceMarks.Freckles))
            foreach (var side in Physique.Sides)
                foreach (var (x, y) in new[] { (.23f, .135f), (.28f, .115f), (.33f, .14f), (.265f, .165f), (.31f, .175f) })
                    Fill(canvas, Circle(side * x, y, .0095f), Color.Lerp(_skin, Color.Hex(0xB0542A), .6f));
        if (_look.Marks.HasFlag(FaceMarks.Wrinkles))
            foreach (var side in Physique.Sides)
            {
                Line(canvas, $"M {side * .3f} .03 L {side * .345f} .015 M {side * .302f} .055 L {side * .35f} .058", .01f, Color.Lerp(_skin, _line, .45f));
                Line(canvas, $"M {side * .155f} .155 Q {side * .2f} .19 {side * .205f} .235", .01f, Color.Lerp(_skin, _line, .35f));
            }
        if (_look.Marks.HasFlag(FaceMarks.Stubble))
        {
            using var paint = Blurred(Color.Lerp(_skin, _look.HairColor.Color, .55f).WithAlpha(.27f), .03f);
            canvas.DrawOval(0, .34f, .34f, .16f, paint);
        }
    }

    void Brow(SKCanvas canvas, FaceForm form, int side)
    {
        var height = form[FaceFeature.BrowHeight] - side * form[FaceFeature.BrowTilt];
        var width = _look.Feminine ? .03f : _look.Marks.HasFlag(FaceMarks.BushyBrows) ? .062f : .046f;
        Line(canvas,
            $"M {side * .105f} {height + form[FaceFeature.BrowInner]} Q {side * .19f} {height + form[FaceFeature.BrowArch]} {side * .285f} {height + form[FaceFeature.BrowOuter]}",
            width, Color.Lerp(_look.HairColor.Color, Color.Hex(0x2A1A1E), .32f));
    }

    static Color Dark(Color color, float share) => new(color.R * share, color.G * share, color.B * share, color.A);

    static SKPaint Blurred(Color color, float radius) =>
        new() { IsAntialias = true, Color = Ink(color), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius) };

    void Fill(SKCanvas canvas, SKPath shape, Color color)
    {
        _paint.Style = SKPaintStyle.Fill;
        _paint.Color = Ink(color);
        canvas.DrawPath(shape, _paint);
        shape.Dispose();
    }

    void Line(SKCanvas canvas, FormattableString path, float width, Color color)
    {
        using var line = Path(path);
        Line(canvas, line, width, color);
    }

    void Line(SKCanvas canvas, SKPath line, float width, Color color)
    {
        _paint.Style = SKPaintStyle.Stroke;
        _paint.StrokeWidth = width;
        _paint.Color = Ink(color);
        canvas.DrawPath(line, _paint);
    }
}
