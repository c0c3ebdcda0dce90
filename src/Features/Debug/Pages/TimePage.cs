namespace Features;

/// <summary>Lets time pass, for all that waits by the day and for all that moves.</summary>
sealed class TimePage(DebugTools tools, Runtime game, FairClock clock, Visits visits) : IDebugPage, ILeavesEarly
{
    public string Name => "Time";

    [DebugAction("A minute passes", "The player is away meanwhile, as with all that follow.")]
    string PassMinute() => Pass(TimeSpan.FromMinutes(1));

    [DebugAction("An hour passes")]
    string PassHour() => Pass(TimeSpan.FromHours(1));

    [DebugAction("A day passes")]
    string PassDay() => Pass(TimeSpan.FromDays(1));

    [DebugAction("Hours pass")]
    string PassHours(double hours) => Pass(TimeSpan.FromHours(Math.Max(0, hours)));

    [DebugAction("Until tomorrow morning", "Eight o'clock.")]
    string PassNight() => Pass(clock.UntilMidnight + TimeSpan.FromHours(8));

    [DebugAction("Speed of time", "1 is normal. Clocks on the wall don't go with it.")]
    void SetSpeed(double speed) => game.Clock.Scale = (float)Math.Clamp(speed, 0, 100);

    [DebugAction("Normal speed")]
    void SetNormalSpeed() => SetSpeed(1);

    [DebugAction("Six times as fast")]
    void SetHighSpeed() => SetSpeed(6);

    [DebugAction("Stand still")]
    void StandStill() => SetSpeed(0);

    /// <summary>A level is left at normal speed.</summary>
    public void PreDispose() => SetNormalSpeed();

    string Pass(TimeSpan time)
    {
        game.Application.Pause();
        tools.PassTime(time);
        game.Application.Resume();
        return $"{clock.LocalNow:ddd d MMM HH:mm}, day {visits.Day}, visit {visits.Number}";
    }
}
