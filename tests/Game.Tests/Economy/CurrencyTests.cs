namespace Game.Tests;

public sealed class CurrencyTests : IDisposable, IStartBalance, ISpendLog
{
    readonly SavedGame _game = new();
    readonly List<string> _log = [];

    public void Dispose() => _game.Dispose();

    RewardId IStartBalance.RewardId => RewardId.Fuel;
    int IStartBalance.Amount => 20;

    void ISpendLog.OnSpend(string type, float amount, float balance, string source, string sourceDetail) =>
        _log.Add($"{type} {amount} for {source}/{sourceDetail}, {balance} left");

    void ISpendLog.OnUntrackedSpend(string type, float amount) => _log.Add($"{type} {amount}");

    void ISpendLog.OnGemsPayment(string cause, int price, string itemType, string itemId, double itemAmount, int sale) =>
        _log.Add($"{price} gems for {itemType}/{itemId}");

    GameStats Start() => new([this], [this]);

    [Fact]
    public void Balances_survive_a_restart()
    {
        var stats = Start();
        stats.Get(RewardId.CurrencyBourbon).Add(30);
        stats.Get(RewardId.CurrencyGem).Add(5);
        stats.Get(RewardId.Fuel).Spend(3);
        stats.CurrencyStats.SetCache(RewardId.CurrencyHammer, 4);

        stats = Start();

        Assert.Equal(30, stats.Get(RewardId.CurrencyBourbon).CurrentAmount);
        Assert.Equal(5, stats.Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal(17, stats.Get(RewardId.Fuel).CurrentAmount);
        Assert.Equal(4, stats.CurrencyStats.GetCache(RewardId.CurrencyHammer));
        Assert.Equal(0, stats.Get(RewardId.CurrencyHammer).CurrentAmount);
    }

    [Fact]
    public void Spending_takes_what_there_is_but_never_too_many_gems()
    {
        var stats = Start();
        var (bourbon, gems) = (stats.Get(RewardId.CurrencyBourbon), stats.Get(RewardId.CurrencyGem));
        bourbon.Add(30);
        gems.Add(30);

        bourbon.Spend(50);
        gems.Spend(50);
        gems.Spend(-1);
        gems.Add(-1);
        Assert.Equal((0, 30), (bourbon.CurrentAmount, gems.CurrentAmount));

        var chests = 0;
        Assert.False(gems.TryPay(31, new("shop", detail: "chest"), () => chests++));
        Assert.True(gems.TryPay(30, new("shop", detail: "chest"), () => chests++));
        Assert.Equal((0, 1), (gems.CurrentAmount, chests));
        Assert.Equal(["bourbon 30", "gems 30 for shop/chest, 0 left", "30 gems for shop/chest"], _log);
    }

    [Fact]
    public void A_cleared_currency_begins_anew_for_those_who_hold_it()
    {
        var stats = Start();
        var fuel = stats.Get(RewardId.Fuel);
        fuel.Add(100);

        stats.CurrencyStats.ClearStatsWithRelatedTo([RewardId.Fuel]);
        Assert.Equal(20, fuel.CurrentAmount);

        fuel.Add(1);
        Assert.Equal(21, Start().Get(RewardId.Fuel).CurrentAmount);
    }

    [Fact]
    public void Endless_tickets_are_not_used_up()
    {
        var stats = Start();
        stats.SetOldBigBossMode();
        stats.Get(RewardId.CurrencyAdTicket).Spend(1);
        Assert.Equal(1, stats.Get(RewardId.CurrencyAdTicket).CurrentAmount);
    }
}
