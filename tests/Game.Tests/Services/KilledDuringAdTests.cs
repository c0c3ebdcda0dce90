namespace Game.Tests;

/// <summary>Doubles the income of an absence with a commercial, and then starts the game again from every state that was saved on the way.</summary>
public sealed class KilledDuringAdTests : IGameModule, IAdsProvider
{
    AdResult _outcome;

    bool IAdsProvider.IsReady => true;
    Task<AdResult> IAdsProvider.Show(bool isRewarded, CancellationToken token) => Task.FromResult(AdResult.Failed);

    void IGameModule.Root(ScopeBuilder services)
    {
        if (_outcome == AdResult.Failed)
            services.Single(run => new MAds(run.Get<Runtime>(), [this], [], run.Get<MAnalytics>(), run.Linker));
    }

    [Theory]
    [InlineData(AdResult.Watched, 2)]
    [InlineData(AdResult.ClosedEarly, 1)]
    [InlineData(AdResult.Failed, 1)]
    public void The_income_is_paid_once_and_doubled_only_for_an_ad_that_was_watched(AdResult outcome, int times)
    {
        _outcome = outcome;
        var disk = new CrashingDisk();
        SafeDouble before, offered;
        using (var player = new Newcomer(disk, this))
        {
            player.Business(0).Building.Stat.UpgradedLevelNumber.Value = 9;
            var upgrades = player.Get<MLevelUpgrades>();
            Assert.True(upgrades.TryBuy(upgrades.UncompletedUpgrades.First()));
            player.Business(1).Building.Stat.UpgradedLevelNumber.Value = 1;
            player.GoAway(hours: 2);
            var popup = player.WaitFor<OfflineIncomePopup>();
            (before, offered) = (player.Level.Money.CurrentValue, popup.Model.Money);
            disk.States.Clear();
            PrefsManager.ForceSave();

            player.Tap(popup.Node.All<UIRewardedButton>().Single());
            PrefsManager.ForceSave();
            if (outcome == AdResult.ClosedEarly)
            {
                var film = player.Game.Runtime.Scenes.All<Film>().Single().Node;
                player.Tap(film.All<KitButton>().Single());
                player.Tap(film.Find("ad_leave")!);
            }
            for (var second = 0; second < 10; second++)
            {
                player.Game.Play(1);
                PrefsManager.ForceSave();
            }
        }

        var paid = disk.States.DistinctBy(state => state.GetValueOrDefault(LevelKeys.Core.UnpaidAbsence)).Select(state =>
        {
            using var player = new Newcomer(new CrashingDisk(state));
            if (player.Get<OfflineEarning>().GetOffer() is { } offer)
                player.Get<OfflineEarning>().Claim(offer, 1);
            return (int)Math.Round(((player.Level.Money.CurrentValue - before) / offered).GetValue());
        });
        Assert.Equal(new[] { 1, times }.Distinct(), paid);
    }
}
