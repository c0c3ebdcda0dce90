using Offers;
using static Game.GameScreenScrollElementType;

namespace Gallery;

/// <summary>The screen that lies over the level, as it is and with more buttons than there is room for.</summary>
sealed class MainScreen : IExhibits
{
    static readonly Letter SampleLetter = new(
        "To whoever runs this pump:\n\nYou don't know me, but I know what happened to the last owner. Keep your eyes open, your tanks locked, " +
        "and your coffee away from the man on the black bike.\n\nThe rest is waiting in Red Canyon.", "Yours,\na friend");

    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<CoreGameScreen>((_, _) => { });
        yield return WindowExhibit.Of<CoreGameScreen>((screen, _) => Fill(screen), "busy-main-screen");
        yield return WindowExhibit.Of<MapPopup>();
        yield return new WindowExhibit(typeof(MapPopup), "map-ahead", level => ShowStop(level, 4));
        yield return new WindowExhibit(typeof(MapPopup), "map-behind", level => ShowStop(level, 0));
        yield return new WindowExhibit(typeof(MapPopup), "map-oregon", level => ShowStop(level, 1, at: 7));
        yield return new WindowExhibit(typeof(MapPopup), "map-arrival", level => ShowStop(level, 2, isNew: true));
        yield return new WindowExhibit(typeof(MapPopup), "map-california", level => ShowStop(level, 3, at: 15));
        yield return WindowExhibit.Of<NewLevelAnnouncementPopup>((popup, _) => popup.OpenByFade(StateName.Oregon));
        yield return WindowExhibit.Of<CoreGameScreen>((screen, _) => screen.Content.Add(new Kit().NewLevelAnnouncement(StateName.Oregon)), "new-state-banner");
        yield return WindowExhibit.Of<MailScreen>((screen, _) => screen.Open(SampleLetter));
        yield return WindowExhibit.Of<MailScreen>(Read, "letter-read");
        yield return WindowExhibit.Of<LevelLoadScreen>((sign, level) =>
        {
            level.Get<MUI>().GetWindow<GameScreen>().Hide(immediate: true);
            sign.Open(Campaign.Level(4));
            sign.PlayAsync(default).Detach();
        });
    }

    static void ShowStop(Scope level, int stop, int at = 2, bool isNew = false)
    {
        // The level has to begin first: otherwise the news of the third one would come.
        level.Get<Runtime>().Play(1);
        level.Get<GameStats>().SetLevelNumber(at);
        PrefsManager.SetInt(PrefKeys.OverallLevelNumber, at);
        PrefsManager.SetInt(PrefKeys.StateNumber, (int)Campaign.State(at));
        PrefsManager.SetInt(MapKeys.MapSeenLevel, isNew ? 0 : at);
        level.Get<MUI>().ShowWindowByFade<MapPopup>().Node.Find($"stop {stop + 1}")!.Require<Button>().Click();
    }

    static void Read(MailScreen screen, Scope level)
    {
        screen.Open(SampleLetter);
        level.Get<Runtime>().Play(1.2);
        screen.Node.All<Button>().Single().Click();
        level.Get<Runtime>().Play(8);
    }

    static void Fill(GameScreen screen)
    {
        Add(Operations, Icon.Pickaxe, new(0x5CCBFF, 0x1E7FE0), "1d 4h");
        Add(GeneralLeaderboard, Icon.Trophy, new(0xB98AFF, 0x6E42D8), "09:32", "3");
        Add(ChestOffer, Icon.Chest, new(0xFFA05C, 0xE0571E), "FREE", "1");
        Add(StarterPackOffer, Icon.Gift, new(0xFF7A6A, 0xE0313E), "2h 10m");
        Add(GameScreenScrollElementType.BoxOffer, Icon.Key, new(0xFFD75C, 0xF0981E), "48m", "!");
        Add(Boosters, Icon.DoubleProfit, new(0x8BEA5C, 0x2FA83C), "24:10");
        Add(DailyChallenge, Icon.Quest, new(0xFFD75C, 0xF0981E), "5/8", "2");
        Add(DailyLoginReward, Icon.Calendar, new(0xFF9AB8, 0xE04A86), "DAY 6");
        Add(Piggy, PiggyIcons.PiggyBank, new(0x7FE0D0, 0x1E9C94), "FULL");

        void Add(GameScreenScrollElementType type, Sprite icon, Tones tones, string text, string badge = "") =>
            screen.ColumnOf(type).Add(new Sample(type, kit => kit.RoundEventButton(icon, tones, text, badge)));
    }

    sealed record Sample(GameScreenScrollElementType Type, Func<Kit, RoundButton> Make) : ISideButton
    {
        public RoundButton Build(Kit kit) => Make(kit);
    }
}
