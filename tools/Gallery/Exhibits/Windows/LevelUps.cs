namespace Gallery;

/// <summary>The way to the next level.</summary>
sealed class LevelUps : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new WindowExhibit(typeof(LevelUpPopup), nameof(LevelUpPopup), level =>
        {
            foreach (var station in level.Get<MLevelStats>().Stats.Stations.Values.Take(2))
                station.UpgradedLevelNumber.Value = 100;
            level.Get<LevelUpPresenter>().Open();
        }) { Models = WindowExhibit.BuildAhead };
        yield return new WindowExhibit(typeof(LevelUpPopup), "next-stop-ready", level =>
        {
            foreach (var station in level.Get<MLevelStats>().Stats.Stations.Values)
                station.UpgradedLevelNumber.Value = 100;
            // Including chests that the player has left over his businesses.
            Reward[] rewards =
            [
                LootBoxType.rare.AsReward(RewardSource.LevelUp), new(RewardId.CurrencyHammer, RewardType.Currency, 5, RewardSource.LevelUp),
                LootBoxType.common.AsReward(RewardSource.LevelUp, 3), LootBoxType.renovation.AsReward(RewardSource.LevelUp, 2), LootBoxType.fuel_chest_rare.AsReward(RewardSource.LevelUp),
            ];
            level.Get<MUI>().ShowModeledWindowByFade<LevelUpPopup, LevelUpPopupModel>(new(0, [.. level.All<ILevelUpCondition>().Take(1)], rewards));
        });
    }
}
