namespace Events;

/// <summary>Does again what a button does, for as long as a finger stays on it, and more of it at a time.</summary>
/// <param name="act">With how much.</param>
sealed class Holding(Button button, Action<int> act) : Component
{
    const double Pause = .12;

    double _since, _next = double.PositiveInfinity;

    protected override void OnCreate()
    {
        button.Pressed += () =>
        {
            if (button.Interactable)
                _since = _next = Clock.RealTime;
        };
        button.Released += Stop;
    }

    protected override void OnDisable() => Stop();

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _next)
            return;
        _next = Clock.RealTime + Pause;
        var held = Clock.RealTime - _since;
        act(1 + (int)(held * held / 2));
    }

    void Stop() => _next = double.PositiveInfinity;
}
