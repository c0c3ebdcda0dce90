using LiveOps;
using static Game.Tests.OwnBackend;

namespace Game.Tests;

public sealed class TriggerTests : IDisposable
{
    readonly OwnBackend _backend = new();
    readonly Witness _witness = new();

    public void Dispose() => _backend.Dispose();

    [Fact]
    public void Rules_hear_what_has_just_happened_on_every_level_and_of_first_times_only_once()
    {
        var save = Newcomer.SaveOn(1);
        using (var player = _backend.Open(save, _witness))
        {
            WaitForClient(player.Game);
            Play(player.Game, 2);
            var station = player.Business(0).Station;
            player.Business(0).Unlock();
            player.Game.Play(1);
            player.Level.GetStat(station).UpgradedLevelNumber.Value = 7;
            player.Get<GameStats>().Get(RewardId.CurrencyHammer).Add(5);
            player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.ManagerEpicRefuel, RewardType.Manager, 1));
            Play(player.Game, 2);
            player.Get<GameStats>().Get(RewardId.CurrencyHammer).Spend(3);
            player.Reload();
            Play(player.Game, 2);
            player.Level.GetStat(station).UpgradedLevelNumber.Value = 8;
        }
        Assert.Equal(
        [
            "StationBuilt 'Core', 1", "StationUpgrade 'Core', 0, 1", "StationUpgrade 'Core', 0, 7", $"CurrencyFirstTimeReceived {(int)ItemType.Hammer}",
            $"ManagerCardFirstTimeReceived {(int)ManagerCardType.EpicRefuel}", "CurrencySpend 3", "StationUpgrade 'Core', 0, 8",
        ], _witness.Heard);
    }

    [Fact]
    public void Rules_hear_which_event_has_opened()
    {
        using var player = _backend.Open(Newcomer.SaveOn(2), _witness);
        player.Begin("BBQ Season");
        player.Ui.GetWindow<Offers.GemPassWindow>().ContinueOpen();
        Play(player.Game, 2);
        Assert.Equal(["EventOpen 'BBQ Season', 1", "EventOpen 'GemPass', 1"], _witness.Heard.Where(news => news.StartsWith("EventOpen", StringComparison.Ordinal)));
    }

    /// <summary>The game asks this service whenever something has happened. The service then looks up what it was.</summary>
    sealed class Witness : IGameModule, IClientValueSource
    {
        IClientValueSource _triggers;

        public List<string> Heard { get; } = [];

        public void Root(ScopeBuilder services) => services
            .Instance<IClientValueSource>(this)
            .Wake(RootStep.LiveOpsService, (OfferTriggerService triggers) => _triggers = triggers);

        public IEnumerable<string> GetPlayingEventExternalIds()
        {
            foreach (var trigger in Enum.GetValues<TriggerType>())
                if ((_triggers.GetTriggered(trigger) is { } what ? $"{what}" : $"{_triggers.GetFirstTimeReceived(trigger)}") is { Length: > 0 } news)
                    Hear($"{trigger} {news}");
            if (_triggers.GetCurrencySpend(ItemType.Hammer) is { } spent)
                Hear($"CurrencySpend {spent}");
            return [];
        }

        void Hear(string news)
        {
            if (Heard.LastOrDefault() != news)
                Heard.Add(news);
        }
    }
}
