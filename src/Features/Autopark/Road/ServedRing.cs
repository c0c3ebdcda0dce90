using System.Numerics;

namespace Features;

/// <summary>Spreads from a car that has just been served, and thins out.</summary>
static class ServedRing
{
    const float Seconds = .7f, Smallest = 1.3f, Largest = 3.4f;

    public static void Play(Node parent, Vector3 place, Color color)
    {
        var ring = new SpriteRenderer { Sprite = TurntableArt.Shock, Tint = color, Order = 1 };
        var node = new Node("served") { ring };
        node.Transform.LocalPosition = place;
        node.Transform.LocalRotation = Rotations.Euler(60, 0);
        parent.Add(node);
        _ = Tween.Between(0, 1, Seconds, Spread, node).Ease(Ease.Linear).Link(node).OnComplete(node.Destroy);
        Spread(0);

        void Spread(float share) =>
            (ring.Size, ring.Tint) = (new(float.Lerp(Smallest, Largest, Ease.OutCubic.At(share))), color.WithAlpha(1 - share));
    }
}
