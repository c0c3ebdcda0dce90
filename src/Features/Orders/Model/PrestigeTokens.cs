using R3;

namespace Features;

/// <summary>What levels can ask for before they let the player go. Only fuel orders pay it, so no level asks for it before the player has met them.</summary>
public sealed class PrestigeTokens : ILevelUpCondition
{
    readonly BalanceProvider _tokens;
    readonly int _price, _place;
    readonly MUI _ui;
    readonly Signpost _signpost;
    readonly Linker _level;
    bool _isWayShown;

    public PrestigeTokens(OrdersActivator activator, FuelOrdersBalanceProvider balance, GameStats stats, MRemoteConfig remote, MUI ui, Signpost signpost, Linker level)
    {
        (_ui, _signpost, _level) = (ui, signpost, level);
        AreInUse = activator.IsActive && remote.GetBooleanValue("rep_currency_requirement");
        (_tokens, _place) = (stats.Get(RewardId.CurrencyPrestigeToken), stats.LevelNumber);
        _price = AreInUse && activator.AreOrdersOpen ? balance.Data.LevelUpTokens.GetPrice(stats.OverallLevelNumber) : 0;
        Progress = level.Own(_tokens.Balance.Select(amount => new LevelUpProgress(Math.Min(amount, _price), _price)).ToReadOnlyReactiveProperty());
    }

    /// <summary>At least one level asks for tokens.</summary>
    public bool AreInUse { get; }

    public ReadOnlyReactiveProperty<LevelUpProgress> Progress { get; }
    public Sprite Icon => OrderPapers.Token;
    public string Text => "orders_tokens_wanted".Localized(_price);
    public bool IsAsked => _price > 0;

    public void Pay() => _tokens.Spend(_price, new("level_up", detail: $"{_place}"));

    public void ShowWay()
    {
        if (!_isWayShown)
            LeadToOrders().Detach();
    }

    /// <summary>An arrow stands at the way to the cellar, until the player has been there.</summary>
    async Task LeadToOrders()
    {
        _isWayShown = true;
        var column = _ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.FuelOrders);
        using (_signpost.PointAt(() => _ui.OpenedWindows is [GameScreen] ? column.FindWayTo(GameScreenScrollElementType.FuelOrders) : null))
            await Wait.Until(() => _ui.Open<OrdersScreen>() is not null, _level.Token);
        _isWayShown = false;
    }
}
