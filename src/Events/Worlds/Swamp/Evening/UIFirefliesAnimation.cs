using System.Numerics;

namespace Events;

/// <summary>Lights that wander, each around its own place, and flee from what startles them.</summary>
sealed class UIFirefliesAnimation(IReadOnlyList<Rect> fireflies) : Component
{
    const float Radius = 50, DetectionRadius = 600, ScareDistance = 100, ScareDuration = .4f;

    readonly Dictionary<Rect, Vector2> _homes = fireflies.ToDictionary(firefly => firefly, firefly => firefly.AnchoredPosition);
    readonly HashSet<Rect> _scared = [];

    static Randomness Random => Runtime.Current.Random;

    /// <summary>Makes the fireflies nearby dart away. They stay there until <see cref="ResetScare"/>.</summary>
    public void ScareAllMove(Rect fright)
    {
        var center = Rect.From(fright, fright.Center);
        foreach (var firefly in fireflies)
        {
            var away = firefly.AnchoredPosition - center;
            if (away.Length() > DetectionRadius || !_scared.Add(firefly))
                continue;
            var refuge = firefly.AnchoredPosition + (away == default ? AnyWay() : Vector2.Normalize(away)) * ScareDistance;
            firefly.KillTweens();
            firefly.SlideTo(refuge, ScareDuration).Ease(Ease.OutExpo).Delay(Random.Range(0, .15f)).Unscaled().OnComplete(() => Wander(firefly, refuge));
        }
    }

    public void ResetScare()
    {
        foreach (var firefly in _scared)
            Wander(firefly, _homes[firefly]);
        _scared.Clear();
    }

    protected override void OnEnable()
    {
        foreach (var (firefly, home) in _homes)
            Wander(firefly, home);
    }

    protected override void OnDisable()
    {
        _scared.Clear();
        foreach (var (firefly, home) in _homes)
        {
            firefly.KillTweens();
            firefly.AnchoredPosition = home;
        }
    }

    static void Wander(Rect firefly, Vector2 around)
    {
        firefly.KillTweens();
        firefly.SlideTo(around + AnyWay() * Radius * MathF.Sqrt(Random.Range(0f, 1)), Random.Range(1f, 3))
            .Ease(Ease.InOutSine).Unscaled().OnComplete(() => Wander(firefly, around));
    }

    static Vector2 AnyWay()
    {
        var (sin, cos) = MathF.SinCos(Random.Range(0, MathF.Tau));
        return new(cos, sin);
    }
}

partial class Evening
{
    /// <param name="places">Where each firefly lives, from the middle of the swarm.</param>
    public static UIFirefliesAnimation Fireflies(this Kit kit, params Vector2[] places)
    {
        Rect[] lights = [.. places.Select((place, i) => Firefly(period: 1.3f + i % 4 * .37f).At(Corner.Center, place.X, place.Y).Rect)];
        return Make("fireflies", new UIFirefliesAnimation(lights), 0, 0).With([.. lights.Select(light => light.Node)]);

        Image Firefly(float period)
        {
            var glow = kit.Icon(Surfaces.Halo(0xE8FF7A), 58).With(kit.Icon(Surfaces.Plate(new(0xFFFFE0, 0xF4FF9A), 5), 10));
            glow.Node.Add(new Pulse(glow, .25f, period));
            return glow;
        }
    }
}
