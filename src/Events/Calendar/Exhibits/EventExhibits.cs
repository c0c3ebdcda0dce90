using Gallery;
using static Game.GameScreenScrollElementType;

namespace Events;

/// <summary>How live events call for the player, with a made-up event.</summary>
sealed class EventExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<SampleInvitation>((popup, _) =>
        {
            popup.Init(() => 93_784, popup => popup.CloseByFade());
            popup.OpenByFade();
        }, nameof(ActiveAnnouncePopup));
        yield return WindowExhibit.Of<SampleComingSoon>((popup, _) =>
        {
            popup.Initialize(() => 93_784);
            popup.OpenByFade();
        }, nameof(ComingSoonPopup));
        yield return WindowExhibit.Of<SampleFarewell>(name: nameof(EndAnnouncePopup));
        yield return WindowExhibit.Of<CoreGameScreen>((screen, _) => ShowFaces(screen), "event-buttons");
    }

    static void ShowFaces(GameScreen screen)
    {
        Add(BoardGame, Icon.Dice, button => button.UpdateView(CalendarEventState.Active));
        Add(CardMadness, Icon.Cards, button => button.UpdateView(CalendarEventState.StartingSoon));
        Add(GoldRush, Icon.Pickaxe, button => button.SwitchToCompleted());
        Add(GameScreenScrollElementType.Victor, Icon.Target, button => button.SetHookView());
        Add(DailyChallenge, Icon.Trophy, button => button.SetRewardView()).UpdateNotification(true);
        Add(LuckySpin, Icon.Wheel, button => button.LockForTutorial());

        OpenEventButton Add(GameScreenScrollElementType type, Sprite icon, Action<OpenEventButton> dress)
        {
            var button = new OpenEventButton(type, icon, Tones.Sky);
            screen.ColumnOf(type).Add(button);
            button.SetActive(true);
            dress(button);
            button.UpdateTimer(93_784);
            return button;
        }
    }

    sealed class SampleInvitation : ActiveAnnouncePopup
    {
        public override string WindowType => "GoldRushActiveAnnouncePopup";

        protected override Node Build(Kit kit) =>
            Invitation(kit, "GOLD RUSH", HeaderLook.Gold, kit.Icon(Icon.Pickaxe, 420), "Somebody found something shiny behind the car wash. Bring a shovel.");
    }

    sealed class SampleFarewell : EndAnnouncePopup
    {
        public override string WindowType => "ChallengeEndAnnouncePopup";

        protected override Node Build(Kit kit) => Farewell(kit, "GOLD RUSH", HeaderLook.Purple, kit.Icon(Icon.Trophy, 420),
            kit.Paragraph("The hole is closed. This is your share."), kit.RewardPreview(new(RewardId.CurrencyGem, RewardType.Currency, 120), 300));
    }
}
