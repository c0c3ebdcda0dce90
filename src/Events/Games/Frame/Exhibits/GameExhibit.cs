using Engine;
using Events;
using Game;

namespace Gallery;

/// <summary>The page of a mini-game, opened by nobody but the gallery.</summary>
static class GameExhibit
{
    static readonly IReadOnlyDictionary<RewardId, int> Purse = new Dictionary<RewardId, int>
    {
        [RewardId.CurrencyGoldNugget] = 1240, [RewardId.CurrencyDrill] = 7, [RewardId.Fuel] = 240, [RewardId.CurrencyCardMadnessToken] = 30, [RewardId.CurrencyShovel] = 14,
    };

    /// <summary>At rest.</summary>
    /// <param name="models">Builds what the game has built before it opens the page.</param>
    public static Exhibit Page<T>(string name, Func<object> models, Action<T> show) where T : GamePage =>
        new WindowExhibit(typeof(T), name, level => Enter(level, show)) { Models = _ => models() };

    /// <summary>In motion.</summary>
    public static Exhibit Show<T>(string name, Func<T, Task> play) where T : GamePage =>
        new LevelExhibit("games", name, level => Enter<T>(level, page => play(page).Detach()));

    /// <summary>As soon as the screen is free.</summary>
    static void Enter<T>(Scope level, Action<T> show) where T : GamePage
    {
        foreach (var (token, amount) in Purse)
            level.Get<GameStats>().Get(token).SetAtLeast(amount);
        var page = level.Get<MUI>().GetWindow<T>();
        page.Enter(hoursLeft: 30, () => show(page));
    }

    /// <param name="show">Lays out what is to be seen, as soon as the page stands.</param>
    public static void Enter(this GamePage page, double hoursLeft, Action show)
    {
        page.Time.Text = TimeSpan.FromHours(hoursLeft).FormatTimeShort();
        page.BaseOpened += Begin;
        page.OpenByFade();

        void Begin(Game.Window _)
        {
            page.BaseOpened -= Begin;
            show();
        }
    }
}
