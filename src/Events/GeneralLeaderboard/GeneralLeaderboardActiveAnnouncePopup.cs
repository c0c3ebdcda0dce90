namespace Events;

/// <summary>A new race begins: what there is to win. A tap on a chest tells what is in it.</summary>
public sealed class GeneralLeaderboardActiveAnnouncePopup : ActiveAnnouncePopup
{
    GeneralRace _race;
    ChestInfoPresenter _chests;

    void Construct(GeneralRace race, ChestInfoPresenter chests) => (_race, _chests) = (race, chests);

    protected override Node Build(Kit kit)
    {
        var chests = kit.Row(30);
        foreach (var chest in _race.Prizes.Select(prize => prize.Chest).Where(chest => chest != LootBoxType.none).Distinct())
        {
            var (button, icon) = (kit.TapArea().Sized(290, 250), kit.Icon(chest.GetBoxData().Look.Icon, 230));
            button.Clicked += () => _chests.ShowPopup(chest);
            button.ShrinkWhilePressed(icon, .92f);
            chests.With(button.With(icon));
        }
        var popup = Invitation(kit, "general_leaderboard_title", HeaderLook.Purple, kit.Icon(Icon.Trophy, 420), "general_leaderboard_invitation");
        var body = popup.Panel.Node.All<ColumnLayout>().Last(column => column.Node.Parent == popup.Panel.Node);
        body.With(chests);
        chests.Node.SiblingIndex = 1;
        return popup;
    }
}

/// <summary>Invites whoever has been taught what the race is about.</summary>
sealed class GeneralLeaderboardInvitation(GeneralRace race, MUI ui) : IEventInvitation
{
    public LiveEvent Event => race.Event;

    public bool IsReady =>
        PrefsManager.HasKey(GeneralLeaderboardKeys.GeneralLeaderboardFirstEventTutorialEnded) && race.Board.Results.State.CurrentValue != ResultState.Ready;

    public AnnouncePopup Open()
    {
        var popup = ui.GetWindow<GeneralLeaderboardActiveAnnouncePopup>();
        popup.Init(() => race.IsOn ? race.Event.SecondsLeft.CurrentValue : null, popup => popup.CloseByFade());
        popup.OpenByFade();
        return popup;
    }
}
