using static Game.CalendarEventState;

namespace Events;

/// <summary>Invites players who know a game to its next run.</summary>
/// <param name="lessonEnded">The save key that the game's lesson sets at its end.</param>
sealed class GameInvitation<TPopup>(IMiniGame game, string? lessonEnded, MUI ui, Linker level) : IEventInvitation where TPopup : ActiveAnnouncePopup
{
    public LiveEvent? Event => game.Event;
    public bool IsReady => lessonEnded is null || PrefsManager.GetBool(lessonEnded);

    public AnnouncePopup Open(WindowOpenSource source)
    {
        var popup = ui.GetWindow<TPopup>();
        popup.Init(() => game.Event.State.CurrentValue == Active ? game.Event.SecondsLeft.CurrentValue : null, popup => Lead(popup).Detach());
        popup.SetNextOpenSource(source);
        popup.OpenByFade();
        return popup;
    }

    async Task Lead(AnnouncePopup popup)
    {
        popup.CloseByFade();
        await popup.WaitClosed(level.Token);
        // The event may have ended meanwhile.
        if (game.Event.Run is { IsActive: true })
            await game.EnterAsync();
    }
}

/// <summary>Opens a game for players who have a quest there.</summary>
sealed class GameGuide(IMiniGame game, GameEntry entry) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place != QuestPlace.None && place == entry.Quests && game.Event.State.CurrentValue == Active;

    public void ShowGuide(Quest quest) => game.EnterAsync().Detach();
}
