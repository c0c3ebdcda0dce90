using SkiaSharp;
using static Art.Inking;

namespace Art;

// The rack with everybody's time card.
partial class Surfaces
{
    /// <summary>Its edges are drawn beyond its size. Stretched, they would let the road through otherwise.</summary>
    public static Sprite Rack() => Shelf.Get("rack", () => new(64, 1024, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(-4, -4, size.Width + 8, size.Height + 8), 0x3E5482, 0x26345C);
        using var shade = SKShader.CreateLinearGradient(new(0, 0), new(0, 110), [Tone(0x0A1030, .7f), Tone(0x0A1030, 0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shade };
        canvas.DrawRect(-4, -4, size.Width + 8, 114, paint);
    }) { Detail = 1 });

    /// <summary>The card of who works here is green.</summary>
    public static Sprite TimeCard(bool isHere) => Shelf.Get(("time card", isHere), () => new(1220, 326, canvas =>
    {
        using var card = Shape.Path("M70 0 H1190 Q1206 0 1206 16 V300 H14 V56 Z", 6);
        canvas.Shadow(card, 8, 12, .5f);
        canvas.Outline(card, 6, 0x2A2450);
        canvas.Fill(card, isHere ? 0xF2FFE0u : 0xFFFBEE, isHere ? 0xD8F0B0u : 0xF6E6C2);
        for (var i = 0; i < 5; i++)
            canvas.Line(Shape.Path($"M300 {30 + i * 56} H1190"), 3, isHere ? 0xB4DC8Cu : 0xE8D4AC);
        canvas.Fill(Shape.Circle(1168, 30, 13), 0x2A3A5C);
    }) { Bleed = new(40), Detail = 1.5f });

    /// <summary>Holds a time card, and the portrait that stands behind it.</summary>
    public static Sprite Pocket() => Shelf.Get("pocket", () => new(1252, 46, canvas => canvas.Part(Shape.Box(0, 0, 1252, 46, 12), 0x8AA0C4, 0x51658C, 6, 4)) { Bleed = new(10) });

    public static Sprite InkedFrame() => Shelf.Get("inked frame", () => new(236, 62, canvas => canvas.Line(Shape.Box(4, 4, 228, 54, 10), 6, 0xD0405A)) { Bleed = new(6) });
}
