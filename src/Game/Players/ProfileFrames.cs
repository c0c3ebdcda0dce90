using SkiaSharp;
using static Art.Inking;
using static Art.Shape;

namespace Game;

/// <summary>All frames, in the order in which the player chooses from them. Those that are neither free nor sold are won.</summary>
public static class ProfileFrames
{
    /// <summary>The size that frames are drawn in, and the width of their sides.</summary>
    internal const float Width = 420, Height = 500, Side = 26;

    const float Middle = Width / 2, Low = Height - Side / 2;

    public static readonly ProfileFrame Default = Make("standard", new(0xDCE6F8, 0x8496BE), 0x46568A, canvas => Studs(canvas, 4, (0xFFFFFF, 0x9AAACC)))
        with { IsFree = true, Reward = RewardId.FrameStandard };

    public static IReadOnlyList<ProfileFrame> All { get; } =
    [
        Default,
        Make("blue", new(0x6FC0FF, 0x1E5FD0), 0x0E3A8E, canvas =>
        {
            canvas.Line(Sides(13), 4, 0xFFFFFF);
            Emblem(canvas, Icon.Road, 92);
        }) with { Price = 40, Reward = RewardId.FrameBlue },
        Make("tire", new(0x5A6078, 0x23273A), 0xFFFFFF, canvas =>
        {
            for (var y = 76; y < 430; y += 26)
                foreach (var x in new[] { 3f, Width - 21 })
                    canvas.Fill(Box(x, y, 18, 12, 4), 0x10131F);
            Emblem(canvas, Icon.Tyre, 98);
        }) with { Price = 60 },
        Make("diner", new(0xFF8AA8, 0xE0406E), 0xFFFFFF, canvas =>
        {
            for (var i = 0; i < 28; i++)
                foreach (var x in new[] { 4f, Width - 22 })
                    canvas.Fill(Box(x + i % 2 * 9, 70 + i * 13, 9, 13), 0xFFFFFF);
            Emblem(canvas, Icon.Burger, 96);
        }) with { Price = 90 },
        Make("neon", new(0x4A3A86, 0x1E1648), 0x0E0A2A, canvas =>
        {
            Glow(canvas, Sides(13), 9, 0xFF4FA8);
            Glow(canvas, Path("M120 487 H300"), 9, 0x4FE8FF);
            Emblem(canvas, Icon.Bolt, 88);
        }) with { Price = 120 },
        Make("gems", new(0xFFE890, 0xF08A12), 0x8A3E04, canvas =>
        {
            Studs(canvas, 5, (0xFF8A7A, 0xD0283A), (0xFFF8D0, 0xF0B030));
            Emblem(canvas, Icon.Gem, 92);
        }) with { Price = 250, Reward = RewardId.FrameGems },
        Make("military", new(0x93A866, 0x4E6234), 0x2A3818, canvas =>
        {
            foreach (var (x, y) in new[] { (13f, 150f), (407f, 220f), (13f, 330f), (407f, 400f) })
                canvas.Fill(Oval(x, y, 11, 30), 0x3A4A26, .55f);
            Emblem(canvas, Icon.Target, 96);
        }) with { Reward = RewardId.FrameMilitary },
        Make("space", new(0x8A6AF0, 0x2A1A7A), 0x140A48, canvas =>
        {
            foreach (var (x, y, size) in new[] { (13f, 90f, 9f), (407f, 130f, 11f), (13f, 230f, 11f), (407f, 290f, 8f), (13f, 380f, 8f), (407f, 420f, 11f) })
                canvas.Fill(Star(x, y, size, size * .4f, points: 4), 0xFFF6C0);
            Emblem(canvas, Icon.Rocket, 98);
        }) with { Reward = RewardId.FrameSpace },
        Make("mafia", new(0x4A4E62, 0x1C1E2C), 0xC8962E, canvas =>
        {
            foreach (var x in new[] { 6f, 13, 20, 400, 407, 414 })
                canvas.Line(Path($"M{x} 60 V440"), 1.6f, 0xB8BCD0);
            Emblem(canvas, Icon.Dice, 90);
        }) with { Reward = RewardId.FrameMafia },
        Make("swamp", new(0x9AC85A, 0x3E7A36), 0x1E4620, canvas =>
        {
            canvas.Line(Path("M8 60 C26 110 0 160 16 210 S4 300 18 350 S6 420 14 450 M412 60 C394 120 420 170 404 230 S418 320 402 370 S414 430 406 450"), 6, 0x2A5A26);
            foreach (var (x, y, turn) in new[] { (16f, 120f, 30f), (8f, 250f, -30f), (17f, 370f, 30f), (404f, 150f, -30f), (412f, 280f, 30f), (403f, 400f, -30f) })
                canvas.Turned(turn, x, y, () => canvas.Part(Oval(x, y, 9, 17), 0xD2F08A, 0x5FA83E, outline: 3, bevel: 1.5f));
            Emblem(canvas, Icon.Drop, 86);
        }) with { Reward = RewardId.FrameSwamp },
        Make("milestone", new(0x3FC07A, 0x12804A), 0xFFFFFF, canvas => Emblem(canvas, Icon.Flag, 90)) with { Reward = RewardId.FrameMilestone },
        Make("vip", new(0xD8A0FF, 0x6E2EC8), 0xFFC62E, canvas =>
        {
            Studs(canvas, 4, (0xFFF3A8, 0xF0A01C));
            Emblem(canvas, Icon.Crown, 104);
        }) with { Reward = RewardId.FrameVip },
        Make("game_service", new(0x7FF0E0, 0x1E9C94), 0x0E524E, canvas =>
        {
            Studs(canvas, 5, (0xFFFFFF, 0xB8E8E4));
            Emblem(canvas, Icon.Trophy, 92);
        }) with { Reward = RewardId.FrameGameService },

        // The first frame again, under the name that an old reward has for it.
        Default with { Id = "standart", IsFree = false, Reward = RewardId.FrameStandart },
    ];

    /// <summary>For an id that this version doesn't know, the frame that everybody has.</summary>
    public static ProfileFrame Of(string id) => All.FirstOrDefault(frame => frame.Id == id) ?? Default;

    /// <param name="line">The colour of the line around the portrait.</param>
    static ProfileFrame Make(string id, Tones tones, uint line, Action<SKCanvas> decorate) => new(id,
        new("back of " + id, new Drawing(Width, Height, canvas =>
        {
            using var whole = Box(0, 0, Width, Height, 52);
            canvas.Shadow(whole, 10, 10, .45f);
            canvas.Outline(whole, 7);
            canvas.Fill(whole, tones.Top, tones.Bottom, bevel: 8);
        }) { Bleed = new(40) }),
        new("front of " + id, new Drawing(Width, Height, canvas =>
        {
            canvas.Line(Sides(Side), 5, line);
            decorate(canvas);
        }) { Bleed = new(50) }));

    /// <summary>The outline of a frame, open at the top, where hats reach over it.</summary>
    static SKPath Sides(float inset) => Path(
        $"M{inset} 64 V{Height - 58} C{inset} {Height - inset - 14} {inset + 14} {Height - inset} 58 {Height - inset} "
        + $"H{Width - 58} C{Width - inset - 14} {Height - inset} {Width - inset} {Height - inset - 14} {Width - inset} {Height - 58} V64");

    /// <summary>Round studs along both sides, in turning colours.</summary>
    static void Studs(SKCanvas canvas, int count, params (uint Top, uint Bottom)[] colors)
    {
        for (var i = 0; i < count; i++)
            foreach (var x in new[] { 13f, Width - 13 })
            {
                var (top, bottom) = colors[i % colors.Length];
                canvas.Part(Circle(x, 84 + i * 330f / (count - 1), i % 2 == 0 ? 9 : 7), top, bottom, outline: 3, bevel: 1.5f);
            }
    }

    /// <summary>Draws an icon on the middle of the lower side.</summary>
    static void Emblem(SKCanvas canvas, Sprite icon, float size) =>
        canvas.Placed(Middle - size / 2, Low - size / 2, size / 100, () => canvas.Draw(icon));

    static void Glow(SKCanvas canvas, SKPath tube, float width, uint color)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8);
        using var halo = new SKPaint
        {
            IsAntialias = true, Color = Tone(color, .85f), MaskFilter = soft, Style = SKPaintStyle.Stroke, StrokeWidth = width * 1.8f, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(tube, halo);
        canvas.Line(tube, width, color);
        canvas.Line(tube, width * .4f, 0xFFFFFF);
    }
}
