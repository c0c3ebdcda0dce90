using static Game.CalendarEventState;

namespace Events;

/// <summary>Invites whoever knows a game already into its next run.</summary>
sealed class GameInvitation<TPopup>(IMiniGame game, GameEntry entry, MUI ui, Linker level) : IEventInvitation where TPopup : ActiveAnnouncePopup
{
    public LiveEvent? Event => game.Event;
    public bool IsReady => entry.LessonEnded is null || PrefsManager.HasKey(entry.LessonEnded);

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

/// <summary>Takes whoever has a quest in a game there.</summary>
sealed class GameGuide(IMiniGame game, GameEntry entry) : IQuestGuide
{
    public bool LeadsTo(QuestPlace place) => place != QuestPlace.None && place == entry.Quests && game.Event.State.CurrentValue == Active;

    public void ShowGuide(Quest quest) => game.EnterAsync().Detach();
}
