using System.Numerics;

namespace Game;

/// <summary>
/// Moves the player's view over the level. A finger drags the ground, which stays under it. Two fingers or the wheel change the distance, around the
/// point between the fingers or under the mouse. Scripts can move the view to any place.
/// </summary>
public sealed partial class CameraMover(CameraBrain brain, TouchZone zone) : Component
{
    /// <summary>How quickly a released view comes to rest, and how quickly the wheel is followed; the higher, the quicker.</summary>
    const float Decay = 15.2f, ZoomDecay = 14;

    /// <summary>Metres a second of flights across the ground, and up and down.</summary>
    const float FlightSpeed = 60, ZoomSpeed = 110;

    /// <summary>Degrees a second by which the view turns when the window changes its shape.</summary>
    const float TurnSpeed = 72;

    string? _zoomKey;
    LevelView _view;
    Vector2 _rest;
    Tween? _flight;
    bool _isAside;

    /// <summary>What the player sees now.</summary>
    public LevelView View => _view;

    /// <summary>While set, the player can't move the view. Scripts can.</summary>
    public bool Locked { get; private set; }

    /// <summary>Whether the view is flying somewhere.</summary>
    public bool Zooming => _flight is { IsActive: true };

    /// <summary>Whether the view still turns to the side that suits the window's new shape.</summary>
    internal bool Turning => _view.Turn != Limits.Start.Turn;

    /// <summary>The limits of the view. New limits don't move a view that they allow.</summary>
    public CameraLimits Limits { get; internal set; }

    static float Aspect => Runtime.Current.Screen.Aspect;

    /// <param name="zoomKey">Where the player's own distance is kept.</param>
    /// <param name="firstSight">A business that has to be in the picture, however near the player likes to be.</param>
    internal void Initialize(CameraLimits limits, string? zoomKey, Site? firstSight = null)
    {
        (Limits, _zoomKey) = (limits, zoomKey);
        var view = limits.Start;
        if (zoomKey is not null)
            view = view with { Distance = view.ClampDistance(PrefsManager.GetFloat(zoomKey, view.Distance)) };
        Set(firstSight is null ? view : new Framing(Pixels).Including(view, firstSight));
    }

    public void Lock()
    {
        Locked = true;
        LetGo();
    }

    public void Unlock() => Locked = false;

    /// <summary>Looks at a point at once. Without a distance, the present one stays.</summary>
    public void SetTo(Vector3 target, float? t = null) => Set(ViewOf(target, t));

    /// <summary>Flies until something is in the middle of the picture, or as near as the limits allow.</summary>
    /// <param name="t">The distance, from 0 (nearest) to 1 (farthest). Null keeps the present one.</param>
    /// <param name="duration">Seconds. Null takes a time that suits the distance.</param>
    /// <returns>False if another flight took over.</returns>
    public Task<bool> AnimateToT(Vector3 target, float? t = null, float? duration = null) => Fly(Limits.Clamp(ViewOf(target, t)), duration);

    /// <summary>Flies to the view with which the player begins.</summary>
    public Task<bool> AnimateToStart() => Fly(Limits.Start);

    /// <summary>Flies back to where the player may look.</summary>
    public Task<bool> FlyTo(LevelView view, float duration) => Fly(Limits.Clamp(view), duration);

    /// <summary>Flies to a view for a window that covers a part of the screen. Until the next flight, the limits don't count.</summary>
    public Task<bool> LookAside(LevelView view, float duration)
    {
        var flight = Fly(view, duration);
        _isAside = true;
        return flight;
    }

    /// <summary>Moves the picture just as far as a window at a building would leave the screen.</summary>
    /// <param name="foot">The pixel on which the window stands.</param>
    public Task<bool> Fit(PopupFit popup, Vector2 foot)
    {
        return Fly(_view with { Ground = popup.GetTarget(_view.Ground, Way(Vector2.UnitX), Way(Vector2.UnitY), Area) }, .3f);

        Vector2 Way(Vector2 pixels) => _view.GroundAt((foot + pixels) / Pixels, Aspect) - _view.GroundAt(foot / Pixels, Aspect);
    }

    protected override void OnUpdate()
    {
        Turn(TurnSpeed * Clock.UnscaledDelta);
        if (!Locked && !Zooming)
            Steer(Clock.UnscaledDelta);
    }

    /// <summary>Runs after the tweens, so that a flight is seen in the same frame.</summary>
    protected override void OnLateUpdate()
    {
        var pose = _view.Pose;
        Transform.SetPose(pose.Position, pose.Rotation);
        Node.Require<VirtualCamera>().Lens = pose.Lens;
        brain.Refresh();
    }

    async Task<bool> Fly(LevelView to, float? duration = null)
    {
        _flight?.Kill();
        _isAside = false;
        LetGo();
        var from = _view;
        var way = Vector2.Distance(to.Ground, from.Ground) / FlightSpeed + Math.Abs(to.Distance - from.Distance) / ZoomSpeed;
        _flight = Tween.Between(0, 1, duration ?? Math.Clamp(way, .4f, 1.2f), t => Move(LevelView.Lerp(from, to, t)), this).Ease(Ease.InOutSine).Unscaled();
        return await _flight;
    }

    LevelView ViewOf(Vector3 target, float? t) => _view with
    {
        Ground = new(target.X, target.Z),
        Distance = t is { } share ? float.Lerp(LevelView.Nearest, LevelView.Farthest, Math.Clamp(share, 0, 1)) : _view.Distance,
    };

    void Set(LevelView view)
    {
        _flight?.Kill();
        _isAside = false;
        LetGo();
        Move(Limits.Clamp(view));
    }

    /// <summary>When the window changes its shape, the view turns to the side that suits it, step by step.</summary>
    void Turn(float most) => _view = _view with
    {
        Turn = _view.Turn + Math.Clamp(Limits.Start.Turn - _view.Turn, -most, most), Tilt = Limits.Start.Tilt,
    };

    /// <summary>Places the view, and ends everything that would move it on.</summary>
    void Move(LevelView view)
    {
        _view = view with { Turn = _view == default ? view.Turn : _view.Turn };
        (_rest, _wantedDistance, _hasZoomed) = (view.Ground, view.Distance, false);
    }
}
