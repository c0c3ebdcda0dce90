namespace Events;

/// <summary>The way from the highway into the level of an event.</summary>
public sealed class LevelEventEntry(LevelEvents events, LevelEventEnding ending, MSceneLoader loader, MUI ui, Linker level)
{
    /// <summary>Nobody is let in during so many seconds before the end, since he would see nothing else.</summary>
    const double LastEntry = 30;

    /// <summary>The event whose invitation opens next.</summary>
    internal LevelEvent? Invited { get; private set; }

    public ActiveAnnouncePopup Invite(LevelEvent wanted, WindowOpenSource source)
    {
        Invited = wanted;
        var (live, poster) = (events.Of(wanted), ui.GetWindow<LevelEventMainScreen>());
        live.MarkAnnounced();
        poster.Init(() => live.State.CurrentValue == CalendarEventState.Active ? live.SecondsLeft.CurrentValue : null, _ => Enter(wanted).Detach());
        poster.SetNextOpenSource(source);
        poster.OpenByFade();
        return poster;
    }

    /// <summary>Joins the event and loads its level, or tells the player why he can't.</summary>
    public async Task Enter(LevelEvent wanted)
    {
        var live = events.Of(wanted);
        if (live.State.CurrentValue != CalendarEventState.Active || live.SecondsLeft.CurrentValue < LastEntry)
            ui.ShowWindowByFade<ConnectionPopup>().SetTimeoutState();
        else
        {
            ending.MakeRoomFor(wanted);
            if (await ui.Ask(live.EnterAsync(), isJoined => !isJoined, level.Token))
                loader.LoadLevelEventLevel(wanted);
        }
    }
}
