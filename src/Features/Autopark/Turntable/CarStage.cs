using System.Numerics;
using static System.MathF;

namespace Features;

/// <summary>
/// The turntable and who stands on it. A car drops onto it, hops when something good happens, and drives off when the player
/// wants to see the next one, which drives in behind it.
/// </summary>
sealed partial class CarStage : Component
{
    /// <summary>Longer frames would make a bounce jump.</summary>
    const float LongestStep = .05f;

    const float DropHeight = 3.8f, DropSeconds = .36f, Rebound = .66f, Squash = .16f, SettleSeconds = .85f;
    const float ShockSeconds = .55f, ShockSize = 7.2f, ShadowShare = 1.6f;

    readonly Node _turntable = new("turntable"), _mirror = new("mirror");
    readonly SpriteRenderer _shadow, _shock, _glow;
    StageCar _car, _next;
    float _time, _drop = -1, _shockTime = -1, _bounce, _flash, _pitch, _launch, _height;

    public CarStage()
    {
        (_car, _next) = (new(_turntable, _mirror), new(_turntable, _mirror));
        _shadow = Lying(Surfaces.Halo(0x080414), 1, .012f);
        _glow = Lying(Surfaces.Halo(0xFFFFFF), 0, .006f);
        _shock = Lying(TurntableArt.Shock, 2, .05f);
        _turntable.Add(_shadow.Node);
    }

    /// <summary>How far the turntable has turned, in degrees.</summary>
    public float Yaw
    {
        get;
        private set
        {
            field = value;
            _turntable.Transform.LocalRotation = _mirror.Transform.LocalRotation = Rotations.Yaw(value);
        }
    }

    /// <summary>How much brighter the car is than usual.</summary>
    public float Flash => _flash;

    /// <summary>The glow around the car.</summary>
    public Color Light { get; set; } = Color.White;

    protected override void OnCreate()
    {
        // The reflection is the same car upside down, seen through the floor.
        var below = new Node("below") { _mirror };
        below.Transform.LocalScale = new(1, -1, 1);
        Node.Add(_turntable, below, TurntableArt.Disc(), TurntableArt.Edge(), _glow.Node, _shock.Node);
    }

    /// <summary>Puts a car onto the turntable.</summary>
    public void Place(ShowCarModel car, bool inSilver, float yaw)
    {
        EndDrive();
        _car.Show(car, inSilver);
        _next.IsSeen = false;
        _car.IsSeen = true;
        (Yaw, _bounce, _flash, _pitch, _launch, _drop, _shockTime) = (yaw, 0, 0, 0, 0, -1, -1);
        Stand(0, Vector3.One);
        _car.Lean(0, 0, 0);
    }

    /// <summary>Shows the car in its colours, or in silver, as one that hasn't been found.</summary>
    public void Paint(bool inSilver) => _car.Paint(inSilver);

    /// <summary>Turns the car by hand or by itself. Ignored while it drives.</summary>
    public void Turn(float degrees)
    {
        if (!IsDriving)
            Yaw = Wrap(Yaw + degrees);
    }

    public void PlayDrop()
    {
        if (!IsDriving)
            _drop = 0;
    }

    /// <summary>The car hops and shines.</summary>
    public void Celebrate() => (_flash, _bounce) = (.55f, 1.6f);

    protected override void OnUpdate() => Step(Clock.UnscaledDelta);

    internal void Step(float seconds)
    {
        seconds = Math.Min(seconds, LongestStep);
        _time += seconds;
        StepDrive(seconds);
        if (_drop >= 0)
            StepDrop(seconds);
        StepBody(seconds);
        StepLight(seconds);
    }

    void StepDrop(float seconds)
    {
        var hasLanded = _drop >= DropSeconds;
        _drop += seconds;
        if (_drop < DropSeconds)
        {
            var fallen = _drop / DropSeconds;
            Stand((1 - fallen * fallen) * DropHeight, new(.96f, 1.05f, .96f));
            return;
        }
        if (!hasLanded)
            (_flash, _bounce, _shockTime) = (.6f, 1.8f, 0);
        var since = _drop - DropSeconds;
        if (since > SettleSeconds)
        {
            _drop = -1;
            Stand(0, Vector3.One);
            return;
        }
        var squash = Exp(-13 * since) * Squash;
        Stand(Exp(-5 * since) * Abs(Sin(11 * since)) * Rebound, new(1 + .6f * squash, 1 - squash, 1 + .6f * squash));
    }

    /// <summary>Shakes the body with the engine, and lets it swing on its springs.</summary>
    void StepBody(float seconds)
    {
        _bounce *= Pow(.02f, seconds);
        var lift = _bounce * Sin(_time / .06f) * .026f;
        if (_phase == Phase.None)
        {
            // Nine tenths are left after each sixtieth of a second.
            _pitch *= Pow(.9f, seconds * 60);
            lift += Sin(_time / .42f) * .013f;
        }
        else if (_phase == Phase.Settle)
            _pitch = _bounce * Sin(_time / .07f) * 1.7f;
        _car.Lean(_pitch, lift, _launch);
        if (_flash <= 0)
            return;
        _flash *= Pow(.05f, seconds);
        _flash = _flash < .01f ? 0 : _flash;
    }

    void StepLight(float seconds)
    {
        _glow.Tint = Light.WithAlpha(.45f + .08f * Sin(_time / .5f));
        var lift = Math.Clamp(_height / DropHeight, 0, 1);
        _shadow.Size = _car.Footprint * ShadowShare * (1 - .4f * lift);
        _shadow.Tint = Color.White.WithAlpha(1 - lift);
        _shadow.Transform.LocalPosition = new(0, .012f, -_car.Ahead);
        if (_shockTime >= 0)
            _shockTime += seconds;
        var spread = Math.Clamp(_shockTime / ShockSeconds, 0, 1);
        _shock.Size = new(ShockSize * (1 + spread * 1.1f));
        _shock.Tint = Color.White.WithAlpha(_shockTime < 0 ? 0 : (1 - spread) * .85f);
        if (spread >= 1)
            _shockTime = -1;
    }

    void Stand(float height, Vector3 squash)
    {
        _height = height;
        _car.Stand(height, squash);
    }

    static SpriteRenderer Lying(Sprite sprite, int order, float height)
    {
        var picture = new SpriteRenderer { Sprite = sprite, Size = new(8.4f), Order = order, Tint = Color.Clear };
        var node = new Node(sprite.Name) { picture };
        node.Transform.LocalPosition = new(0, height, 0);
        node.Transform.LocalRotation = Rotations.Euler(90, 0);
        return picture;
    }

    static float Wrap(float degrees) => (degrees % 360 + 360) % 360;
}
