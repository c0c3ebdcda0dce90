using Gallery;

namespace Events;

/// <summary>What all events with a level of their own show, and the poster of each.</summary>
sealed class LevelEventExhibits : IExhibits
{
    const string Place = "swamp";

    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<LevelEventGameScreen>((_, _) => { }, @event: Place);
        yield return WindowExhibit.Of<LevelEventTimeoutScreen>(@event: Place);
        yield return WindowExhibit.Of<LevelEventNoInternetBlocker>(@event: Place);
        foreach (var type in Enum.GetValues<LevelEventType>().Where(type => type is not (LevelEventType.None or LevelEventType.Dynamic)))
            yield return new WindowExhibit(typeof(LevelEventMainScreen), $"{nameof(LevelEventMainScreen)}-{type}", level =>
                level.Get<LevelEventEntry>().Invite(level.Get<LevelEvents>().All.First(one => one.Type == type)).Init(() => 259_200, poster => poster.CloseByFade()));
    }
}
