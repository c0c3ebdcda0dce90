using R3;
using static Game.StationType;

namespace Features.Tests;

/// <summary>The player's cars among all others on the road.</summary>
public class AutoparkTrafficTests
{
    const string Rusty = "rusty_67", Voltina = "strongbox", Comet = "high_roller";

    // Chances of .08, .07 and .06 come to .21, which the cap allows. On level 30 they come to .384, and each is a little smaller.
    [Theory]
    [InlineData(1, false, GasStation, .07, Rusty)]
    [InlineData(1, false, GasStation, .13, Comet)]
    [InlineData(1, false, GasStation, .15, null)]
    [InlineData(1, false, ChargingStation, .06, Voltina)]
    [InlineData(1, false, ChargingStation, .08, null)]
    [InlineData(1, false, Toilet, .14, Voltina)]
    [InlineData(30, false, GasStation, .1, Rusty)]
    [InlineData(30, false, GasStation, .11, Comet)]
    [InlineData(1, true, GasStation, .99, Rusty)]
    [InlineData(1, true, Toilet, .03, Voltina)]
    public void A_car_comes_by_chance_and_only_for_what_it_can_use(int level, bool isRustyCalled, StationType station, double draw, string? expected)
    {
        using var player = new Newcomer(CarCollector.Save(0, $$"""
            {"_c":[{"_id":"{{Rusty}}","_lv":{{level}},"_st":3},{"_id":"{{Voltina}}","_lv":{{level}},"_st":3},{"_id":"{{Comet}}","_lv":{{level}},"_st":3},{"_id":"pappy","_dp":3}]}
            """));
        player.Level.AddEmployee(player.Business(0).Business.Station, 0);
        if (isRustyCalled)
            player.Get<TutorialCarBoost>().Call();
        var traffic = player.Get<AutoparkTraffic>();
        traffic.Draw = () => draw;
        Assert.Equal(expected, traffic.Pick(station)?.Id);
    }

    [Fact]
    public void One_car_at_a_time_visits_a_small_level_and_pays_more()
    {
        using var player = new Newcomer(CarCollector.Save(0, $$"""{"_tw":true,"_c":[{"_id":"{{Rusty}}","_lv":10,"_st":1},{"_id":"{{Comet}}","_lv":1,"_st":1}]}"""));
        player.Business(0).Unlock();
        player.Level.AddEmployee(player.Business(0).Business.Station, 0);
        player.Get<SUnpackingV1>().GetBoxUI(player.Business(0).Business.Station.Type)!.ForceClick();
        var (traffic, served) = (player.Get<AutoparkTraffic>(), 0);
        player.Get<QuestEvents>().AutoparkCarServed.Subscribe(_ => served++);
        traffic.Draw = () => 0;
        player.Get<SCarsSpawner>().SpawnCar();
        player.Get<SCarsSpawner>().SpawnCar();
        var (car, mine) = Assert.Single(traffic.OnRoad);
        Assert.Equal((Rusty, mine.Config.Kind), (mine.Id, car.Kind));

        traffic.Draw = () => .99;
        var income = new List<IncomePin>();
        using var paid = player.Get<SStationIncome>().Collected.Subscribe(pin => income.Add(pin));
        Patience.Until(() => traffic.OnRoad.Count == 0, () =>
        {
            foreach (var business in player.Get<Infos>().All<WaystallBuilding>())
                player.Get<SStationIncome>().ForceHandCollect(business);
            player.Game.Play(1);
        }, 200);
        Assert.Equal(1, served);
        var pin = income.Single(pin => pin.Car == car);
        Assert.Equal(4.8, pin.Amount.GetValue() / pin.Station.Income.GetValue(), 3);
    }
}
