using SkiaSharp;

namespace Features;

/// <summary>The light under one of the player's own cars.</summary>
sealed class CarGlow(SpriteRenderer light, Color color) : Component
{
    /// <summary>How far the light reaches beyond the car, and how high above the road it lies.</summary>
    const float Margin = 1.05f, Height = .14f;

    /// <summary>Bright up to its edge: the car covers the middle.</summary>
    static readonly Sprite Carpet = new("carpet", new Drawing(100, 160, canvas =>
    {
        using var soft = new SKPaint { IsAntialias = true, Color = SKColors.White, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        canvas.DrawRoundRect(13, 13, 74, 134, 18, 18, soft);
        canvas.DrawRoundRect(16, 16, 68, 128, 16, 16, soft);
    }) { Detail = 1 });

    public static CarGlow Under(TrafficCar car, RarityLook look)
    {
        var (bounds, color) = (car.Kind.Model.Mesh(CarPaint.All[0]).Bounds, Color.Hex(look.Tones.Top));
        var light = new SpriteRenderer { Sprite = Carpet, Size = new(bounds.Size.X + 2 * Margin, bounds.Size.Z + 2 * Margin), Tint = color };
        var glow = new CarGlow(light, color);
        var node = new Node("glow") { light, glow };
        node.Transform.LocalPosition = new(0, Height, bounds.Center.Z);
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        car.MovableTransform.Node.Add(node);
        return glow;
    }

    /// <summary>The light pulses, so that the eye finds it.</summary>
    protected override void OnUpdate() => light.Tint = color.WithAlpha(.85f + .15f * MathF.Sin((float)(Clock.Time * 5 % MathF.Tau)));
}
