using R3;

namespace Game.Tests;

public sealed class InvestorTests : IDisposable, IInvestorPopup
{
    static readonly InvestorSettings Settings = new() { AppearingStartDelay = 28, ShowDuration = 20 };

    readonly SavedGame _game = new();
    readonly Linker _scene = new();
    readonly TestLevel _level = new();
    readonly List<InvestorPopupModel> _offers = [];
    readonly Queue<Func<bool>> _answers = [];

    public void Dispose()
    {
        _scene.Dispose();
        _game.Dispose();
    }

    async Task<bool> IInvestorPopup.ShowAsync(InvestorPopupModel offer, CancellationToken token)
    {
        _offers.Add(offer);
        await Wait.Seconds(60, token);
        return _answers.Dequeue()();
    }

    (SInvestor Investor, LevelStats Stats) Start(int stationLevel, params float[] cooldowns)
    {
        var stats = _level.Open(scene: _scene);
        stats.Stats.SetStationLevel(StationType.GasStation, stationLevel);
        var calculator = new InvestorRewardCalculator(_level, _level, stats, Settings);
        var gates = new FeatureGates(RemoteValues.With(), new([], []), stats, _level, LevelKeys.Core,
            _scene.Own(new Visits(_game.Clocks())), _scene.Own(new MAnalytics(Runtime.Current)), new(), _scene);
        var investor = new SInvestor(calculator, Settings with { Cooldowns = cooldowns }, _level, LevelKeys.Core, stats, gates, new(), [this], [], [], _scene);
        investor.Enable();
        return (investor, stats.Stats);
    }

    [Fact]
    public void He_comes_waits_and_leaves()
    {
        PrefsManager.SetInt(PrefKeys.LevelNumber, 1);
        var (investor, _) = Start(stationLevel: 1);
        var visits = new List<string>();
        investor.State.Skip(1).Subscribe(state => visits.Add($"{state} {_game.Clock.Time:0}"));

        _game.Play(100.5);

        Assert.Equal(["Present 30", "Away 50", "Present 80", "Away 100"], visits);
    }

    [Fact]
    public void A_list_of_delays_moves_on_only_with_offers_that_were_taken()
    {
        var (investor, _) = Start(stationLevel: 15, cooldowns: [8, 18, 38]);
        var (left, delays, skips) = (0.0, new List<double>(), 0);
        investor.Skipped += () => skips++;
        investor.State.Subscribe(state =>
        {
            if (state == InvestorState.Present)
                delays.Add(Math.Round(_game.Clock.Time - left));
            left = _game.Clock.Time;
        });
        _game.Play(41);
        for (var visit = 0; visit < 3; visit++)
        {
            _answers.Enqueue(() => true);
            investor.Tap();
            _game.Play(visit == 0 ? 81 : 101);
        }

        Assert.Equal([10, 10, 20, 40, 40], delays);
        Assert.Equal(1, skips);
    }

    [Fact]
    public void On_the_first_level_he_rewards_the_fifteenth_step()
    {
        var (investor, stats) = Start(stationLevel: 14);
        _game.Play(100);
        Assert.Equal(InvestorState.Away, investor.State.CurrentValue);

        stats.SetStationLevel(StationType.GasStation, 15);
        Assert.Equal(InvestorState.Present, investor.State.CurrentValue);
    }

    [Fact]
    public void He_pays_for_an_ad_and_comes_again_whatever_happens()
    {
        var (investor, stats) = Start(stationLevel: 15);
        _answers.Enqueue(() => true);
        _answers.Enqueue(() => false);
        _answers.Enqueue(() => throw new InvalidOperationException("the window broke"));
        _answers.Enqueue(() => true);

        for (var visit = 0; visit < 4; visit++)
        {
            _game.Play(31);
            investor.Tap();
            Assert.Equal(InvestorState.Offering, investor.State.CurrentValue);
            _level.Income = 1.AsSafeDouble();
            _game.Play(60.5);
        }

        // The start money, a minute's income, and the least that the investor pays.
        Assert.Equal(100 + 600 + 250, stats.CurrentAmount);
        Assert.Equal(2, stats.InvestorSeenAmount.CurrentValue);
        Assert.Equal([true, false, false, false], _offers.Select(offer => offer.IsFree));
    }
}
