using static Art.Shape;

namespace Events;

partial class SwampArt
{
    /// <summary>The middles of the eyes, in a picture of 280 by 240 that pupils and brows share.</summary>
    static readonly int[] Eyes = [94, 186];

    public static Sprite Pupils { get; } = Draw(280, 240, canvas =>
    {
        foreach (var x in Eyes)
        {
            canvas.Fill(Oval(x, 52, 9, 17), Inking.Ink);
            canvas.Fill(Circle(x - 3, 44, 4), 0xFFFFFF);
        }
    });

    public static Sprite Brows { get; } = Draw(280, 240, canvas =>
    {
        canvas.Line(Path("M66 18 Q92 10 120 26"), 14, 0x2A7A34);
        canvas.Line(Path("M214 14 Q188 2 162 16"), 14, 0x2A7A34);
    });
}
