namespace Art;

partial class Surfaces
{
    /// <summary>Air mail, closed with wax.</summary>
    public static Sprite Envelope { get; } = new("envelope", new(1000, 660, canvas =>
    {
        using var body = Shape.Box(0, 0, 1000, 660, 40);
        using var inside = Shape.Box(30, 30, 940, 600, 18);
        using var edge = Shape.Box(15, 15, 970, 630, 28);
        using var flap = Shape.Path("M34 30 H966 L500 400 Z", round: 36);
        using var folds = Shape.Path("M40 622 L390 300 M960 622 L610 300");
        canvas.Shadow(body, 20, 20, .5f);
        canvas.Part(body, 0xFFF9EA, 0xF6E6C6, outline: 9, bevel: 0);
        canvas.Line(edge, 30, 0xE0313E, 56, 168);
        canvas.Line(edge, 30, 0x2478E8, 0, 112, 56, 56);
        canvas.Fill(inside, 0xF6E6C6, 0xFFF3D8);
        canvas.Line(folds, 6, 0xDDB980);
        canvas.Shadow(flap, 8, 6, .3f);
        canvas.Fill(flap, 0xFFFDF4, 0xFBEBC8, bevel: 4);
        canvas.Part(Shape.Star(500, 370, 96, 84, round: 20, points: 11), 0xFF6A5C, 0xC2202E, outline: 7, bevel: 7);
        canvas.Fill(Shape.Star(500, 372, 56, 26, round: 5), 0xA31822, 0xC2202E, bevel: -4);
    }) { Bleed = Around(9, 20, 20) });

    /// <summary>A sheet that was folded twice, and has met a cup of coffee.</summary>
    public static Sprite LetterPaper { get; } = new("letter paper", new(1100, 1400, canvas =>
    {
        using var sheet = Shape.Path("M0 0 H1100 V1290 L990 1400 H0 Z", round: 22);
        using var creases = Shape.Path("M6 467 H1094 M6 933 H1094");
        canvas.Shadow(sheet, 20, 20, .5f);
        canvas.Part(sheet, 0xFFFCF0, 0xF6E6C6, outline: 9, bevel: 5);
        canvas.Line(creases, 4, 0xEAD9B4);
        canvas.Line(Shape.Circle(210, 1210, 104), 15, 0xE9CB94, 400, 30, 150, 70);
        canvas.Part(Shape.Path("M1096 1290 H990 V1396 Z", round: 10), 0xF3DBAC, 0xE2C694, outline: 5, bevel: 0);
    }) { Bleed = Around(9, 20, 20), Detail = 1 });
}
