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
        yield return WindowExhibit.Of<CoreGameScreen>(ShowFaces, "event-buttons");
    }

    static void ShowFaces(GameScreen screen, Scope level)
    {
        Add(BoardGame, Icon.Dice, CalendarEventState.Active);
        Add(CardMadness, Icon.Cards, CalendarEventState.StartingSoon);
        Add(GoldRush, Icon.Pickaxe, CalendarEventState.Active).IsCompleted = true;
        Add(GameScreenScrollElementType.Victor, Icon.Target, CalendarEventState.Locked);
        Add(GeneralLeaderboard, Icon.Trophy, CalendarEventState.Inactive).HasPrize = true;
        Add(Bbq, Icon.Wheel, CalendarEventState.Locked, isKnown: false);

        OpenEventButton Add(GameScreenScrollElementType type, Sprite icon, CalendarEventState state, bool isKnown = true)
        {
            var gate = level.Get<FeatureGates>().Of($"sample-{type}");
            gate.Announce();
            if (isKnown)
                gate.Open();
            var live = new LiveEvent(new("", ConcreteCalendarEventType.None, gate.Name, new("", "", "")), gate, level.Get<LiveOpsService>());
            live.Show(state, null, 93_784);
            var button = new OpenEventButton(live, type, icon, Tones.Sky);
            screen.ColumnOf(type).Add(button);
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
