using Engine;
using Game;
using static Game.GameScreenScrollElementType;

namespace Gallery;

/// <summary>The screen that lies over the level, as it is and with more buttons than there is room for.</summary>
sealed class MainScreen : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<CoreGameScreen>((_, _) => { });
        yield return WindowExhibit.Of<CoreGameScreen>((screen, _) => Fill(screen), "busy-main-screen");
        yield return WindowExhibit.Of<SettingsPopup>();
        yield return WindowExhibit.Of<LevelLoadScreen>((sign, level) =>
        {
            level.Get<MUI>().GetWindow<GameScreen>().Hide(immediate: true);
            sign.Open(Campaign.Level(4));
            sign.PlayAsync(default).Detach();
        });
    }

    static void Fill(GameScreen screen)
    {
        Add(TimedOperation, Icon.Pickaxe, new(0x5CCBFF, 0x1E7FE0), "1d 4h");
        Add(GeneralLeaderboard, Icon.Trophy, new(0xB98AFF, 0x6E42D8), "09:32", "3");
        Add(ChestOffer, Icon.Chest, new(0xFFA05C, 0xE0571E), "FREE", "1");
        Add(StarterPackOffer, Icon.Gift, new(0xFF7A6A, 0xE0313E), "2h 10m");
        Add(BoxOffer, Icon.Key, new(0xFFD75C, 0xF0981E), "48m", "!");
        Add(Boosters, Icon.DoubleProfit, new(0x8BEA5C, 0x2FA83C), "24:10");
        Add(DailyChallenge, Icon.Quest, new(0xFFD75C, 0xF0981E), "5/8", "2");
        Add(DailyLoginReward, Icon.Calendar, new(0xFF9AB8, 0xE04A86), "DAY 6");
        Add(Piggy, Icon.PiggyBank, new(0x7FE0D0, 0x1E9C94), "FULL");

        void Add(GameScreenScrollElementType type, Sprite icon, Tones tones, string text, string badge = "") =>
            screen.ColumnOf(type).Add(new Sample(type, kit => kit.RoundEventButton(icon, tones, text, badge)));
    }

    sealed record Sample(GameScreenScrollElementType Type, Func<Kit, RoundButton> Make) : ISideButton
    {
        public RoundButton Build(Kit kit) => Make(kit);
    }
}
