using SkiaSharp;

namespace Events;

/// <summary>
/// The ladder of the burning festival: a fuse that burns upwards, to the clock. Rewards come on parade cars, which are lit once the reward can be
/// taken.
/// </summary>
sealed class FuseLook : LadderLook
{
    static readonly SpriteShelf Shelf = new();

    /// <summary>The colours of the parade cars.</summary>
    static readonly (uint Skirt, uint Edge, uint Lamp)[] Paints = [(0xF2558C, 0xFFD23A, 0xFFF0A0), (0x1FA8B8, 0xFF9AC8, 0xFFC8E8), (0xE8692E, 0x46C3E8, 0x9AE8FF), (0x6A4AE0, 0x9CF05C, 0xC8FF9A)];

    static readonly Sprite Desert = new("salt", new(1320, 1320, canvas => Salt.Paint(canvas, 1320, 1320, 118, 0x3A2E8A, 0x6A5CC0, 5)));
    static readonly Sprite Burnt = Cord(0xFFB43A, 0xE0342E, 0xFFF0A0), Fresh = Cord(0xF4D8A8, 0xD8A868, 0xA87842);
    static readonly Sprite LitLantern = Lantern(0xFFE98A, 0xFF7A2E, 0xE8641E, glow: .8f), DarkLantern = Lantern(0x7A78C4, 0x4A489A, 0x3E3C88, glow: 0);

    static readonly Sprite Tracks = new("tracks", new(1086, 110, canvas =>
    {
        foreach (var y in new[] { 32f, 82 })
            canvas.Line(Shape.Path(FormattableString.Invariant($"M10 {y} C280 {y - 14} 680 {y + 10} 1080 {y - 6}")), 17, 0x2A2070, 16, 9);
    }));

    static readonly Sprite Light = new("light", new(190, 190, canvas => canvas.Lamp(95, 95, 95, 0xFFE6A0, .8f))), Shade = new("shade", new(190, 190, canvas => canvas.Lamp(95, 95, 95, 0x14104A, .5f)));

    public override bool Rises => true;
    public override float HeadWidth => 230;
    public override Sprite Table => Desert;
    public override Sprite Line(bool isDone) => isDone ? Burnt : Fresh;
    public override Sprite Plate(bool isWarm) => isWarm ? Light : Shade;
    public override Image Mark(Kit kit, int number, bool isReached) => kit.Icon(isReached ? LitLantern : DarkLantern, MarkSize);
    public override uint Dark(bool isWarm) => isWarm ? 0x2A1860u : 0x2A2660u;

    public override Image Head(Kit kit, int number, bool isWarm) => kit.Photo(Parade.Of(number, isWarm), 250);

    /// <summary>Where a reward was taken, only the tracks of its car are left.</summary>
    public override Sprite Board(float width, float height, TrackPlaceState state, int number)
    {
        if (state == TrackPlaceState.Taken)
            return Tracks;
        var (paint, isWarm) = (number % Paints.Length, state == TrackPlaceState.Ready);
        return Shelf.Get((width, height, isWarm, paint), () => Float(width, height, isWarm, Paints[paint]));
    }

    /// <summary>The bed of a parade car: its edge, its skirt with lamps, and wheels below.</summary>
    static Drawing Float(float width, float height, bool isLit, (uint Skirt, uint Edge, uint Lamp) paint) => new(width, height, canvas =>
    {
        float top = height * .3f, edge = height * .5f, foot = height * .86f;
        for (var x = 130f; x < width; x += 270)
            canvas.Part(Shape.Circle(x, foot, height * .13f), Of(0xFFE9B8), 0x20223A, outline: 5, bevel: 3);
        canvas.Part(Shape.Box(0, edge, width, foot - edge, 16), Of(paint.Skirt), Inking.Shaded(Of(paint.Skirt), .78f), outline: 5, bevel: 4);
        canvas.Part(Shape.Box(-4, top, width + 8, edge - top + 12, 20), Of(paint.Edge), Inking.Shaded(Of(paint.Edge), .84f), outline: 5, bevel: 4);
        for (var x = 20f; x < width; x += 44)
            canvas.Fill(Shape.Circle(x, foot - 8, 7), isLit ? paint.Lamp : 0x5A58A8u);

        uint Of(uint color) => isLit ? color : Dim(color);
    }) { Bleed = new(20) };

    /// <summary>The same colour by night.</summary>
    static uint Dim(uint color)
    {
        var dark = Color.Lerp(Color.Hex(color), Color.Hex(0x2E2C78), .62f);
        return (uint)(dark.R * 255) << 16 | (uint)(dark.G * 255) << 8 | (uint)(dark.B * 255);
    }

    /// <summary>A paper lantern, lit or dark.</summary>
    static Sprite Lantern(uint top, uint bottom, uint rib, float glow) => new("lantern", new(150, 150, canvas =>
    {
        if (glow > 0)
            canvas.Lamp(75, 75, 105, 0xFF9A2E, glow);
        canvas.Part(Shape.Box(50, 6, 50, 20, 6), 0x8A5A3A, 0x5A3422, bevel: 3);
        canvas.Part(Shape.Box(50, 124, 50, 20, 6), 0x8A5A3A, 0x5A3422, bevel: 3);
        using var paper = Shape.Oval(75, 75, 64, 54);
        canvas.Outline(paper, 6.5f);
        canvas.Fill(paper, top, bottom, 5);
        canvas.Save();
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        for (var i = -1; i <= 1; i++)
            canvas.Line(Shape.Path($"M8 {75 + i * 30} Q75 {75 + i * 44} 142 {75 + i * 30}"), 4, rib);
        canvas.Restore();
    }) { Bleed = new(40) });

    static Sprite Cord(uint top, uint bottom, uint twist) => new("cord", new(24, 200, canvas =>
    {
        using var rope = Shape.Box(0, -10, 24, 220, 3);
        canvas.Fill(rope, top, bottom);
        canvas.Save();
        canvas.ClipPath(rope, SKClipOperation.Intersect, true);
        for (var y = -20f; y < 220; y += 25)
            canvas.Line(Shape.Path(FormattableString.Invariant($"M-3 {y + 18} L27 {y}")), 6, twist);
        canvas.Restore();
    }));
}
