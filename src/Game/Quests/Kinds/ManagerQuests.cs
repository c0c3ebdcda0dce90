using R3;

namespace Game;

sealed class OpenLootBoxQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Chests;

    protected override void SubscribeToEvents() => Count(Events.LootBoxOpening);
}

/// <summary>Every copy of a card counts.</summary>
sealed class SummonManagersQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Chests;

    protected override void SubscribeToEvents() => Add(Events.ManagerSummoned.Select(cards => (double)cards));
}

/// <summary>Whoever has nobody left to upgrade has done it.</summary>
sealed class UpgradeManagersQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Managers;

    protected override void SubscribeToEvents()
    {
        var upgrades = Events.ManagerUpgraded.Where(_ => CountsHere);
        Count(upgrades);
        Await(upgrades.Prepend(Unit.Default).Select(_ => Data.Managers.HaveAllManagersMaxLevel));
    }
}

/// <summary>A quest about the manager of one trade.</summary>
public abstract class TradeQuest : Quest
{
    public abstract ManagerStationType ManagerStationType { get; }

    public override QuestPlace Place => QuestPlace.Managers;

    /// <summary>Now and after each change, as soon as the player has him.</summary>
    protected Observable<ManagerCard> Manager =>
        Data.Managers.CollectionUpdated.Prepend(Unit.Default).Select(_ => Data.Managers.GetAnyManagerByStationType(ManagerStationType)).WhereNotNull();
}

/// <summary>The goal is the level on his card.</summary>
sealed class UpgradeManagerQuest : TradeQuest
{
    public override ManagerStationType ManagerStationType => Subject<ManagerStationType>();

    protected override string SubjectName => Data.Managers.AllCards.FirstOrDefault(card => card.HasStationType(ManagerStationType))?.Name ?? base.SubjectName;

    protected override void SubscribeToEvents() => Mirror(Manager.Select(card => card.Level + 1));
}

sealed class LevelEventAutomateBuildingQuest : TradeQuest
{
    public override double RequiredAmount => 1;

    public override ManagerStationType ManagerStationType => ManagersConfig.GetCorrespondingType(Subject<StationType>());

    protected override void SubscribeToEvents() => Await(Manager.Select(_ => Data.Automation.IsAutomatisatedByManager(Subject<StationType>())));
}
