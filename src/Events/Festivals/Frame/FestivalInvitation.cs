namespace Events;

/// <summary>Invites whoever knows what a festival is.</summary>
abstract class FestivalInvitation<TPopup>(IFestival festival, MUI ui) : IEventInvitation where TPopup : ActiveAnnouncePopup
{
    public LiveEvent Event => festival.Event;
    public bool IsReady => PrefsManager.HasKey(FestivalKeys.LessonEnded);

    public AnnouncePopup Open()
    {
        var popup = ui.GetWindow<TPopup>();
        popup.Init(() => Event.State.CurrentValue == CalendarEventState.Active ? Event.SecondsLeft.CurrentValue : null, popup =>
        {
            popup.CloseByFade();
            festival.EnterAsync().Detach();
        });
        popup.OpenByFade();
        return popup;
    }
}
