namespace Art;

partial class Icon
{
    public static Sprite GemBooster { get; } = Draw(canvas =>
    {
        canvas.Placed(0, 0, .88f, () => canvas.Draw(Gem));
        canvas.Embossed("x2", 68, 92, 46, 0xFFE45C, Inking.Ink, 5);
    });
}
