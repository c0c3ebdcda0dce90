using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Profit { get; } = Draw(canvas =>
    {
        canvas.Draw(Coin);
        canvas.Placed(46, 42, .56f, () =>
        {
            var arrow = Path("M50 8 L90 50 H66 V92 H34 V50 H10 Z", round: 6);
            canvas.Part(arrow, 0x9CF05C, 0x2FB53A, outline: 9, bevel: 4);
        });
    });
}
