namespace Events;

/// <summary>Repeats what a button does while the player holds it, with a growing amount.</summary>
/// <param name="act">What the button does, with an amount.</param>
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
