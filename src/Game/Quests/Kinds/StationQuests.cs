using R3;

namespace Game;

/// <summary>A quest about one business of the level.</summary>
public abstract class StationQuest : Quest, IZoomTarget
{
    public StationType StationType => Subject<StationType>();

    public override Sprite Icon => ServiceKind.Of(StationType).Icon;

    protected StationStat Station => Stats.GetStat(StationType);

    public Building GetZoomTarget(IEnumerable<Building> buildings) => buildings.First(building => building.Station == StationType);
}

public sealed class UnlockSpecificBuilding : StationQuest
{
    public override double RequiredAmount => 1;

    public override QuestPlace Place => QuestPlace.Business;

    protected override void SubscribeToEvents() => Await(Station.UpgradedLevelNumber.Select(level => level > 0));
}

public sealed class UpgradeSpecificBuilding : StationQuest
{
    public override QuestPlace Place => QuestPlace.Business;

    protected override void SubscribeToEvents() => Mirror(Station.UpgradedLevelNumber);
}

sealed class BuyStationEmployeeQuest : StationQuest
{
    public override Sprite Icon => Art.Icon.Worker;

    public override QuestPlace Place => QuestPlace.LevelUpgrades;

    protected override void SubscribeToEvents() => Mirror(Station.EmployeeIndices.Changes.Any.Prepend(Unit.Default).Select(_ => Station.EmployeeIndices.Count));
}

sealed class UpgradeBuildingSum : Quest
{
    protected override void SubscribeToEvents() =>
        Mirror(Observable.CombineLatest(Stats.Stations.Values.Select(station => station.UpgradedLevelNumber)).Select(levels => levels.Sum()));
}

sealed class CompleteLevel : Quest, IZoomTarget
{
    public override double RequiredAmount => 1;

    public override QuestPlace Place => QuestPlace.Business;

    public Building GetZoomTarget(IEnumerable<Building> buildings) => buildings.MinBy(building => building.CurrentLvl)!;

    protected override void SubscribeToEvents() => Await(Stats.LevelCompleted);
}

/// <summary>Building a business is no upgrade.</summary>
sealed class UpgradeAnyBuilding : Quest, IZoomTarget
{
    public override QuestPlace Place => QuestPlace.Business;

    /// <summary>The cheapest upgrade. Once all businesses are at their limit, what brings the next ones: a renovation, or another business.</summary>
    public Building GetZoomTarget(IEnumerable<Building> buildings) =>
        buildings.Where(building => building.ReactiveCanUpgrade.CurrentValue).MinBy(building => building.NextUpgradeCost)
        ?? buildings.FirstOrDefault(building => building.CanRenovate)
        ?? buildings.FirstOrDefault(building => !building.IsOpen)
        ?? buildings.First();

    protected override void SubscribeToEvents() =>
        Count(Stats.Stations.Values.Select(station => station.UpgradedLevelNumber.Skip(1)).Merge().Where(level => level > 1));
}

/// <summary>A renovation counts as much as a new business.</summary>
sealed class UnlockBuildingQuest : Quest
{
    protected override void SubscribeToEvents()
    {
        Count(Events.BuildingUnlocking);
        Count(Events.BuildingRenovated);
    }
}

sealed class BuildSubStations : Quest
{
    protected override void SubscribeToEvents() => Count(Events.SubStationBuilt);
}

sealed class GetLevelStarsQuest : Quest
{
    protected override void SubscribeToEvents() => AddRises(Stats.LevelStarsAmount);
}

sealed class CompleteLevelFromStartToFinishQuest : Quest
{
    protected override void SubscribeToEvents() => Count(Events.CompleteLevelFromStartToFinish);
}
