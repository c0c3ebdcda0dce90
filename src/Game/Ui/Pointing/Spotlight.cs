using System.Numerics;

namespace Game;

/// <summary>One light of a <see cref="FadeScreen"/>, and the rings around it.</summary>
sealed class Spotlight(Hole hole, Image rings) : Component
{
    public const float Delay = .2f, Duration = .55f;

    /// <summary>A size at which the light covers the whole screen.</summary>
    const float Widest = 4330;

    /// <summary>The widths of a light's edge. The soft edge of a circle lies half outside the rings. A rectangle gets its sharp edge when it has stopped moving.</summary>
    const float SoftEdge = 73, SharpEdge = 5;

    FadeMask? _mask;
    UIObjectAnimator[] _held = [];
    bool _isResized;

    bool IsCircle => _mask?.Radius is null;
    Vector2 HoleSize => IsCircle ? _mask!.Size + new Vector2(SoftEdge) : _mask!.Size;

    /// <summary>Shines on something at once.</summary>
    public void Show(FadeMask mask)
    {
        _mask = mask;
        Rest();
        hole.Radius = mask.Radius ?? Widest;
        rings.Sprite = mask.Radius is { } radius ? Surfaces.LitEdge(radius) : Surfaces.Rings(mask.Size.X);
        rings.Fill(new(IsCircle ? SoftEdge / 2 : 0));
        Follow(mask.Target);
    }

    /// <summary>Closes in on the target: from beyond the screen, or from nearby if the screen is already dark.</summary>
    public void CloseIn(bool isDark = false)
    {
        Rest();
        if (_mask is null)
            return;
        hole.ResizeTo(HoleSize, Duration).From(isDark ? HoleSize * 1.4f : new(Widest)).For(this).Ease(Ease.OutSine).Delay(Delay).Unscaled();
        if (!IsCircle)
            Tween.Between(2 * SoftEdge, SharpEdge, Duration, fade => hole.Fade = fade, this).From(2 * SoftEdge).Ease(Ease.InQuad).Delay(Delay).Unscaled();
        rings.FadeTo(1, .2f).From(0).For(this).Delay(Delay + Duration).Unscaled();
        Pulse();
    }

    /// <summary>Moves the light to another target. A circle keeps its size.</summary>
    public void MoveTo(Transform target, Vector2 size, float duration)
    {
        Rest();
        if (!IsCircle)
            hole.ResizeTo(size, duration).For(this).Ease(Ease.OutSine).Unscaled();
        _mask = _mask! with { Target = target, Size = IsCircle ? _mask.Size : size, Again = null };
        var from = hole.Transform.Position;
        Follow(target);
        var way = from - hole.Transform.Position;
        Tween.Between(1, 0, duration, left => hole.Offset = new Vector2(way.X, way.Y) * left, this).Ease(Ease.OutSine).Unscaled();
    }

    /// <summary>Puts the light into its final shape, without a motion.</summary>
    public void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        hole.Offset = default;
        rings.Rect.LocalScale = Vector3.One;
        if (_mask is not null)
            (hole.Rect.Size, hole.Fade) = (HoleSize, IsCircle ? SoftEdge : SharpEdge);
        rings.Alpha = 1;
    }

    public void HideRings() => rings.FadeTo(0, .2f).For(this).Unscaled();

    protected override void OnEnable()
    {
        Hold(_mask?.Target);
        Runtime.Current.Screen.SizeChanged += NoteSize;
    }

    protected override void OnDisable()
    {
        Hold(null);
        Runtime.Current.Screen.SizeChanged -= NoteSize;
    }

    /// <summary>Runs after the layout, when the target has its new size, too.</summary>
    protected override void OnLateUpdate()
    {
        if (!_isResized)
            return;
        _isResized = false;
        if (_mask?.Again?.Invoke() is not { } mask)
            return;
        Show(mask);
        Pulse();
    }

    void NoteSize() => _isResized = true;

    void Pulse()
    {
        if (IsCircle)
            rings.ScaleTo(1.05f, .8f).From(Vector3.One).For(this).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Unscaled();
    }

    /// <summary>Stops the movements of a target, so that it stays inside the light.</summary>
    void Hold(Transform? target)
    {
        foreach (var animator in _held)
            animator.IsHeld = false;
        _held = target is not null && target.Node.Exists() ? [.. target.Node.All<UIObjectAnimator>()] : [];
        foreach (var animator in _held)
            animator.IsHeld = true;
    }

    void Follow(Transform? target)
    {
        Hold(Node.IsActive ? target : null);
        hole.Target = target;
        hole.Camera = target?.Node.IsUi ?? true ? null : Runtime.Current.World.MainCamera;
        hole.Place();
    }
}

partial class Kit
{
    internal Spotlight Spotlight()
    {
        var rings = Make("rings", new Image { TakesTaps = false });
        var hole = Make("light", new Hole());
        var light = new Spotlight(hole, rings);
        hole.Node.Add(light);
        return light.With(rings);
    }
}
