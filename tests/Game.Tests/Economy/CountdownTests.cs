using R3;

namespace Game.Tests;

public sealed class CountdownTests : IDisposable, IFullscreenAds
{
    readonly SavedGame _game = new();
    readonly ClocksService _clocks;
    readonly ReactiveProperty<bool> _ad = new();
    readonly List<string> _heard = [];

    public CountdownTests() => _clocks = _game.Clocks(ads: this);

    public void Dispose() => _game.Dispose();

    ReadOnlyReactiveProperty<bool> IFullscreenAds.AdsShowing => _ad;

    void ShowAd(bool isShowing) => _ad.Value = isShowing;

    T Follow<T>(T timer) where T : ICountdown
    {
        timer.State.Skip(1).Subscribe(state => _heard.Add($"{state} {timer.Remaining.CurrentValue.TotalSeconds}"));
        timer.Ended.Subscribe(_ => _heard.Add("over"));
        return timer;
    }

    [Fact]
    public void A_countdown_runs_out_once()
    {
        var timer = Follow(_clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true));

        Assert.True(timer.Start(TimeSpan.FromSeconds(2.2)));
        _game.Play(2.1);
        Assert.Equal(1, timer.Remaining.CurrentValue.TotalSeconds);
        _game.Play(5);

        Assert.Equal(["Running 3", "Ended 0", "over"], _heard);
        Assert.False(timer.Start(_game.Clock.Now));
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void A_countdown_goes_on_where_it_was_when_the_clock_is_set_back()
    {
        var (timer, toSave) = (_clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true), 0);
        timer.Resumed.Subscribe(_ => toSave++);
        timer.Start(TimeSpan.FromMinutes(20));
        _game.Time.SetUtcNow(_game.Time.GetUtcNow().AddYears(-1));
        _game.Play(360);
        Assert.Equal((14, 1), (Math.Round(timer.Remaining.CurrentValue.TotalMinutes), toSave));
        Assert.Equal(_game.Clock.Now.AddMinutes(14), timer.EndTime, TimeSpan.FromSeconds(2));
    }

    [Fact]
    public void A_paused_countdown_keeps_its_time_and_can_be_moved()
    {
        var timer = Follow(_clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true));
        timer.Start(TimeSpan.FromSeconds(20));
        timer.Pause();
        _game.Play(60);
        timer.Add(TimeSpan.FromSeconds(30));
        timer.Resume();
        Assert.Equal(_game.Clock.Now.AddSeconds(50), timer.EndTime);

        timer.Pause();
        timer.Add(TimeSpan.FromSeconds(-60));
        Assert.Equal(["Running 20", "Paused 20", "Running 50", "Paused 50", "Ended 0", "over"], _heard);
    }

    [Fact]
    public void Game_time_stands_still_behind_ads_and_while_the_player_is_away()
    {
        var timer = Follow(_clocks.CreateGameTime(GameClockId.LocalTime));
        timer.Start(TimeSpan.FromSeconds(10));

        ShowAd(true);
        _game.Play(30);
        timer.Pause();
        ShowAd(false);
        Assert.Equal(CountdownState.Paused, timer.State.CurrentValue);
        timer.Resume();
        _game.LeaveFor(TimeSpan.FromHours(1));

        Assert.Equal(["Running 10", "Paused 10", "Running 10", "Paused 10", "Running 10"], _heard);
    }

    [Fact]
    public void The_wall_clock_goes_on_behind_ads_and_shows_when_they_are_gone()
    {
        var timer = Follow(_clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: false));
        timer.Start(TimeSpan.FromSeconds(10));
        ShowAd(true);
        _game.Play(30);
        Assert.Equal(["Running 10"], _heard);

        ShowAd(false);
        Assert.Equal(["Running 10", "Ended 0", "over"], _heard);
    }

    [Fact]
    public void A_passive_countdown_follows_its_source_both_ways()
    {
        var left = TimeSpan.FromSeconds(5);
        Follow(_clocks.CreatePassive(GameClockId.LocalTime, () => left, tickUnderAds: true));
        left = TimeSpan.Zero;
        _game.Play(3);
        left = TimeSpan.FromSeconds(7);
        _game.Play(1);

        Assert.Equal(["Ended 0", "over", "Running 7"], _heard);
    }

    [Fact]
    public void Endless_times_end_with_time_itself()
    {
        var timer = _clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true);
        timer.Start(TimeSpan.MaxValue);
        Assert.Equal(DateTime.MaxValue, timer.EndTime);
        timer.Pause();
        timer.Add(TimeSpan.MaxValue);
        Assert.Equal(CountdownState.Paused, timer.State.CurrentValue);
    }

    [Fact]
    public void A_countdown_that_is_gone_does_nothing_any_more()
    {
        var timer = Follow(_clocks.CreateRealtime(GameClockId.LocalTime, tickUnderAds: true));
        timer.Dispose();
        timer.Start(TimeSpan.FromSeconds(1));
        timer.Pause();
        timer.Complete();
        _game.Play(3);
        Assert.Empty(_heard);
    }
}
