using static Art.Shape;

namespace Art;

partial class Icon
{
    public static Sprite Trophy { get; } = Draw(canvas =>
    {
        var handles = Path("M26 22 H12 C10 42 20 52 32 52 M74 22 H88 C90 42 80 52 68 52");
        canvas.Tube(handles, 8, 0xF5A81C);
        canvas.Part(Box(28, 80, 44, 13, 4), 0x6B7FB8, 0x3E4F86);
        canvas.Part(Box(43, 58, 14, 24, 2), 0xFFC93A, 0xE08A10);
        var cup = Path("M23 10 H77 C77 46 68 64 50 64 C32 64 23 46 23 10 Z");
        canvas.Part(cup, 0xFFE86A, 0xF9A115);
        canvas.Gleam(cup, 4, 9, .25f);
        canvas.Fill(Star(50, 35, 14, 6.5f, round: 2), 0xFFFBD8, 0xFFF0A0);
    });
}
