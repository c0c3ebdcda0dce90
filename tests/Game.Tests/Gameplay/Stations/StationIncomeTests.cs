using R3;
using Robot;

namespace Game.Tests;

public class StationIncomeTests
{
    static readonly LevelPlan Plan = new("income", Land.Nevada,
        [new(StationType.GasStation, RoadSide.West, 0), new(StationType.Toilet, RoadSide.East, 0), new(StationType.Burgers, RoadSide.West, 1)]);

    [Theory, InlineData(1), InlineData(2), InlineData(4)]
    public void Businesses_without_workers_never_keep_all_customers(int visitors)
    {
        using var drill = new BusinessDrill(Plan);
        drill.OpenAll(level: 1, workers: 0, visitors);
        drill.Game.Play(30);
        drill.Stats.AddEmployee(StationType.GasStation, 0);
        drill.OpenAll(level: 1, workers: 0, visitors);
        for (var minute = 0; minute < 8; minute++)
        {
            drill.Game.Play(60);
            Assert.NotEmpty(drill.Businesses[0].Safe.Pins);
            drill.TapPins();
        }
    }

    [Fact]
    public void Money_is_services_times_their_price_however_it_is_collected()
    {
        var save = new MemoryStore();
        var expected = 0d;
        using (var drill = new BusinessDrill(Plan, save: save))
        {
            drill.OpenAll(level: 25, workers: 2, visitors: 8);
            drill.Services.Get<StationProcessor>().IncomeGranted.Subscribe(served =>
            {
                var stat = served.Station.Building.Building.Stat;
                expected += stat.UpgradedLevelNumber.Value * stat.ProfitMultiplier.Value * drill.Stats.AllProfitMultiplier.CurrentValue;
            });
            // The gas station is tapped, the toilet collects by itself, and at the end the burgers wait.
            drill.Stats.GetStat(StationType.Toilet).AutoCollect.Value = true;
            for (var minute = 0; minute < 30; minute++)
            {
                if (minute == 10)
                    drill.Stats.MultiplyStationProfit(StationType.Toilet, 2);
                if (minute == 20)
                    drill.Stats.MultiplyAllProfit(1.5f);
                drill.Game.Play(60);
                drill.TapPins();
            }
            drill.Game.Play(30);
            Assert.NotEmpty(drill.Businesses[2].Safe.Pins);
            Assert.True(drill.Stats.CurrentAmount < expected);
        }

        using var again = new BusinessDrill(Plan, save: save);
        Assert.Equal(expected, again.Stats.CurrentAmount, 6);
    }

    [Fact]
    public void The_books_of_a_real_level_agree_with_a_manager_at_work()
    {
        using var drill = new MoneyDrill(level: 2);

        drill.Play(minutes: 10);

        Assert.True(drill is { Tapped: > 0, Managed: > 0, Left: > 0 });
        Assert.Equal(1, drill.Money / drill.Expected, 12);
    }

    [Fact]
    public void What_a_car_pays_is_never_written_smaller_to_fit()
    {
        using var game = new Runtime();
        var level = game.Scenes.Active.Add(new Node("level"));
        IncomeParticle.Play(level, LocalMoney.Dollars.Write(new(1.23e14)), default);
        var amount = level.All<Label>().Single();
        Assert.InRange(amount.PreferredWidth, 100, amount.Rect.Width);
    }
}
