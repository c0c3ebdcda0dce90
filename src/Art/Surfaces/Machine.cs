using SkiaSharp;
using static Art.Inking;

namespace Art;

// A vending machine beside the road, at night.
partial class Surfaces
{
    public static Sprite StarryNight() => Shelf.Get("night", () => new(720, 1280, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 720, 1280), 0x141A48, 0x4A3A8C);
        for (var i = 0; i < 60; i++)
            canvas.Fill(Shape.Circle(i * 271 % 720, i * 157 % 900, 1 + i % 3 * .6f), 0xFFFFFF, .4f + i % 4 * .15f);
        canvas.Fill(Shape.Path("M0 1280 V1010 L50 1000 L64 930 H190 L206 1000 L330 1020 L350 880 H430 L446 1010 L640 1024 L720 1000 V1280 Z"), 0x2E2566, 0x1E184C);
        canvas.Fill(Shape.Path("M0 1280 V1090 Q180 1050 360 1086 T720 1070 V1280 Z"), 0x1C1646);
    }) { Detail = 1 });

    /// <summary>The machine's sheet metal.</summary>
    public static Sprite MachineBody() => Shelf.Get("machine", () => Rounded(50, Around(6, 10, 24), (canvas, shape) =>
    {
        canvas.Shadow(shape, 10, 24, .6f);
        canvas.Outline(shape, 6);
        canvas.Fill(shape, 0xE8443C, 0xB82A30, bevel: 9, light: .4f);
    }));

    /// <summary>The hollow for the machine's shelves.</summary>
    public static Sprite MachineGlass() => Shelf.Get("glass", () => Rounded(14, Around(9), (canvas, shape) =>
    {
        canvas.Outline(shape, 9, 0xD5DDF2);
        canvas.Fill(shape, 0x2A2350, 0x3A3468, bevel: -8);
    }));

    /// <summary>A shelf behind glass. What can be afforded is lit, the rest lies in the dark.</summary>
    public static Sprite MachineShelf(Tones light, bool isLit) => Shelf.Get((light, isLit), () => new(1120, 232, (canvas, size) =>
    {
        var tones = isLit ? light : new(0x56629E, 0x2C3566);
        canvas.Fill(Shape.Box(0, 0, size.Width, size.Height), tones.Top, tones.Bottom);
        using var tube = SKShader.CreateRadialGradient(new(size.Width * .5f, -30), 640, [Tone(0xFFFFFF, isLit ? .95f : .12f), Tone(0xFFFFFF, 0)], [0, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = tube };
        canvas.Save();
        canvas.Scale(1, .36f);
        canvas.DrawRect(0, -40, size.Width, size.Height * 3, paint);
        canvas.Restore();
        canvas.Fill(Shape.Box(0, size.Height - 40, size.Width, 14), isLit ? 0xE6ECFBu : 0x8E9AC4u);
        canvas.Fill(Shape.Box(0, size.Height - 26, size.Width, 26), 0xF0F4FF, 0x8792B4, bevel: 4);
    }) { Detail = 1 });

    /// <summary>Holds a ware until it is paid.</summary>
    public static Sprite Coil(bool isFront) => Shelf.Get(isFront, () => new(220, 190, canvas =>
    {
        using var ring = isFront ? Shape.Path("M12 120 C24 176 70 184 110 184 S196 176 208 120") : Shape.Oval(110, 95, 100, 88);
        canvas.Line(ring, isFront ? 13 : 9, 0x3E4A74);
        canvas.Line(ring, isFront ? 8 : 5, isFront ? 0xE6ECF8u : 0x9AA6CCu);
    }) { Bleed = new(10) });

    /// <summary>Where the wares come out.</summary>
    public static Sprite Flap() => Shelf.Get("flap", () => new(540, 250, canvas =>
    {
        using var frame = Shape.Box(0, 0, 540, 250, 16);
        canvas.Part(frame, 0xF0F4FF, 0x7E8AAC, 5, 6);
        canvas.Fill(Shape.Box(24, 24, 492, 226, 8), 0x1A1440, 0x2E2660);
    }) { Bleed = new(8) });

    public static Sprite Note() => Shelf.Get("note", () => new(250, 84, canvas =>
    {
        using var paper = Shape.Box(0, 0, 250, 84, 4);
        canvas.Shadow(paper, 4, 6, .4f);
        canvas.Fill(paper, 0xFFFFFF, 0xFFF0D0);
    }) { Bleed = new(16) });
}
