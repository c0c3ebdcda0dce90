using R3;

namespace Game.Tests;

public sealed class CurrencyInvestorTests : IDisposable, ICurrencyInvestorPopup
{
    static readonly CurrencyInvestorSettings Settings =
        new(RewardId.CurrencyHammer, [new(3, 2, 5), new(5, 5, 10), new(8, 9, 30)], StartDelay: 20);

    readonly SimulatedTime _time = new(new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero));
    readonly RewardGame _game;
    readonly List<LevelEventInvestorPopupModel> _offers = [];
    readonly int _before;
    bool _watches = true;

    public CurrencyInvestorTests()
    {
        _game = new(time: _time);
        _before = _game.Get(Settings.Currency);
    }

    int Given => _game.Get(Settings.Currency) - _before;

    public void Dispose() => _game.Dispose();

    Task<bool> ICurrencyInvestorPopup.ShowAsync(LevelEventInvestorPopupModel offer, CancellationToken token)
    {
        _offers.Add(offer);
        return Task.FromResult(_watches);
    }

    SLevelEventCurrencyInvestor Start()
    {
        var investor = new SLevelEventCurrencyInvestor(
            Settings, _game.Get<FairClock>(), _game.Get<ClocksService>(), new TestLevel(), _game.Get<MLevelStats>(), _game.Rewards, [this], [], new());
        investor.Enable();
        _game.Level.SetStationLevel(StationType.GasStation, 1);
        return investor;
    }

    [Fact]
    public void He_gives_more_with_every_few_ads_and_rests_longer()
    {
        var investor = Start();
        var (rests, sources) = (new List<double>(), new HashSet<RewardSource>());
        _game.Rewards.Applied.Subscribe(reward => sources.Add(reward.Source));
        for (var ad = 0; ad < 6; ad++)
        {
            investor.Tap().Detach();
            Assert.Equal(ad, _offers.Count);
            _time.Advance(TimeSpan.FromHours(1));
            _game.Play(1.1);
            investor.Tap().Detach();
            rests.Add(investor.Rest.Remaining.CurrentValue.TotalMinutes);
        }

        Assert.Equal([3, 3, 5, 5, 5, 8], _offers.Select(offer => offer.RewardAmount));
        Assert.Equal([5, 10, 10, 10, 30, 30], rests);
        Assert.Equal(new(Settings.Currency, 5, PreviousAmount: 2, CurrentAmount: 3, NextAmount: 5, IsLast: false, IsFree: false), _offers[3]);
        Assert.True(_offers[5].IsLast);
        Assert.Equal(29, Given);
        Assert.Equal([RewardSource.Investor], sources);
    }

    [Fact]
    public void He_goes_on_resting_while_the_player_is_away_and_stays_ready_when_declined()
    {
        var investor = Start();
        _game.Play(21);
        _watches = false;
        investor.Tap().Detach();
        _watches = true;
        investor.Tap().Detach();
        Assert.Equal(3, Given);

        _time.Advance(TimeSpan.FromMinutes(3));
        Assert.Equal(2, Start().Rest.Remaining.CurrentValue.TotalMinutes, 1);
        _time.Advance(TimeSpan.FromMinutes(3));
        Assert.Equal(20, Start().Rest.Remaining.CurrentValue.TotalSeconds);
    }
}
