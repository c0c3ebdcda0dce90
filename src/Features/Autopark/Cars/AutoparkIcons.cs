using SkiaSharp;
using static Art.Shape;

namespace Features;

/// <summary>The icons of the car collection.</summary>
static class AutoparkIcons
{
    /// <summary>What cars are levelled with.</summary>
    public static readonly Sprite Parts = Draw("parts", canvas =>
    {
        canvas.Part(Cog(68, 66, 30, 20.5f, round: 3.5f, teeth: 8), 0xD5E2F8, 0x7D93BC, bevel: 3);
        canvas.Part(Circle(68, 66, 8), 0x2E4170, 0x3E5690, outline: 4, bevel: 0);
        canvas.Part(Cog(38, 38, 37, 26, round: 4, teeth: 9), 0xFFDC52, 0xFF8A12, bevel: 4);
        canvas.Part(Circle(38, 38, 11.5f), 0x8A3E04, 0xB85A0C, outline: 4.5f, bevel: 0);
    });

    /// <summary>More of a car that the player has: what stars are made of.</summary>
    public static readonly Sprite Copies = Draw("copies", canvas =>
    {
        canvas.Turned(-9, 50, 50, () => canvas.Part(Box(8, 16, 60, 62, 12), 0x8FD2FF, 0x2E7FE8, bevel: 3));
        canvas.Turned(7, 50, 50, () =>
        {
            canvas.Part(Box(30, 26, 62, 62, 12), 0xFFF9EA, 0xF3DFB8, bevel: 3);
            canvas.Placed(36, 32, .5f, () => Icon.Car.Drawing!.Draw(canvas, new(100)));
        });
    });

    /// <summary>For the first row of a car's stars, for the one that covers it, and so on. The last serves all further rows.</summary>
    public static readonly IReadOnlyList<Sprite> Stars = [Icon.Star, Star(RarityLook.Mythic.Tones), Star(RarityLook.Ultimate.Tones), Star(RarityLook.Unique.Tones)];

    static Sprite Star(Tones tones) => Draw($"star {tones}", canvas =>
    {
        var star = Shape.Star(50, 53, 46, 23, round: 7);
        canvas.Part(star, tones.Top, tones.Bottom, bevel: 5);
        canvas.Gleam(star, 16, 12);
    });

    static Sprite Draw(string name, Action<SKCanvas> draw) => new(name, new Drawing(100, 100, draw) { Bleed = new(12) });
}
