using System.Numerics;

namespace Game;

/// <summary>Gives a flat picture depth: it leans round in a circle while its layers slide the other way.</summary>
public sealed class Parallax(IReadOnlyList<Transform> layers) : Component
{
    Vector3[] _rests;
    float _time, _strength;

    /// <summary>Radians a second.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>Degrees by which the whole leans.</summary>
    public float Angle { get; init; }

    /// <summary>How far the layers slide, across and up.</summary>
    public Vector2 Amount { get; init; }

    /// <summary>Comes to rest gently, until it is enabled again.</summary>
    public void Stop(float duration)
    {
        Runtime.Current.Tweens.Kill(this);
        Tween.Between(_strength, 0, duration, left => _strength = left, this).Unscaled().OnComplete(() => Enabled = false);
    }

    protected override void OnCreate() => _rests = [.. layers.Select(layer => layer.LocalPosition)];

    protected override void OnEnable() => (_time, _strength) = (0, 1);

    protected override void OnUpdate()
    {
        _time += Clock.UnscaledDelta;
        var (sin, cos) = MathF.SinCos(Speed * _time);
        Show(new Vector2(cos, sin) * _strength);
    }

    protected override void OnDisable()
    {
        Runtime.Current.Tweens.Kill(this);
        Show(default);
    }

    void Show(Vector2 lean)
    {
        Transform.LocalRotation = Rotations.Euler(Angle * lean.Y, Angle * lean.X);
        for (var i = 0; i < layers.Count; i++)
            layers[i].LocalPosition = _rests[i] - new Vector3(Amount * lean, 0);
    }
}
