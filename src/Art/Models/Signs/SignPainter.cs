using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Paints signs into one texture that all models share.</summary>
public static class SignPainter
{
    const int Width = 2560, Height = 6144;

    /// <summary>Pixels for a metre of a small board, of a large one, and of a painting as wide as a street. Nobody comes as close to the larger ones.</summary>
    const int Fine = 100, Coarse = 64, Broad = 36;

    /// <summary>Painted beyond the edge of each sign, so that it keeps its colour there when seen from afar.</summary>
    const int Bleed = 6;

    /// <summary>How much narrower letters may become before they shrink.</summary>
    const float Narrowest = .82f;

    static readonly Lock Painting = new();

    static readonly Packing Places = BesideWhite();

    /// <summary>Static fields of models ask for these. They must not wait for a thread that paints, since that may be waiting for the same class.</summary>
    static readonly ConcurrentDictionary<(string, float, float, SignColors), Sign> Words = [];

    /// <summary>Each paints a sign with translated words anew.</summary>
    static readonly List<Action> Speaking = [];

    /// <summary>The texture of all signs. It grows downwards, so that unused rows take no memory.</summary>
    public static readonly Texture Texture = new("signs", Width, Height) { IsSheet = true, Mipmaps = true, Rows = RowsFor(0) };

    /// <summary>What all models are drawn with.</summary>
    public static readonly Material Material = new("world_lit") { Texture = Texture };

    /// <summary>
    /// Paints a board. The canvas measures it in centimetres. Its place in the texture is never given back, so it belongs in a static field and not
    /// into a model, which is built anew each time it comes back.
    /// </summary>
    /// <param name="fillsScreen">Whether the board is seen from close up, however large it is.</param>
    public static Sign Paint(float width, float height, Action<SKCanvas> paint, bool fillsScreen = false) =>
        new(width, height, () => Place(width, height, paint, fillsScreen));

    static (Vector2 UpperLeft, Vector2 LowerRight) Place(float width, float height, Action<SKCanvas> paint, bool fillsScreen)
    {
        // Levels are built in the background, while the interface may ask for signs too.
        using var alone = Painting.EnterScope();
        var detail = fillsScreen || width * height < 3 ? Fine : width < 20 ? Coarse : Broad;
        int pixelsWide = (int)(width * detail), pixelsHigh = (int)(height * detail);
        var area = FindRoom(pixelsWide + 2 * Bleed, pixelsHigh + 2 * Bleed);
        Vector2 corner = new(area.Left + Bleed, area.Top + Bleed), whole = new(Width, Height);
        Texture.Rows = Math.Max(Texture.Rows, RowsFor(area.Bottom));
        Lettering.HasSpoken = false;
        Stamp();
        if (Lettering.HasSpoken)
            Speaking.Add(Stamp);
        return (corner / whole, (corner + new Vector2(pixelsWide, pixelsHigh)) / whole);

        void Stamp() => Texture.Stamp(area.Location, Texture.Draw(Texture.Name, area.Width, area.Height, canvas =>
        {
            canvas.Clear(SKColors.White);
            canvas.Translate(Bleed, Bleed);
            canvas.Scale(detail / 100f);
            paint(canvas);
        }).Pixels!);
    }

    /// <summary>After a change of the language: all models that show a sign have its new words at once.</summary>
    public static void Translate()
    {
        using var alone = Painting.EnterScope();
        Speaking.ForEach(paint => paint());
    }

    /// <summary>Down to the lowest sign, and as far beyond as colours mix when seen from afar.</summary>
    static int RowsFor(int bottom)
    {
        const int beyond = 64, step = 128;
        return Math.Min((bottom + beyond + step - 1) / step * step, Height);
    }

    /// <summary>A board with a word in a thin frame. The same is painted only once.</summary>
    public static Sign Word(string word, float width, float height, SignColors colors) =>
        Words.GetOrAdd((word, width, height, colors), _ => PaintWord(word, width, height, colors));

    static SKRectI FindRoom(int width, int height) => Places.Add(width, height) is { } corner
        ? SKRectI.Create(corner.X, corner.Y, width, height)
        : throw new InvalidOperationException("The texture of signs is full.");

    /// <summary>The upper left corner stays white: parts of models without a picture take their colour there.</summary>
    static Packing BesideWhite()
    {
        var places = new Packing(Width, Height);
        places.Add(64, 128);
        return places;
    }

    static Sign PaintWord(string word, float width, float height, SignColors colors) => Paint(width, height, canvas =>
    {
        float wide = width * 100, high = height * 100;
        Ground(canvas, high, colors);
        using var frame = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = high * .045f, Color = Ink(colors.Letters.WithAlpha(.9f)) };
        canvas.DrawRoundRect(high * .07f, high * .07f, wide - high * .14f, high * .86f, high * .12f, high * .12f, frame);
        Text(canvas, word, wide / 2, high / 2, wide * .84f, high * .84f, colors);
    });

    /// <summary>Fills the board with its colours.</summary>
    public static void Ground(SKCanvas canvas, float height, SignColors colors)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height), [Ink(colors.Top), Ink(colors.Bottom)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    /// <summary>Letters with an outline and a shadow, centred, as large as width and height allow.</summary>
    public static void Text(SKCanvas canvas, string text, float x, float y, float width, float height, SignColors colors)
    {
        var (lines, size) = Fit(Lettering.Translated(text), width, height);
        using var letters = new SKPathBuilder();
        for (var i = 0; i < lines.Length; i++)
        {
            using var line = Font.Black.Outline(lines[i], size);
            var stretch = Math.Clamp(width / line.TightBounds.Width, Narrowest, 1.12f);
            letters.AddPath(line, SKMatrix.CreateScaleTranslation(stretch, 1, x - line.TightBounds.MidX * stretch,
                y + size * (.356f + (i - (lines.Length - 1) / 2f) * .92f)));
        }
        using var shape = letters.Detach();
        using var shadow = new SKPath(shape);
        shadow.Offset(0, size * .07f);
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = size * .15f, Color = Ink(colors.Outline),
        };
        canvas.DrawPath(shadow, paint);
        canvas.DrawPath(shape, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Ink(colors.Letters);
        canvas.DrawPath(shape, paint);
    }

    /// <summary>In one line, or in two if the letters are larger then.</summary>
    static (string[] Lines, float Size) Fit(string text, float width, float height)
    {
        var half = height * .58f;
        var whole = (Lines: new[] { text }, Size: SizeOf([text], height, width));
        return whole.Size >= half ? whole
            : text.Index().Where(letter => letter.Item == ' ').Select(blank => new[] { text[..blank.Index], text[(blank.Index + 1)..] })
                .Select(lines => (Lines: lines, Size: SizeOf(lines, half, width))).Prepend(whole).MaxBy(way => way.Size);
    }

    /// <summary>A word that is a little too long gets narrower letters; only then are they smaller too.</summary>
    static float SizeOf(string[] lines, float largest, float width) =>
        lines.Min(line => Math.Min(largest, largest * width / Narrowest / Font.Black.Outline(line, largest).TightBounds.Width));

    public static SKColor Ink(Color color) =>
        new((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), (byte)(color.A * 255));
}
