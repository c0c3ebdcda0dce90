namespace Gallery;

/// <summary>The ways to more gems: the booster, and commercials.</summary>
sealed class Gems : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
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
        yield return WindowExhibit.Of<UIScaleRewardsProgressPopup>((popup, _) => popup.OpenByFade(ScaleRewardsConfig.Hammers), "missing-hammers");
        foreach (var variant in new[] { ScaleRewardsPlacementVariant.ButtonsWithPopup, ScaleRewardsPlacementVariant.ScrollBanners })
            yield return new LevelExhibit("sponsors", $"crew-{variant}", level =>
            {
                PrefsManager.SetBool(PrefKeys.ManagerUpgradeTutorialEnded, true);
                level.Get<RewardService>().ApplyRewardImmediate(new(RewardId.ManagerRandomCommon, RewardType.ManagerRandom, 9));
                level.Get<ScaleRewardService>().CurrentVariant = variant;
                level.Get<MUI>().ShowWindowByFade<ManagersScreen>();
            });
    }
}
