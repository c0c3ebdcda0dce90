using Events;

namespace Gallery;

/// <summary>The page of a mini-game, opened without the game.</summary>
static class GameExhibit
{
    static readonly IReadOnlyDictionary<RewardId, int> Purse = new Dictionary<RewardId, int>
    {
        [RewardId.CurrencyGoldNugget] = 1240, [RewardId.CurrencyDrill] = 7, [RewardId.Fuel] = 240, [RewardId.CurrencyCardMadnessToken] = 30, [RewardId.CurrencyShovel] = 14,
    };

    /// <summary>A page on which nothing moves.</summary>
    /// <param name="models">Builds the models that the game builds before it opens the page.</param>
    public static Exhibit Page<T>(string name, Func<object> models, Action<T> show) where T : GamePage =>
        new WindowExhibit(typeof(T), name, level => Enter(level, show)) { Models = _ => models() };

    /// <summary>A page on which a show plays.</summary>
    public static Exhibit Show<T>(string name, Func<T, Task> play) where T : GamePage =>
        new LevelExhibit("games", name, level => Enter<T>(level, page => play(page).Detach()));

    /// <summary>Opens the page as soon as no other window is open.</summary>
    static void Enter<T>(Scope level, Action<T> show) where T : GamePage
    {
        foreach (var (token, amount) in Purse)
            level.Get<GameStats>().Get(token).SetAtLeast(amount);
        var page = level.Get<MUI>().GetWindow<T>();
        page.Enter(hoursLeft: 30, () => show(page));
    }

    /// <param name="show">Shows something on the page, as soon as it is open.</param>
    public static void Enter(this GamePage page, double hoursLeft, Action show)
    {
        page.Time.Text = TimeSpan.FromHours(hoursLeft).FormatTimeEV4Max2();
        page.BaseOpened += Begin;
        page.OpenByFade();

        void Begin(Game.Window _)
        {
            page.BaseOpened -= Begin;
            show();
        }
    }
}
