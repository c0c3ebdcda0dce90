using static Art.Inking;
using static Art.Shape;

namespace Events;

static class CardIcons
{
    public static Sprite Bomb { get; } = Icon.Draw(canvas =>
    {
        canvas.Tube(Path("M62 26 C68 8 82 12 86 20"), 6, 0xE9C48A, 5);
        canvas.Turned(24, 62, 30, () => canvas.Part(Box(50, 20, 24, 18, 4), 0x8C9CC0, 0x55648C, bevel: 3));
        canvas.Part(Circle(46, 58, 36), 0x5A648C, 0x1E2440, bevel: 4);
        canvas.Fill(Oval(32, 44, 10, 7), 0xFFFFFF, .75f);
        canvas.Outline(Star(88, 20, 17, 7, 1, 8), 4);
        canvas.Fill(Star(88, 20, 17, 7, 1, 8), 0xFFF08A, 0xFF7A1E);
    });

    /// <summary>The picture of a token, which pays for decks.</summary>
    public static Sprite CardToken { get; } = Icon.Draw(canvas =>
    {
        using var chip = Circle(50, 50, 44);
        canvas.Part(chip, 0xC48CFF, 0x6A2CD0, bevel: 4);
        for (var mark = 0; mark < 6; mark++)
            canvas.Turned(mark * 60, 50, 50, () => canvas.Fill(Box(42, 7, 16, 13, 2), 0xFFFFFF));
        canvas.Part(Circle(50, 50, 27), 0xFFF9EA, 0xF0DCB0, outline: 4, bevel: 2);
        canvas.Fill(CardSurfaces.Spade(50, 48, 16), 0x3A1478);
    });
}
