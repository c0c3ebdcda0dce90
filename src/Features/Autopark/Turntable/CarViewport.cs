using System.Numerics;
using static System.MathF;

namespace Features;

/// <summary>The garage behind a window: a car on its turntable, which the player spins with a finger.</summary>
sealed class CarViewport : Component, IPressable
{
    /// <summary>The car looks to the left when it is first seen.</summary>
    public const float RestingYaw = 148;

    /// <summary>For a drag across a screen that is held upright. In a wide window, a drag of the same length turns the car as far.</summary>
    const float DegreesPerScreen = 300;

    const float Damping = 4, FastestSpin = 1440, StopSpeed = 5, ReleasePause = .08f, IdleDelay = 1.2f, IdleSpeed = 20;

    /// <summary>Canvas units of a metre, and how far the middle of the turntable is above what covers the foot of the garage.</summary>
    const float Metre = 256, Floor = 415;
    const float Distance = 21.6f, Pitch = 10;

    /// <summary>The same above the lower edge, where something stands beside the car.</summary>
    const float FloorBeside = 520;

    /// <summary>The room that a car takes. With less, it is smaller.</summary>
    const float WholeCar = 1400;

    static readonly Material Shining = new("ui_plain") { Transparent = true, DepthWrite = false, Blend = Blend.Add };

    readonly CarStage _stage = new();
    readonly ModelView _hall, _cars;
    readonly Image _wall, _lastWall, _rays, _halo;
    readonly RawImage _bricks, _shine;
    readonly MeshRenderer _ring;
    readonly MeshRenderer[] _bulbs;
    readonly float _covered, _beside;
    float _idle, _speed, _dragged;
    double _draggedAt;
    bool _isDragging, _wasLeaving;

    /// <param name="covered">Canvas units at the lower edge that something else stands on. Beside it, the garage goes on.</param>
    /// <param name="beside">The same at the right edge, in a window that lies.</param>
    internal CarViewport(Kit kit, float covered, float beside)
    {
        (_covered, _beside) = (covered, beside);
        var hall = TurntableArt.Hall();
        _ring = hall.Require<MeshRenderer>();
        Node[] bulbs = [.. TurntableArt.Bulbs()];
        _bulbs = [.. bulbs.Select(bulb => bulb.Require<MeshRenderer>())];
        var scene = new Node("scene") { hall };
        scene.Add(bulbs);
        var lighting = Lighting.Display with
        {
            ToSun = new(-.55f, .95f, .75f), Sun = new Vector3(1, .86f, .68f) * 2.9f, Sky = new Vector3(.52f, .46f, 1) * .75f, Bounce = new Vector3(1, .5f, .4f) * .45f,
            Rim = .8f, IsStudio = true, ContactShadows = false,
        };
        _hall = Make("hall", new ModelView(scene) { Pitch = Pitch, Lighting = lighting, IsLively = true }).Fill();
        _cars = Make("cars", new ModelView(new Node("stage") { _stage }) { Pitch = Pitch, Lighting = lighting, LargestDetailed = 1536, IsLively = true }).Fill();
        (_wall, _lastWall) = (kit.Surface().Fill(), kit.Surface().Fill());
        _rays = kit.Icon(Surfaces.Rays(0xFFE9A0, 2600, 18), 2600).At(Corner.Bottom, Corner.Center, 0, covered + Floor + 330);
        _halo = kit.Icon(Surfaces.Halo(0xFFFFFF), 1500).At(Corner.Bottom, Corner.Center, 0, covered + Floor + 160);
        if (beside > 0)
        {
            _rays.Lies(rays => rays.At(Corner.Bottom, Corner.Center, -beside / 2, FloorBeside + 330));
            _halo.Lies(halo => halo.At(Corner.Bottom, Corner.Center, -beside / 2, FloorBeside + 160));
        }
        _bricks = Make("bricks", new RawImage(HallSurfaces.Bricks) { TakesTaps = false }).Fill();
        _shine = Make("shine", new RawImage { TakesTaps = false }).Fill();
        (_rays.Material, _halo.Material, _shine.Material) = (Shining, Shining, Shining);
        (_rays.Alpha, _halo.Alpha, _lastWall.Alpha) = (.26f, 0, 0);
    }

    /// <summary>The player has begun to turn the car.</summary>
    public event Action? Turned;

    /// <summary>The next car has begun to drive in.</summary>
    public event Action? Swapped;

    public bool IsLeaving => _stage.IsLeaving;
    public float TimeToSwap => _stage.TimeToSwap;

    /// <summary>Drops a car onto the turntable, and lets the lamps run once around it.</summary>
    public void Show(ShowCarModel car, RarityLook look, bool inSilver)
    {
        StopTurning();
        Paint(look);
        (_lastWall.Alpha, _wasLeaving) = (0, false);
        _stage.Place(car, inSilver, 360 - RestingYaw);
        _stage.PlayDrop();
        foreach (var (number, bulb) in _bulbs.Index())
        {
            bulb.Tint = Color.Hex(0x4A3A6A);
            var lit = number % 2 == 0 ? Color.Hex(0xFFE24A) : Color.White;
            // A few at a time: the garage is drawn anew for each light that goes on.
            Tween.After(.1f + number / 5 * .07f, () => bulb.Tint = lit).For(this).Unscaled();
        }
        Flash(.34f);
    }

    /// <summary>Sends the car away, and another one in; refused while one is on its way.</summary>
    public bool DriveTo(ShowCarModel car, RarityLook look, bool inSilver, bool forward) =>
        _stage.DriveToNext(car, inSilver, forward, RestingYaw, () =>
        {
            (_lastWall.Sprite, _lastWall.Alpha) = (_wall.Sprite, 1);
            _lastWall.FadeTo(0, .35f).For(this).Unscaled();
            Paint(look);
            Flash(InFlash);
        });

    /// <summary>Shows a car in its colours that has just been found.</summary>
    public void Unveil() => _stage.Paint(inSilver: false);

    /// <summary>The car hops and shines.</summary>
    public void Celebrate() => _stage.Celebrate();

    void IPressable.OnPress(Pointer pointer) => StopTurning();

    void IPressable.OnMove(Pointer pointer) => _dragged += pointer.Delta.X;

    void IPressable.OnRelease(Pointer pointer)
    {
        _isDragging = false;
        if (Clock.UnscaledTime - _draggedAt > ReleasePause)
            _speed = 0;
    }

    protected override void OnCreate()
    {
        // The cars stand in front of all.
        Node.Add(_wall.Node, _lastWall.Node, _rays.Node, _bricks.Node, _halo.Node, _hall.Node, _cars.Node, _shine.Node);
        Node.Add(new Image { Color = Color.Clear });
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        // Both have the same camera, or the cars would float beside their turntable.
        var (aside, floor, metre) = _beside > 0 && Lying.IsNow
            ? (_beside / 2, FloorBeside, Metre * Math.Clamp((Rect.Width - _beside) / WholeCar, .5f, 1)) : (0, _covered + Floor, Metre);
        var (width, height) = (Rect.Width / metre, Rect.Height / metre);
        foreach (var view in new[] { _hall, _cars })
            (view.Width, view.FieldOfView, view.Middle) = (width, float.RadiansToDegrees(2 * Atan(height / 2 / Distance)),
                new(aside / metre, (height / 2 - floor / metre) / Cos(float.DegreesToRadians(Pitch)), 0));
        _bricks.Uv = (default, Rect.Size / 165);
    }

    protected override void OnUpdate()
    {
        _rays.Transform.LocalRotation = Rotations.Euler(0, 0, (float)(-Clock.UnscaledTime * 9 % 360));
        _shine.Node.ActiveSelf = _stage.Flash > 0;
        (_shine.Texture, _shine.Alpha) = (_cars.Picture, _stage.Flash);
        if (_wasLeaving && !_stage.IsLeaving)
            Swapped?.Invoke();
        _wasLeaving = _stage.IsLeaving;
        if (_stage.IsDriving)
        {
            StopTurning();
            return;
        }
        if (_dragged != 0)
            Drag();
        else if (!_isDragging)
            Coast(Math.Min(Clock.UnscaledDelta, .05f));
    }

    /// <summary>Turns the car by all that the finger has done within a frame.</summary>
    void Drag()
    {
        var screen = CanvasScale.Drawn.X * CanvasScale.For(Runtime.Current.Screen.Size);
        var degrees = -_dragged / screen * DegreesPerScreen;
        _speed += (degrees / Math.Max(Clock.UnscaledDelta, 1e-4f) - _speed) / 2;
        _speed = Math.Clamp(_speed, -FastestSpin, FastestSpin);
        (_dragged, _draggedAt, _isDragging, _idle) = (0, Clock.UnscaledTime, true, 0);
        _stage.Turn(degrees);
        Turned?.Invoke();
    }

    void Coast(float seconds)
    {
        if (_speed != 0)
        {
            _stage.Turn(_speed * seconds);
            _speed *= Exp(-Damping * seconds);
            if (Abs(_speed) < StopSpeed)
                _speed = 0;
            return;
        }
        _idle += seconds;
        if (_idle > IdleDelay)
            _stage.Turn(IdleSpeed * seconds);
    }

    void StopTurning() => (_idle, _speed, _dragged, _isDragging) = (0, 0, 0, false);

    void Paint(RarityLook look)
    {
        _wall.Sprite = HallSurfaces.Wall(look);
        _ring.Tint = Color.Hex(look.Tones.Bottom);
        _halo.Color = Color.Hex(look.Light).WithAlpha(_halo.Alpha);
        _stage.Light = Color.Hex(look.Tones.Top);
    }

    const float InFlash = .8f;

    /// <summary>The colour of the rarity, behind a car that lands.</summary>
    void Flash(float delay)
    {
        const float seconds = .6f;
        _halo.KillTweens();
        new Sequence(_halo).Unscaled().Link(Node)
            .Insert(delay, _halo.FadeTo(1, .22f * seconds).FromAtStart(0))
            .Insert(delay, _halo.ScaleTo(1, .22f * seconds).FromAtStart(new(.55f)).Ease(Ease.OutQuad))
            .Insert(delay + .22f * seconds, _halo.FadeTo(0, .78f * seconds).Ease(Ease.OutQuad))
            .Insert(delay + .22f * seconds, _halo.ScaleTo(1.2f, .78f * seconds).Ease(Ease.OutQuad));
    }
}

static partial class TurntableParts
{
    public static CarViewport CarViewport(this Kit kit, float covered, float beside = 0) => Make("viewport", new CarViewport(kit, covered, beside));
}
