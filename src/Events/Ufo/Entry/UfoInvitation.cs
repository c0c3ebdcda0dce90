namespace Events;

/// <summary>Invites whoever knows the visitors already. The first time, the lesson does.</summary>
sealed class UfoInvitation(UfoPass pass, MUI ui) : IEventInvitation
{
    public LiveEvent Event => pass.Event;
    public bool IsReady => PrefsManager.HasKey(UfoKeys.LessonEnded);

    public AnnouncePopup Open()
    {
        var popup = ui.GetWindow<UfoActiveAnnouncePopup>();
        popup.Init(() => Event.State.CurrentValue == CalendarEventState.Active ? Event.SecondsLeft.CurrentValue : null, popup =>
        {
            popup.CloseByFade();
            pass.EnterAsync().Detach();
        });
        popup.OpenByFade();
        return popup;
    }
}

public sealed class UfoActiveAnnouncePopup : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(UfoScene.Alone, new(0x1A1260, 0x5A38C8), new(0x5A46C8, 0x34267E), 0x1F6A3A, "ufo_poster", "ufo_invitation", "announce_enter"));
}
