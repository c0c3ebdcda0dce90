namespace Game.Tests;

public sealed class StartMoneyTests : IDisposable, IStartMoney
{
    readonly SavedGame _game = new();
    readonly TestLevel _level = new();

    public void Dispose() => _game.Dispose();

    public SafeDouble Amount { get; set; } = 40.AsSafeDouble();

    (StartMoneyService Service, LevelStats Stats) Start()
    {
        var stats = _level.Open();
        var service = new StartMoneyService(_level, stats, new Linker(), [this]);
        service.TryStart();
        return (service, stats.Stats);
    }

    [Fact]
    public void Each_level_pays_once_when_its_first_station_stands()
    {
        Start();
        var (service, stats) = Start();
        Assert.Equal(100, stats.CurrentAmount);

        stats.SetStationLevel(StationType.GasStation, 1);
        stats.SetStationLevel(StationType.GasStation, 2);
        Assert.Equal(140, stats.CurrentAmount);

        _game.Play(1.1);
        Assert.Equal(140, Start().Stats.CurrentAmount);

        service.ClearProgress();
        Assert.Equal(180, Start().Stats.CurrentAmount);
    }

    [Fact]
    public void A_card_that_comes_later_counts_from_the_next_level_on()
    {
        Amount = SafeDouble.Zero;
        Start();
        Amount = 40.AsSafeDouble();
        var stats = Start().Stats;
        stats.SetStationLevel(StationType.GasStation, 1);
        Assert.Equal(100, stats.CurrentAmount);
    }
}
