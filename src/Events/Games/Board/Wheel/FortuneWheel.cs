namespace Events;

/// <summary>The wheel in the middle of the board. It stops at a given colour.</summary>
sealed class FortuneWheel : Component
{
    const float Sector = 360f / WheelModel.Sectors;

    /// <summary>How many degrees early a peg counts as passed, and how far from the middle of a sector the wheel may stop, as a share of it.</summary>
    const float Early = 2, Spread = .2f;

    static readonly Color Lit = Color.Hex(0xFFF3C4), Dim = Color.Hex(0xE8A02A);

    readonly Node _disc = WheelModel.Disc(), _flap = WheelModel.Flap();
    readonly MeshRenderer[] _lamps;
    readonly WheelFlap _swing;
    float _angle, _seen;
    int _spins;
    bool _isSpinning;

    public FortuneWheel()
    {
        _swing = new(_flap.Transform);
        _flap.Transform.LocalPosition = new(0, .71f, -WheelModel.Pin);
        _lamps = [.. Enumerable.Range(0, 2).Select(WheelModel.HalfTheLamps).Select(lamps => lamps.Require<MeshRenderer>())];
        Turn(-Sector / 2);
        _seen = _angle;
    }

    /// <summary>A peg has passed the flap.</summary>
    public event Action? Ticked;

    /// <summary>The colour under the flap.</summary>
    public StopColor Shown => WheelModel.ColorOf((int)(Full(-_angle) / Sector));

    /// <summary>Turns the wheel until a sector of the colour is under the flap. Each colour has two sectors, which take turns.</summary>
    public Tween Spin(StopColor color)
    {
        var sector = (int)color + (_spins % 2 == 0 ? 0 : 4);
        // The wheel stops at a slightly different place each time, near the middle of the sector.
        var aside = (_spins++ * .618f % 1 * 2 - 1) * Spread * Sector;
        var start = _angle;
        var curve = new SpinCurve(Full(aside - (sector + .5f) * Sector - start));
        return Tween.Between(0, curve.Duration, curve.Duration, seconds => Turn(start + curve.At(seconds)), this).Ease(Ease.Linear)
            .OnStart(() => _isSpinning = true)
            .OnKill(() =>
            {
                _isSpinning = false;
                _angle = _seen = Full(start + curve.Way);
                Turn(_angle);
            });
    }

    protected override void OnCreate()
    {
        Node.Add(WheelModel.Rim(), _disc, _flap);
        Node.Add([.. _lamps.Select(lamps => lamps.Node)]);
    }

    protected override void OnUpdate()
    {
        _swing.Swing(_seen, _angle, Clock.UnscaledDelta);
        if (Peg(_angle) != Peg(_seen))
            Ticked?.Invoke();
        _seen = _angle;
        // The lamps blink in turn, and faster while the wheel spins.
        var first = (int)(Clock.UnscaledTime / (_isSpinning ? .09 : .7)) % 2;
        (_lamps[first].Tint, _lamps[1 - first].Tint) = (Lit, Dim);
    }

    void Turn(float angle)
    {
        _angle = angle;
        _disc.Transform.LocalRotation = Rotations.Yaw(angle);
    }

    static int Peg(float angle) => (int)MathF.Floor((angle + Early) / Sector);
    static float Full(float degrees) => (degrees % 360 + 360) % 360;
}
