using Engine;
using Events;
using Game;

namespace Robot;

/// <summary>Shows somebody a live event from its first minute to its goodbye, and the run after that. Whoever strays is led back.</summary>
sealed class EventTour(GameHost game, string name, double minutes)
{
    /// <summary>Seconds beside the event after which he is led back.</summary>
    const double Astray = 20;

    readonly double _half = game.Runtime.Clock.UnscaledTime + minutes * 30, _goodbye = minutes * 6;
    double _seenAt = game.Runtime.Clock.UnscaledTime, _thereAt;
    int _run;

    /// <summary>Minutes that he has spent in the event's world or on its page, in the first run and in the second.</summary>
    public double[] There { get; } = new double[2];

    /// <summary>Begins the event. A player who is in the world of another one goes home first.</summary>
    public static EventTour Begin(GameHost game, string name, double minutes)
    {
        if (game.Level!.Get<LevelEvents>().Here is not null)
        {
            game.Level!.Get<MSceneLoader>().ReturnFromLevelEventLevel();
            game.EnterLevel();
        }
        GameDrill.Begin(game, game.Level!.Get<EventCalendar>().Events.Single(live => live.Definition.ExternalId == name));
        return new(game, name, minutes);
    }

    /// <summary>Called after each thing that he does.</summary>
    public void Guide()
    {
        var (level, now) = (game.Level!, game.Runtime.Clock.UnscaledTime);
        var (ui, world, passed) = (level.Get<MUI>(), level.Get<LevelEvents>().All.FirstOrDefault(one => one.ExternalId == name), now - _seenAt);
        _seenAt = now;
        if (world is not null ? level.Get<LevelEvents>().Here == world : ui.OpenedWindows.Any(window => window is GamePage or LeaderboardScreen))
        {
            There[_run] += passed / 60;
            _thereAt = now;
        }
        // The calendar of an event's world doesn't know events that are played on the highway.
        if (level.Get<EventCalendar>().Events.FirstOrDefault(live => live.Definition.ExternalId == name) is not { } live
            || game.Root!.Get<LiveOpsService>().Provider?.Event is not { } calendar)
            return;
        var isOn = live.State.CurrentValue == CalendarEventState.Active;
        if (_run == 0 && now > _half)
        {
            if (isOn)
                calendar.EndAsync(live.Run!).Detach();
            _run = 1;
        }
        else if (_run == 1 && !isOn && now > _half + _goodbye)
            calendar.BeginAsync(name).Detach();
        else if (isOn && now > _thereAt + Astray && ui.OpenedWindows is [GameScreen] && !level.Get<QueuedEventsController>().HasCurrentEvent)
        {
            _thereAt = now;
            if (world is not null)
                level.Find<LevelEventEntry>()?.Enter(world).Detach();
            else
                level.All<IMiniGame>().FirstOrDefault(game => game.Event == live)?.EnterAsync().Detach();
        }
    }
}
