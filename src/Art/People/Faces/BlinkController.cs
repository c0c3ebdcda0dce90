/*
 * Blinks one face by driving a single shape between 0 and 100. OnCreate picks the first face that
 * has such a shape and switches the component off if there is none. OnUpdate then goes from Idle
 * through Closing, Holding and Opening, and Open either returns to Idle or closes once more. The
 * phases share _phaseTime, which Enter sets back to 0.
 */
namespace Art;

/// <summary>Lets a face blink now and then, sometimes twice.</summary>
public sealed class BlinkController : Component
{
    const string Blink = "blink";

    enum Phase { Idle, Closing, Holding, Opening }

    FaceShapes? _face;
    /// <summary>
    /// Index of the shape within _face, or -1 as long as there is none.
    /// </summary>
    int _blink = -1;
    Phase _phase;
    float _timer, _phaseTime;
    bool _pendingSecondBlink;

    /// <summary>Seconds between blinks, at least and at most.</summary>
    public (float Min, float Max) IntervalRange { get; set; } = (2.5f, 6);
    public float CloseDuration { get; set; } = .06f;
    public float HoldDuration { get; set; } = .04f;
    public float OpenDuration { get; set; } = .12f;
    public float DoubleBlinkChance { get; set; } = .15f;

    public bool HasBlink => _blink >= 0;

    public void StartBlink()
    {
        if (!HasBlink)
            return;
        Enter(Phase.Closing);
        _pendingSecondBlink = Runtime.Current.Random.Chance(DoubleBlinkChance);
    }

    public void ResetTimer() => _timer = Runtime.Current.Random.Range(IntervalRange.Min, IntervalRange.Max);

    protected override void OnCreate()
    {
        _face = Node.All<FaceShapes>().FirstOrDefault(face => ShapeOf(face) >= 0);
        _blink = _face is null ? -1 : ShapeOf(_face);
        Enabled = HasBlink;
        ResetTimer();
    }

    protected override void OnUpdate()
    {
        _phaseTime += Delta;
        switch (_phase)
        {
            case Phase.Idle:
                _timer -= Delta;
                if (_timer <= 0)
                    StartBlink();
                break;
            case Phase.Closing:
                Close(Share(CloseDuration));
                if (_phaseTime >= CloseDuration)
                    Enter(Phase.Holding);
                break;
            case Phase.Holding:
                if (_phaseTime >= HoldDuration)
                    Enter(Phase.Opening);
                break;
            case Phase.Opening:
                // Share stops at 1, so the last frame of this phase leaves the weight at exactly
                // 0.
                Close(1 - Share(OpenDuration));
                if (_phaseTime >= OpenDuration)
                    Open();
                break;
        }
    }

    void Open()
    {
        // Enter instead of StartBlink, so the second blink draws no chance of a third. The flag is
        // cleared last because both steps here read it.
        Enter(_pendingSecondBlink ? Phase.Closing : Phase.Idle);
        if (!_pendingSecondBlink)
            ResetTimer();
        _pendingSecondBlink = false;
    }

    void Enter(Phase phase) => (_phase, _phaseTime) = (phase, 0);

    /// <summary>
    /// No duration counts as done, which avoids a division by zero. With .06, .03 seconds give .5.
    /// </summary>
    float Share(float duration) => duration <= 0 ? 1 : Math.Min(1, _phaseTime / duration);

    /// <summary>
    /// _face is set here, since only StartBlink leaves Idle, and not without a shape.
    /// </summary>
    void Close(float share) => _face![_blink] = 100 * share;

    static int ShapeOf(FaceShapes face)
    {
        for (var i = 0; i < face.Count; i++)
            if (face.NameOf(i).Contains(Blink, StringComparison.OrdinalIgnoreCase))
                return i;
        return -1;
    }
}
