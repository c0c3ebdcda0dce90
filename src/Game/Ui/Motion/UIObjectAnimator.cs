using System.Numerics;

namespace Game;

/// <summary>Lets a part stir so that it catches the eye. Disabled, it stands exactly as it did before.</summary>
public sealed class UIObjectAnimator(params IdleMove[] moves) : Component
{
    /// <summary>Whether any of the movements changes the position. Otherwise the position is left to the layout around the part.</summary>
    readonly bool _leavesPlace = moves.Any(static move => move is Jump or Drift or Nudge or Bob { Height: > 0 });

    Vector3? _scale;
    Quaternion _rotation;
    Vector2 _position;
    double _began;

    /// <summary>Whether the part moves in time with all others for which this is set.</summary>
    public bool IsInStep { get; init; }

    /// <summary>Whether the part stands still for now, because something points at it.</summary>
    internal bool IsHeld { get; set; }

    protected override void OnEnable()
    {
        if (_scale is null)
            (_scale, _rotation, _position) = (Transform.LocalScale, Transform.LocalRotation, Rect.AnchoredPosition);
        _began = IsInStep ? 0 : Clock.UnscaledTime;
    }

    protected override void OnLateUpdate()
    {
        var (time, stir) = (Clock.SwayTime(_began), default(Stir));
        foreach (var move in moves)
            stir += move.At(time);
        Show(IsHeld ? default : stir);
    }

    protected override void OnDisable() => Show(default);

    void Show(Stir stir)
    {
        Transform.LocalScale = _scale!.Value * (1 + stir.Scale);
        Transform.LocalRotation = _rotation * Rotations.Euler(0, 0, stir.Angle);
        if (_leavesPlace)
            Rect.AnchoredPosition = _position + stir.Way;
    }
}

public static class IdleMoves
{
    /// <summary>Adds movements to a part.</summary>
    public static T Stirring<T>(this T part, params IdleMove[] moves) where T : IPlaced
    {
        part.Transform.Node.Add(new UIObjectAnimator(moves));
        return part;
    }

    /// <summary>Lets a button pulse until it is pressed, and again afterwards.</summary>
    public static T Inviting<T>(this T button, Bounce? bounce = null) where T : Button
    {
        var pulse = new UIObjectAnimator(bounce ?? Bounce.Invitation);
        button.Node.Add(pulse);
        button.Pressed += () => pulse.Enabled = false;
        button.Released += () => pulse.Enabled = true;
        return button;
    }

    /// <summary>Lets a gleam run over a picture now and then, on the same beat as over all others.</summary>
    public static Image Gleaming(this Image picture)
    {
        picture.Material = new("ui_shine");
        return picture;
    }
}
