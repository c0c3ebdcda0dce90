using SkiaSharp;

namespace Events;

/// <summary>The barbecue's ladder: a skewer, with rewards on cutting boards. Steps that aren't reached yet are frozen.</summary>
sealed class SkewerLook : LadderLook
{
    static readonly Tones Wood = new(0xF8D098, 0xE2A662), Driftwood = new(0xC9B49E, 0xA98E78);
    static readonly SpriteShelf Shelf = new();

    static readonly Sprite Gingham = new("gingham", new(1320, 1320, canvas =>
    {
        const float check = 66;
        canvas.Fill(Shape.Box(0, 0, 1320, 1320), 0xFFF6EA);
        for (var at = 0f; at < 1320; at += check * 2)
        {
            canvas.Fill(Shape.Box(at, 0, check, 1320), 0xF0606A, .34f);
            canvas.Fill(Shape.Box(0, at, 1320, check), 0xF0606A, .34f);
        }
    }));

    static readonly Sprite WarmPlate = PaperPlate(0xEFE6E0, 0xF0606A, 0xFFFDF8, 0xFFFFFF), ColdPlate = PaperPlate(0xC8D2E6, 0x9FB4D8, 0xDFE7F4, 0xEEF3FA);

    public override Sprite Table => Gingham;

    public override Sprite Line(bool isDone) => Surfaces.Panel(isDone ? new(0xFFE27A, 0xFF7A1E) : new(0xE8EEF8, 0x93A1BE), 3);
    public override Sprite Plate(bool isWarm) => isWarm ? WarmPlate : ColdPlate;
    public override Image Mark(Kit kit, int number, bool isReached) => kit.Photo(Bites.Of(number, isReached), MarkSize);
    public override uint Dark(bool isWarm) => isWarm ? 0x5A2E14u : 0x3E3440u;

    public override Sprite Board(float width, float height, TrackPlaceState state, int number)
    {
        var isWarm = state == TrackPlaceState.Ready;
        return Shelf.Get((width, height, isWarm), () => Cut(width, height, isWarm ? Wood : Driftwood, isWarm ? 0x8A4E26u : 0x5A4438u));
    }

    /// <summary>A cutting board with its grain, and a groove around it.</summary>
    static Drawing Cut(float width, float height, Tones tones, uint line) => new(width, height, canvas =>
    {
        using var whole = Shape.Box(0, 0, width, height, 46);
        using var lip = Shape.Box(0, 12, width, height, 46);
        canvas.Shadow(lip, 9, 9, .35f);
        canvas.Outline(lip, 6.5f, line);
        canvas.Fill(lip, Inking.Shaded(tones.Bottom, .72f));
        canvas.Fill(whole, tones.Top, tones.Bottom, bevel: 5);
        canvas.Save();
        canvas.ClipPath(whole, SKClipOperation.Intersect, true);
        var random = new Random((int)height);
        for (var i = 0; i < 9; i++)
        {
            var y = height * (i + .5f) / 9 + random.Next(-5, 5);
            canvas.Line(Shape.Path(FormattableString.Invariant($"M{random.Next(-200, 300)} {y} C{width * .3f} {y - 9} {width * .6f} {y + 9} {width - random.Next(-100, 400)} {y}")),
                3, Inking.Shaded(tones.Bottom, .86f));
        }
        canvas.Restore();
        canvas.Line(Shape.Box(14, 14, width - 28, height - 28, 34), 3.5f, Inking.Shaded(tones.Bottom, .82f));
    }) { Bleed = new(20, 20, 20, 34) };

    static Sprite PaperPlate(uint rim, uint stitches, uint top, uint bottom) => new("plate", new(190, 190, canvas =>
    {
        using var edge = Shape.Star(95, 95, 93, 88, 6, 24);
        canvas.Shadow(edge, 8, 8, .35f);
        canvas.Outline(edge, 5, 0x6A3A22);
        canvas.Fill(edge, 0xFFFFFF, rim);
        canvas.Line(Shape.Circle(95, 95, 78), 9, stitches, 13, 7.4f);
        canvas.Fill(Shape.Circle(95, 95, 66), top, bottom);
    }) { Bleed = new(16) });
}
