using Engine;
using Game;

namespace Gallery;

/// <summary>The ways to more gems: the piggy bank, the booster, and commercials.</summary>
sealed class Gems : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 3, 520));
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 1, 60), "piggy-hungry");
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 8, 1900), "piggy-stuffed");
        yield return WindowExhibit.Of<PiggyBankInfoScreen>();
        yield return WindowExhibit.Of<LevelUpgradeScreen>((screen, level) => WithPiggy(screen, level, 4, 300), "upgrades-with-piggy");
        yield return WindowExhibit.Of<GemBoosterPopup>((popup, level) =>
        {
            var booster = level.Get<GemBooster>();
            booster.AddAmount(3, "");
            booster.TryActivate();
            popup.OpenByFade();
        });
        yield return WindowExhibit.Of<UIScaleRewardsProgressPopup>((popup, _) =>
        {
            PrefsManager.SetInt(ScaleRewardsConfig.Bourbon.CountKey, 5);
            popup.OpenByFade(ScaleRewardsConfig.Bourbon);
        });
        foreach (var variant in new[] { ScaleRewardsPlacementVariant.ButtonsWithPopup, ScaleRewardsPlacementVariant.ScrollBanners })
            yield return new LevelExhibit("sponsors", $"crew-{variant}", level =>
            {
                PrefsManager.SetInt(PrefKeys.ManagerUpgradeTutorialEnded, 1);
                level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.ManagerRandomCommon, RewardType.ManagerRandom, 9));
                level.Get<ScaleRewardService>().CurrentVariant = variant;
                level.Get<MUI>().ShowWindowByFade<ManagersScreen>();
            });
    }

    static void WithPiggy(Game.Window window, Scope level, int piggyLevel, int gems)
    {
        level.Get<PiggyBankOfferService>().Attach(new SamplePiggy(Runtime.Current.Clock.UtcNow.AddHours(53), piggyLevel, gems));
        window.OpenByFade();
    }
}
