using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What becomes of the campaign's events while the player is in the level of another one.</summary>
public sealed class AwayTests : IDisposable
{
    readonly OwnBackend _backend = new();
    readonly Newcomer _player;

    public AwayTests() => _player = _backend.Open(Newcomer.SaveOn(2));

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    [Theory]
    [InlineData("Gold Rush", RewardId.CurrencyDrill, 0)]
    [InlineData("Boardgame", RewardId.Fuel, 230)]
    [InlineData("Card Madness", RewardId.CurrencyCardMadnessToken, 10)]
    public void A_run_that_has_begun_meanwhile_is_set_up_when_he_comes_home(string kind, RewardId tokens, int first)
    {
        Begin(kind);
        Leave();
        End(kind);
        Begin(kind);
        ComeHome();
        var live = Find(kind)!;
        PlayUntil(_player.Game, () => live.State.CurrentValue == Active);
        Assert.Equal((2, first), (live.Number, _player.Get<GameStats>().Get(tokens).CurrentAmount));
    }

    [Fact]
    public void What_Clem_was_digging_is_paid_when_he_comes_home()
    {
        const string kind = "Gold Rush";
        Begin(kind);
        var (mine, block) = (_player.Get<GoldMine>(), new Cell(2, 0));
        mine.Dig(block);
        Leave();
        End(kind);
        ComeHome();
        Play(_player.Game, 3);
        Assert.Equal((true, mine[block].Nuggets), (_player.Get<GoldMine>().Field[block].IsDug, _player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).CurrentAmount));
    }

    /// <summary>There, too, a VIP needs to watch only one commercial.</summary>
    [Fact]
    public void What_he_does_there_counts_for_the_day()
    {
        _player.Get<Offers.BigBossController>().ApplyBonus(3);
        Leave();
        _player.Game.Play(60);
        _player.Get<QuestEvents>().OnAdWatched(AdWatchType.RewardedWatched);
        var tokens = RewardId.CurrencyDailyChallengeToken;
        _player.Get<RewardService>().ApplyRewardImmediate(new(tokens, RewardType.Currency, 5));
        ComeHome();
        var day = _player.Get<MDailyChallengeEvent>();
        Assert.InRange(day.Quests.Single(quest => quest.Definition.Type == QuestUniqueType.play_game).GainedAmount, 55, 120);
        Assert.True(day.Quests.Single(quest => quest.Definition.Type == QuestUniqueType.watch_ad).IsReady);
        Assert.Equal(5, day.Progress.CurrentAmount);
    }

    /// <summary>The next run has begun before he could choose what to buy with them.</summary>
    [Fact]
    public void Nuggets_of_a_run_whose_end_he_missed_are_traded_for_him()
    {
        const string kind = "Gold Rush";
        Begin(kind);
        _player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).Add(500);
        var run = Find(kind)!.LastRun;
        Leave();
        End(kind);
        Begin(kind);
        ComeHome();
        PlayUntil(_player.Game, () => Find(kind)!.State.CurrentValue == Active);
        Assert.False(_player.Get<ILocalLetters>().TryAdd(new($"gold-rush_trades_{run}", "", "", [])));
        Assert.Equal(0, _player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).CurrentAmount);
    }

    void Begin(string kind)
    {
        var client = WaitForClient(_player.Game);
        client.Event.BeginAsync(kind).Detach();
        PlayUntil(_player.Game, () => client.Event.GetActiveEvent(kind) is not null && Find(kind) is null or { State.CurrentValue: Active });
        Play(_player.Game, 3);
    }

    void End(string kind)
    {
        var client = WaitForClient(_player.Game);
        _player.Pass(client.Event.GetActiveEvent(kind)!.EndTimeRemaining);
        PlayUntil(_player.Game, () => client.Event.GetActiveEvent(kind) is null);
    }

    void Leave()
    {
        _player.Get<MSceneLoader>().LoadLevelEventLevel(_player.Game.Root!.All<IEventLevel>().First());
        _player.Game.EnterLevel();
    }

    void ComeHome()
    {
        _player.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        _player.Game.EnterLevel();
    }

    LiveEvent? Find(string kind) => _player.Get<EventCalendar>().Events.FirstOrDefault(live => live.Definition.ExternalId == kind);
}
