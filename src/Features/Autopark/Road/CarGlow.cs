using System.Numerics;

namespace Features;

/// <summary>The light under a car of one's own.</summary>
sealed class CarGlow(SpriteRenderer light, Color color) : Component
{
    /// <summary>How far it reaches beyond the car, and how high above the road it lies.</summary>
    const float Margin = 1.1f, Height = .14f;

    public static CarGlow Under(TrafficCar car, RarityLook look)
    {
        var (bounds, color) = (car.Kind.Model.Mesh(CarPaint.All[0]).Bounds, Color.Hex(look.Tones.Top));
        var light = new SpriteRenderer { Sprite = Surfaces.Halo(0xFFFFFF), Size = new(bounds.Size.X + 2 * Margin, bounds.Size.Z + 2 * Margin), Tint = color };
        var glow = new CarGlow(light, color);
        var node = new Node("glow") { light, glow };
        node.Transform.LocalPosition = new(0, Height, bounds.Center.Z);
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        car.MovableTransform.Node.Add(node);
        return glow;
    }

    /// <summary>It breathes, so that the eye finds it.</summary>
    protected override void OnUpdate() => light.Tint = color.WithAlpha(.8f + .2f * MathF.Sin((float)(Clock.Time * 5 % MathF.Tau)));
}
