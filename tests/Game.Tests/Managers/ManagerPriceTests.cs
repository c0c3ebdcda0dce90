using static Game.StationType;

namespace Game.Tests;

public class ManagerPriceTests
{
    [Fact]
    public void The_replay_buys_every_level_to_its_end()
    {
        for (var level = 0; level < Campaign.Levels.Count; level++)
        {
            using var game = new ManagersGame(level);
            var (balance, upgrades) = (game.Get<CoreLevelBalanceService>(), game.Get<MLevelUpgrades>().AllUpgrades);
            var replay = new CoefficientCalculator(balance, game.Get<CorePriceValueCalculator>(), upgrades);

            replay.CalculatePurchaseCoefficients(() => 7);

            Assert.All(replay.Stats.Stations.Values, station => Assert.Equal(
                (balance.BalanceConfig.MaxBuildingsLevel, balance.BalanceConfig.GetRenovationLevel(0) > 0),
                (station.UpgradedLevelNumber.Value, station.Renovated.Value)));
            Assert.All(replay.LevelUpgradeCoefficients.Concat(replay.UnlockPriceCoefficients.Skip(1)), coefficient => Assert.Equal(7, coefficient));
            Assert.Equal(1, replay.UnlockPriceCoefficients[0]);
            Assert.Equal(0, game.Stats.GetUnlockedBuildingAmount());
        }
    }

    [Fact]
    public void Prices_count_on_the_managers_that_stations_ask_for_not_on_those_the_player_has()
    {
        using var game = new ManagersGame(3);
        var (prices, asked) = (game.Get<CorePriceValueCalculator>(), game.Get<LevelBalanceService>().ManagerBalance);
        double Factor(int station, int level) =>
            prices.GetUpgradePrice(station, level).GetValue() / prices.GetUpgradePriceForManagerCalculation(station, level).GetValue();
        Assert.Equal(asked.GetManagerCoefficient(1, renovated: false), Factor(1, 50), .05);
        double[] standing = [asked.GetManagerCoefficient(0, renovated: false), asked.GetManagerCoefficient(1, renovated: false)];
        Assert.InRange(Factor(2, 0), standing.Min() * 1.01, standing.Max() * .99);
        var before = Costs();

        game.Stats.SetStationLevel(Toilet, 50);
        game.Stats.GetStat(Toilet).Renovated.Value = true;
        game.Hire("manager_legendary_1", 5, Toilet);
        Assert.Equal(asked.GetManagerCoefficient(1, renovated: true), Factor(1, 50), .05);
        game.Restart();
        Assert.Equal(before, Costs());

        SafeDouble[] Costs() => [.. game.Get<MLevelUpgrades>().AllUpgrades.Select(upgrade => upgrade.Cost)];
    }

    [Theory]
    [InlineData("before the manager has come", 1, 24, 1)]
    [InlineData("after he has come", 1, 25, 2)]
    [InlineData("for a player who meets managers later", 2, 25, 1)]
    public void On_the_first_level_prices_and_quest_money_grow_together(string _, int onboarding, int stationLevel, double factor)
    {
        using var game = new ManagersGame(0);
        game.Restart(save => save.SetInt(PrefKeys.NewManagerOnboardingAssigned, onboarding));
        game.Stats.SetStationLevel(GasStation, stationLevel);
        game.Stats.AddEmployee(GasStation, 0);

        Assert.Equal(factor, ((IStationPriceFactor)game.Get<ManagerCoefficientService>()).GetFactor(0, stationLevel));
        Assert.Equal(100 * factor, new Reward(RewardId.Money, RewardType.Money, 100, RewardSource.LevelQuest).GetAmount().GetValue(), 3);
        Assert.Equal(100, new Reward(RewardId.Money, RewardType.Money, 100, RewardSource.Investor).GetAmount().GetValue());
    }

    [Theory]
    [InlineData("one car takes the whole road", 1, 1, .5 / (5 + 3), .5 / (5 + 3))]
    [InlineData("one worker, and a queue that hides the road", 5, 1, 1.0 / (5 + 3), 2.5 / (3 * 5))]
    [InlineData("more workers than places", 10, 4, 2.0 / (5 + 3), 5.0 / (3 * 5))]
    [InlineData("nobody at work", 10, 0, 0, 0)]
    public void Income_is_estimated_from_places_workers_and_visitors(string _, int visitors, int workers, double servicesV4, double servicesDefault)
    {
        using var game = new ManagersGame(0);
        var (balance, incomes) = (game.Get<CoreLevelBalanceService>(), game.Get<IIncomeValueCalculator>());
        game.Stats.SetStationLevel(GasStation, 25);
        game.Stats.SetStationLevel(CarWash, 1);
        game.Stats.AddVisitors(visitors - game.Stats.VisitorAmount.CurrentValue);
        for (var i = 0; i < workers; i++)
            game.Stats.AddEmployee(GasStation, i);

        var calculator = new IncomePerSecondCalculator(balance.BalanceConfig, incomes, balance.Stations, game.Stats);

        Assert.Equal(servicesV4, calculator.GetIncomePerSecondV4(0).GetValue() / incomes.GetProfit(0, 25).GetValue(), 5);
        Assert.Equal(servicesDefault, calculator.GetIncomePerSecondDefault(0).GetValue() / incomes.GetProfit(0, 25).GetValue(), 5);
    }
}
