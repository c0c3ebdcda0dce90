using Engine;

namespace Game.Tests;

public class LevelEventBalanceTests
{
    static readonly StationId[] Stations = [StationType.TankSlalom, StationType.TankBridge];

    const string Document = """
        {"_cfV":7,"_cdV":0,"_stM":50,"_mxB":60,"_initSt":[10,25,60],"_stages":[1,25],"_a":10,"_b":0.1,"_c":0,"_addC":[1,20],"_unlockPrices":["5","1.5K"],
         "_starMult":[0,10,25],"_balP":[{"_s":2,"_m":[5,2,3]},{"_s":40,"_m":[5,2,3]}],"_durs":[{"_k":26,"_v":4},{"_k":27,"_v":6}],"_minInvstr":300,
         "_lvlUpg":[{"Type":4,"CostStr":"3","Par0":"TankSlalom"}],"_stDel":120,"_inv":[{"_g":3,"_a":5,"_c":20}]}
        """;

    [Fact]
    public void Income_leaps_where_the_document_says_and_prices_differ_by_station()
    {
        var balance = LevelEventBalanceConfig.Read(Document, Stations);
        var (prices, incomes) = (new LevelEventPriceValueCalculator(balance), new LevelEventIncomeValueCalculator(balance));

        Assert.Equal([0, 18, 40, 300], new[] { 0, 9, 10, 25 }.Select(level => incomes.GetProfit(0, level).GetValue()));
        Assert.Equal([1, 2, 1], new[] { 0, 10, 11 }.Select(level => incomes.GetAutoMultiplierForLevel(0, level)));
        Assert.Equal([5, 11, 1500, 220], new[] { (0, 0), (0, 1), (1, 0), (1, 1) }.Select(step => prices.GetUpgradePrice(step.Item1, step.Item2).GetValue()));
    }

    [Theory]
    [InlineData("_cdV\":0", "_cdV\":-1")]
    [InlineData("\"_k\":27", "\"_k\":28")]
    [InlineData("\"Par0\":\"TankSlalom\"", "\"Par0\":\"TankHellPit\"")]
    [InlineData("{\"_cfV\"", "\"_cfV\"")]
    public void A_broken_or_incomplete_document_is_refused(string part, string instead) =>
        Assert.Throws<InvalidDataException>(() => LevelEventBalanceConfig.Read(Document.Replace(part, instead), Stations));
}
