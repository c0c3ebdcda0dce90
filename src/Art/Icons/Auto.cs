using static Art.Shape;

namespace Art;

partial class Icon
{
    /// <summary>A coin that comes round by itself.</summary>
    public static Sprite Auto { get; } = Draw(canvas =>
    {
        canvas.Placed(23, 23, .54f, () => canvas.Draw(Coin!));
        foreach (var turn in new[] { 0, 180 })
            canvas.Turned(turn, 50, 50, () =>
            {
                var arrow = Path("M12 43 A39 39 0 0 1 72 18");
                var tip = Path("M61 31 L91 36 L82 6 Z", round: 3);
                canvas.Outline(tip, 5);
                canvas.Tube(arrow, 11, 0x63D845, outline: 5);
                canvas.Fill(tip, 0x63D845);
            });
    });
}
