using Gallery;
using static Game.GameScreenScrollElementType;

namespace Events;

/// <summary>Invitations and announcements of live events, with a made-up event.</summary>
sealed class EventExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<SamplePoster>((popup, _) =>
        {
            popup.Init(() => 259_200, popup => popup.CloseByFade());
            popup.OpenByFade();
        }, nameof(ActiveAnnouncePopup));
        yield return WindowExhibit.Of<SampleComingSoon>((popup, _) =>
        {
            popup.Initialize(() => 93_784);
            popup.OpenByFade();
        }, nameof(ComingSoonPopup));
        yield return WindowExhibit.Of<CoreGameScreen>(ShowFaces, "event-buttons");
    }

    static void ShowFaces(GameScreen screen, Scope level)
    {
        Add(BoardGame, Icon.Dice, CalendarEventState.Active);
        Add(CardMadness, Icon.Cards, CalendarEventState.StartingSoon);
        Add(GoldRush, Icon.Pickaxe, CalendarEventState.Active).IsCompleted = true;
        Add(GameScreenScrollElementType.Victor, Icon.Target, CalendarEventState.Locked);
        Add(GeneralLeaderboard, Icon.Trophy, CalendarEventState.Inactive).HasPrize = true;
        Add(Operations, Icon.Trophy, CalendarEventState.Inactive).IsCounting = true;
        var offline = Add(GameScreenScrollElementType.LevelEvents, Icon.Flag, CalendarEventState.Inactive);
        (offline.IsCounting, offline.IsKnown) = (true, false);
        Add(Bbq, Icon.Wheel, CalendarEventState.Locked, isKnown: false);

        OpenEventButton Add(GameScreenScrollElementType type, Sprite icon, CalendarEventState state, bool isKnown = true)
        {
            var gate = level.Get<FeatureGates>().Of($"sample-{type}");
            gate.Announce();
            if (isKnown)
                gate.Open();
            var live = new LiveEvent(new("", ConcreteCalendarEventType.None, gate.Name, new("", "", "")), gate, level.Get<LiveOpsService>(), level.Get<MAnalytics>());
            live.Show(state, null, 93_784);
            var button = new OpenEventButton(type, Tones.Sky, (live, () => icon));
            screen.ColumnOf(type).Add(button);
            return button;
        }
    }

    sealed class SamplePoster : ActiveAnnouncePopup
    {
        public override string WindowType => "GoldRushActiveAnnouncePopup";

        protected override Node Build(Kit kit) => Poster(kit, new(Herd, new(0x49B8FF, 0xFFE2A8), new(0xD9772E, 0x9C4A1A), 0x5A2408, "TURKEY TROT", "They run. You watch.", "announce_enter")
        {
            Prizes = [.. new Reward[] { new(RewardId.CurrencyGem, RewardType.Currency, 60), new(RewardId.ChestEpic, RewardType.Chest, 1) }.Select(prize => kit.RewardPreview(prize, 190).Node)],
        });

        static ModelView Herd() => new(new Node("herd")
        {
            new Prop("meadow", mesh => mesh.Cylinder(new(0, -.5f, -4), 14, .5f, 0x8CC152, sides: 40)).Standing(),
            ThanksgivingModels.Disguised.Standing(), ThanksgivingModels.Harvest.Standing().At(0, 0, -3.2f).Scaled(1.3f), ThanksgivingModels.Centerpiece.Standing().At(-.2f, 0, 2.2f),
        }) { Pitch = 12, Width = 6, Middle = new(0, 2.1f, 0), Detail = 1 };
    }
}
