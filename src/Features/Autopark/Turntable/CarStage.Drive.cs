using System.Numerics;
using static System.MathF;

namespace Features;

// One car leaves and the next one comes.
partial class CarStage
{
    enum Phase { None, Turn, Out, In, Settle }

    const float TurnSeconds = .4f, OutSeconds = .65f, InSeconds = .8f, CalmSeconds = .9f;

    /// <summary>Metres that it drives off, and the heading in which it does.</summary>
    const float Way = 15.5f, Aside = 90;

    Phase _phase;
    Action? _swapped;
    float _since, _from, _heading, _rest;

    public bool IsDriving => _phase != Phase.None;

    /// <summary>The car that is seen is still the old one.</summary>
    public bool IsLeaving => _phase is Phase.Turn or Phase.Out;

    /// <summary>Seconds until the next car is there.</summary>
    public float TimeToSwap => _phase switch
    {
        Phase.Turn => TurnSeconds - _since + OutSeconds,
        Phase.Out => OutSeconds - _since,
        _ => 0,
    };

    /// <summary>Sends the car away, and the next one in. Refused while one drives.</summary>
    /// <param name="forward">Cars leave to the left when the player looks further, and to the right when he looks back.</param>
    /// <param name="swapped">The next car begins to come in.</param>
    public bool DriveToNext(ShowCarModel car, bool inSilver, bool forward, float restingYaw, Action swapped)
    {
        if (IsDriving)
            return false;
        _drop = -1;
        Stand(0, Vector3.One);
        _next.Show(car, inSilver);
        _next.IsSeen = false;
        (_phase, _since, _from, _swapped) = (Phase.Turn, 0, Yaw, swapped);
        (_heading, _rest) = forward ? (-Aside, -restingYaw) : (Aside, restingYaw);
        return true;
    }

    void EndDrive()
    {
        (_phase, _swapped) = (Phase.None, null);
        _car.Ahead = 0;
    }

    void StepDrive(float seconds)
    {
        if (_phase == Phase.None)
            return;
        _since += seconds;
        switch (_phase)
        {
            case Phase.Turn:
                Yaw = Towards(_from, _heading, Slowing(Share(TurnSeconds)));
                if (_since >= TurnSeconds)
                    Enter(Phase.Out);
                break;
            case Phase.Out:
                var gone = Share(OutSeconds);
                Drive(Way * gone * gone * gone);
                _launch = Sin(PI * gone) * Sin(PI * gone);
                if (_since >= OutSeconds)
                    Swap();
                break;
            case Phase.In:
                Drive(-Way * (1 - Slowing(Share(InSeconds))));
                if (_since >= InSeconds)
                {
                    Enter(Phase.Settle);
                    (_bounce, _flash) = (1, .35f);
                }
                break;
            default:
                Yaw = Towards(_heading, _rest, Slowing(Share(CalmSeconds)));
                if (_since >= CalmSeconds)
                    Enter(Phase.None);
                break;
        }
    }

    void Swap()
    {
        _car.IsSeen = false;
        (_car, _next) = (_next, _car);
        (_launch, Yaw) = (0, Wrap(_heading));
        Drive(-Way);
        _car.IsSeen = true;
        Enter(Phase.In);
        var swapped = _swapped;
        _swapped = null;
        swapped?.Invoke();
    }

    void Enter(Phase phase) => (_phase, _since) = (phase, 0);

    void Drive(float ahead)
    {
        _car.Ahead = ahead;
        Stand(0, Vector3.One);
    }

    float Share(float seconds) => Math.Min(1, _since / seconds);

    static float Slowing(float share) => 1 - (1 - share) * (1 - share) * (1 - share);

    /// <summary>The shorter way round.</summary>
    static float Towards(float from, float to, float share)
    {
        var way = Wrap(to - from);
        return Wrap(from + (way > 180 ? way - 360 : way) * share);
    }
}
