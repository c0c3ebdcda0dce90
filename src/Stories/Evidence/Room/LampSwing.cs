namespace Stories;

/// <summary>Lets the lamp swing until it has settled. The shadows of all that hangs below it move the other way.</summary>
/// <param name="lamp">The lamp, which turns about its upper edge.</param>
/// <param name="below">The part of the room that holds every <see cref="LampShade"/>.</param>
sealed class LampSwing(Rect lamp, Node below) : Component
{
    const float Push = 9, Rest = 2.4f, Period = 6, Reach = 4.5f, Drop = 16;

    float _time;

    protected override void OnEnable() => _time = 0;

    protected override void OnUpdate()
    {
        _time += Clock.UnscaledDelta;
        var angle = (Rest + Push * MathF.Exp(-_time * .9f)) * MathF.Sin(_time * MathF.Tau / Period * (1 + MathF.Exp(-_time)));
        lamp.LocalRotation = Rotations.Euler(0, 0, angle);
        foreach (var shade in below.All<LampShade>())
            shade.Rect.AnchoredPosition = new(-angle * Reach, -Drop);
    }
}

/// <summary>Marks a shadow that the lamp throws.</summary>
sealed class LampShade : Component;
