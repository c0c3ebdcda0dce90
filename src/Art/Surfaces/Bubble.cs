namespace Art;

partial class Surfaces
{
    /// <summary>What somebody says.</summary>
    public static Sprite Bubble(float radius = 66) => Shelf.Get(radius, () => Rounded(radius, Around(9, 15, 18), (canvas, shape) =>
    {
        canvas.Shadow(shape, 15, 18, .6f);
        canvas.Outline(shape, 9);
        canvas.Fill(shape, 0xFFFFFF, 0xFFF0D2);
    }));

    /// <summary>The bubble's tail, pointing up to the left. It hides the bubble's outline where they meet, at its lower edge.</summary>
    public static Sprite BubbleTail() => Shelf.Get("white", () => new(140, 120, canvas =>
    {
        using var shape = Shape.Path("M44 140 C44 70 36 40 0 0 C66 18 120 70 140 140 Z");
        canvas.ClipRect(new(-12, -12, 152, 129));
        canvas.Outline(shape, 9);
        canvas.Fill(shape, 0xFFFFFF);
    })
    {
        Bleed = new(12, 12, 12, 9),
    });

    /// <summary>The tip of a small bubble, pointing down. It hides the bubble's outline where they meet, at its upper edge.</summary>
    public static Sprite BubbleTip(uint color = 0xFFF0D2) => Shelf.Get(color, () => new(64, 42, canvas =>
    {
        using var shape = Shape.Path("M-6 -14 L32 38 L70 -14 Z");
        canvas.ClipRect(new(-12, 0, 76, 54));
        canvas.Outline(shape, 9);
        canvas.Fill(shape, color);
    })
    {
        Bleed = new(12, 0, 12, 12),
    });

    /// <summary>In the corner of a bubble: there is more to come.</summary>
    public static Sprite MoreMark() => Shelf.Get("orange", () => new(50, 34, canvas =>
    {
        using var shape = Shape.Path("M0 0 H50 L25 34 Z", 6);
        canvas.Fill(shape, 0xFFA826, 0xFF8410);
    }));
}
