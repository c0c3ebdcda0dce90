using static Game.CalendarEventState;

namespace Events;

/// <summary>The ways into a game that all games have.</summary>
static class GameEntry
{
    /// <summary>Answers the game's button at the side of the main screen: in while it is on, a word about it before.</summary>
    public static void Open<TSoon>(this IMiniGame game, MUI ui) where TSoon : ComingSoonPopup
    {
        if (game.Event.State.CurrentValue == Active)
            game.EnterAsync().Detach();
        else if (game.Event.State.CurrentValue == StartingSoon)
        {
            var popup = ui.GetWindow<TSoon>();
            popup.Initialize(() => game.Event.State.CurrentValue == StartingSoon ? game.Event.SecondsLeft.CurrentValue : null);
            popup.OpenByFade();
        }
    }
}

/// <summary>Invites whoever knows a game already into its next run. The first time, its lesson does.</summary>
/// <param name="lessonEnded">The key that says so.</param>
sealed class GameInvitation<TPopup>(IMiniGame game, string lessonEnded, MUI ui, Linker level) : IEventInvitation where TPopup : ActiveAnnouncePopup
{
    public LiveEvent? Event => game.Event;
    public bool IsReady => PrefsManager.HasKey(lessonEnded);

    public AnnouncePopup Open()
    {
        var popup = ui.GetWindow<TPopup>();
        popup.Init(() => game.Event.State.CurrentValue == Active ? game.Event.SecondsLeft.CurrentValue : null, popup => Lead(popup).Detach());
        popup.OpenByFade();
        return popup;
    }

    async Task Lead(AnnouncePopup popup)
    {
        popup.CloseByFade();
        await popup.WaitClosed(level.Token);
        await game.EnterAsync();
    }
}
