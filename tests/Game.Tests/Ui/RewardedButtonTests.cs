using R3;

namespace Game.Tests;

public sealed class RewardedButtonTests : IDisposable
{
    readonly Screenings _ads = new();
    readonly GameHost _game;
    readonly UIRewardedButton _button;
    int _earned, _failed;

    public RewardedButtonTests()
    {
        _game = new(new MemoryStore(), modules: [.. GameModules.In(), _ads]);
        _game.EnterLevel();
        _button = new Kit().AdButton();
        _game.Level!.Get<MUI>().Overlay.Add(_button);
        _button.Earned += () => _earned++;
        _button.Failed += () => _failed++;
        _button.Initialize(RewardedPlacement.FreeChest, "x2");
    }

    public void Dispose() => _game.Dispose();

    BalanceProvider Tickets => _game.Root!.Get<GameStats>().Get(RewardId.CurrencyAdTicket);

    void Click()
    {
        _game.Play(.1);
        _button.Button.Click();
        _game.Play(.1);
    }

    [Fact]
    public void A_commercial_that_was_watched_earns_it_once_and_one_closed_early_leaves_the_choice()
    {
        _ads.Answer = AdResult.ClosedEarly;
        Click();
        Assert.Equal((0, 1, true), (_earned, _failed, _button.Button.Interactable));
        _ads.Answer = AdResult.Watched;
        Click();
        Click();
        Assert.Equal((1, 1, 2), (_earned, _failed, _ads.Shown));

        _button.Unlock();
        _ads.IsReady = false;
        Click();
        Assert.Equal((1, RewardedButtonState.Waiting), (_earned, _button.State));
    }

    /// <summary>While the machine sleeps, only the time of day goes on.</summary>
    [Fact]
    public void A_wait_is_over_when_the_machine_has_slept_through_it()
    {
        _button.SetCooldown(3600);
        var time = (SimulatedTime)_game.Runtime.Clock.Provider;
        time.SetUtcNow(time.GetUtcNow().AddMinutes(59));
        _game.Play(.1);
        Assert.False(_button.Button.Interactable);
        time.SetUtcNow(time.GetUtcNow().AddMinutes(1));
        _game.Play(.1);
        Assert.True(_button.Button.Interactable);
    }

    [Fact]
    public void Who_needs_to_watch_nothing_keeps_his_tickets_and_others_pay_one_for_each()
    {
        var told = new List<AdViewType>();
        _game.Level!.Get<QuestEvents>().AdViewWatched.Subscribe(told.Add);
        Tickets.Add(2);
        _ads.IsAllFree = true;
        Click();
        Assert.Equal((1, 2), (_earned, Tickets.CurrentAmount));

        _ads.IsAllFree = false;
        _button.Initialize(RewardedPlacement.FreeChest);
        Assert.Equal("1", _button.Button.Text);
        Click();
        Click();
        Assert.Equal((2, 1), (_earned, Tickets.CurrentAmount));
        _button.Unlock();
        Click();
        Assert.Equal((3, 0, 0), (_earned, Tickets.CurrentAmount, _ads.Shown));
        _button.Unlock();
        _button.SetFree();
        Click();
        Assert.Equal((4, 0), (_earned, _ads.Shown));
        // All four are reported, because servers send offers and letters after certain commercials.
        Assert.Equal(Enumerable.Repeat(AdViewType.FreeChest, 4), told);
    }

    [Fact]
    public void Nothing_happens_during_a_cooldown_or_against_the_owners_will()
    {
        _button.SetCooldown(61);
        _game.Play(.1);
        Assert.Equal("01:01", _button.Button.Text);
        Click();
        _game.Play(62);
        _button.AdditionalCheck = () => false;
        Click();
        Assert.Equal(0, _earned);
        _button.AdditionalCheck = null;
        Click();
        Assert.Equal((1, "x2"), (_earned, _button.Button.Text));
    }

    /// <summary>Commercials that are over at once.</summary>
    sealed class Screenings : IGameModule, IAdsProvider, IFreePlacement
    {
        public bool IsReady { get; set; } = true;
        public bool IsAllFree { get; set; }
        public AdResult Answer { get; set; } = AdResult.Watched;
        public int Shown { get; private set; }

        public void Root(ScopeBuilder services) => services.Single(run => new MAds(run.Get<Runtime>(), [this], [this], run.Get<MAnalytics>(), run.Linker));
        public bool IsFree(RewardedPlacement placement) => IsAllFree;

        public Task<AdResult> Show(bool isRewarded, CancellationToken token)
        {
            Shown++;
            return Task.FromResult(Answer);
        }
    }
}
