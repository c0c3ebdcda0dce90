using R3;

namespace Game.Tests;

public sealed class OfflineEarningTests : IDisposable, IOfflineBonus
{
    readonly SavedGame _game = new();
    readonly TestLevel _level = new();
    readonly QuestEvents _facts = new();
    readonly List<IOfflineBonus> _bonuses = [];

    public OfflineEarningTests() => PrefsManager.SetInt(PrefKeys.LevelNumber, 1);

    public void Dispose() => _game.Dispose();

    float IOfflineBonus.Duration => 1.5f;
    float IOfflineBonus.Income => 2;

    (OfflineEarning Earning, OfflineEarningTimer Timer, LevelStats Stats) Start()
    {
        var stats = _level.Open();
        var timer = new OfflineEarningTimer(LevelKeys.Core, _game.FairClock, _game.Clocks());
        timer.OnAwake();
        return (new(timer, _level, _level, LevelKeys.Core, stats, new([], []), _facts, _bonuses), timer, stats.Stats);
    }

    [Theory]
    [InlineData(300, 0)]
    [InlineData(1000, 410)]
    [InlineData(9000, 2952)]
    public void An_absence_pays_a_part_of_the_income(int seconds, double money)
    {
        Start();
        _game.Time.Advance(TimeSpan.FromSeconds(seconds));
        Assert.Equal(money, Start().Earning.GetOffer()?.Money.GetValue() ?? 0, 2);
    }

    [Fact]
    public void What_was_claimed_is_paid_once()
    {
        Start();
        _game.Time.Advance(TimeSpan.FromHours(3));
        var (earning, _, stats) = Start();
        var claimed = 0.0;
        _facts.OfflineIncomeClaimed.Subscribe(seconds => claimed = seconds.GetValue());

        earning.Claim(earning.GetOffer()!, 2);

        Assert.Equal(100 + 2 * 2952, stats.CurrentAmount, 2);
        Assert.Equal(7200, claimed);
        Assert.Null(earning.GetOffer());
        Assert.Null(Start().Earning.GetOffer());
    }

    [Fact]
    public void A_night_behind_the_open_offer_is_paid_by_the_next()
    {
        Start().Timer.Dispose();
        _game.Time.Advance(TimeSpan.FromHours(3));
        var earning = Start().Earning;
        var offer = earning.GetOffer()!;
        _game.LeaveFor(TimeSpan.FromHours(8));
        earning.Claim(offer, 1);
        Assert.Equal(8 * 3600, earning.GetOffer()?.OfflineSeconds ?? 0, 0);
    }

    [Fact]
    public void Time_that_was_played_is_no_absence_even_after_a_crash()
    {
        var stats = Start().Stats;
        for (var second = 0; second < 900; second++)
        {
            stats.AddMoney(SafeDouble.One);
            _game.Play(1);
        }
        Assert.Null(Start().Earning.GetOffer());
    }

    [Fact]
    public void What_was_offered_and_not_claimed_counts_again()
    {
        Start();
        _game.Time.Advance(TimeSpan.FromSeconds(1000));
        Assert.NotNull(Start().Earning.GetOffer());
        _game.Time.Advance(TimeSpan.FromSeconds(500));

        var (earning, timer, _) = Start();

        Assert.Equal(1500, earning.GetOffer()!.OfflineSeconds, 0);
        Assert.Equal(500, timer.OfflineTime, 0);
    }

    [Fact]
    public void A_minimised_window_is_an_absence_and_a_turned_clock_is_none()
    {
        var (earning, _, _) = Start();
        _game.LeaveFor(TimeSpan.FromSeconds(600));
        Assert.Equal(600, earning.GetOffer()!.OfflineSeconds, 0);

        foreach (var days in new[] { -1, 1, -1, 1 })
        {
            _game.Time.SetUtcNow(_game.Time.GetUtcNow().AddDays(days));
            _game.Play(2);
        }
        Assert.Equal(600, earning.GetOffer()!.OfflineSeconds, 0);
    }

    [Fact]
    public void Bonuses_pay_longer_and_more()
    {
        _bonuses.Add(this);
        Start();
        _game.Time.Advance(TimeSpan.FromHours(9));
        var offer = Start().Earning.GetOffer()!;
        Assert.Equal((10800, 8856), (offer.MaxTimeSeconds, Math.Round(offer.Money.GetValue(), 2)));
    }

    [Fact]
    public void The_first_level_pays_only_once_its_second_station_stands()
    {
        PrefsManager.SetInt(PrefKeys.LevelNumber, 0);
        Start();
        _game.Time.Advance(TimeSpan.FromHours(1));
        Assert.Null(Start().Earning.GetOffer());

        Start().Stats.SetStationLevel(StationType.Toilet, 1);
        _game.Time.Advance(TimeSpan.FromHours(1));
        Assert.NotNull(Start().Earning.GetOffer());
    }
}
