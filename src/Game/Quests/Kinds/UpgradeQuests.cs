using R3;

namespace Game;

/// <summary>Visitors that the level can't sell any more count as added. Whoever has as many as there is room for has done it.</summary>
sealed class AddVisitorQuest : Quest
{
    public override QuestPlace Place => QuestPlace.LevelUpgrades;

    protected override void SubscribeToEvents()
    {
        AddRises(Stats.VisitorAmount);
        var left = Data.Upgrades.UncompletedUpgrades.Where(upgrade => upgrade.Info.Type == LevelUpgradeType.add_visitor).ToList();
        SetProgress(Math.Max(GainedAmount, RequiredAmount - left.Sum(upgrade => Math.Round(upgrade.Info.Value))));
        Await(Stats.VisitorAmount.Select(_ => left.All(upgrade => Data.Upgrades.WhyNot(upgrade) is not null)));
    }
}

sealed class BuyAnyStationEmployeeQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Stats.Stations.Values.Select(station => station.EmployeeIndices.Changes.Added).Merge());
}

sealed class BuildRoadsQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Stats.UnlockedSections.Changes.Added);
}

sealed class BuyLevelUpgradeQuest : Quest
{
    public override QuestPlace Place => QuestPlace.LevelUpgrades;

    protected override void SubscribeToEvents()
    {
        Count(Events.LevelUpgradesBought);
        if (IncludeLevelEvents)
            Count(Events.LevelUpgradesBoughtInLevelEvent);
    }
}
