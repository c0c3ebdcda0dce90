using static Art.Icon;
using static Art.Inking;
using static Art.Shape;

namespace Events;

/// <summary>What belongs to the city on the screen.</summary>
static class StarCityIcons
{
    /// <summary>Legal tender wherever the meter runs.</summary>
    public static Sprite PlanetCoin { get; } = Draw(canvas =>
    {
        var disc = Circle(50, 50, 42);
        canvas.Part(disc, 0x8CF4E4, 0x1FA6B8, bevel: 4);
        canvas.Fill(Circle(50, 50, 32), 0x1C8EA6, 0x35C4CC, bevel: -1.5f);
        canvas.Line(Circle(50, 50, 32), 2.5f, 0x0E7288);
        canvas.Turned(-22, 50, 50, () =>
        {
            canvas.Line(Oval(50, 50, 29, 9), 6, 0xFFFBE8);
            canvas.Part(Circle(50, 50, 15), 0xFFF3C0, 0xFFB04A, outline: 3, bevel: 2);
            canvas.Line(Path("M21 50 C22 62 78 62 79 50"), 6, 0xFFFBE8);
        });
        canvas.Gleam(disc, 14, 12);
    });
}
