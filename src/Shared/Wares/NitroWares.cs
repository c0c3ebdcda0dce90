using System.Numerics;
using static Engine.Finish;
using static Shared.WareParts;

namespace Shared;

/// <summary>Boosters come in bottles. Their strength stands on the label.</summary>
static class NitroWares
{
    public static readonly IReadOnlyDictionary<OfferMultiplierType, Trinket> All = new Dictionary<OfferMultiplierType, Trinket>
    {
        [OfferMultiplierType.x2_10] = Bottle(0x2E7FE8, 0xE8392F, "x2"),
        [OfferMultiplierType.x2_20] = Bottle(0x8A4BE0, 0xFFC93A, "x2"),
        [OfferMultiplierType.x3_20] = Bottle(0xE8392F, 0xFFC93A, "x3"),
    };

    static Trinket Bottle(int paint, int handle, string strength)
    {
        var label = SignPainter.Paint(1.5f, 1.2f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 150, 120), 0xFFFFFF, 0xFFF0D0);
            canvas.Embossed(strength, 75, 92, 92, (uint)paint, Inking.Ink, 7);
        }, fillsScreen: true);
        return Ware($"nitro {strength}", mesh =>
        {
            mesh.Lathe(default, [(.78f, 0), (.9f, .1f), (.94f, .3f), (.94f, 2.15f), (.86f, 2.5f), (.6f, 2.78f), (.34f, 2.92f), (.3f, 3.12f)], [Paint(paint)], 32);
            foreach (var y in new[] { .34f, 2.02f })
                mesh.Lathe(new(0, y, 0), [(.95f, 0), (.99f, .03f), (.99f, .13f), (.95f, .16f)], [Chrome], 32, Caps.None);
            mesh.Lathe(new(0, 3.08f, 0), [(.36f, 0), (.4f, .06f), (.4f, .24f), (.22f, .3f), (.2f, .46f)], [Chrome, Chrome, Chrome, Brass], 20);
            mesh.Axle(new(0, 3.66f, 0), .17f, .96f, Paint(handle), 14, .05f);
            mesh.Tube([new(.34f, 3.2f, 0), new(.8f, 3.3f, 0), new(.98f, 3, .05f)], .09f, 0x2A2F3E, sides: 10);

            // The label is bent around the bottle, in strips.
            const int strips = 10;
            var width = (label.LowerRight.X - label.UpperLeft.X) / strips;
            for (var i = 0; i < strips; i++)
            {
                var left = label.UpperLeft.X + width * i;
                mesh.Picture(new(At(i, .62f), At(i + 1, .62f), At(i + 1, 1.82f), At(i, 1.82f)),
                    label.UpperLeft with { X = left }, label.LowerRight with { X = left + width }, 0xFFFFFF);
            }

            static Vector3 At(int strip, float y)
            {
                var (sin, cos) = MathF.SinCos((strip / (float)strips - .5f) * 1.55f);
                return new(sin * .955f, y, cos * .955f);
            }
        }, yaw: 14, pitch: 12);
    }
}
