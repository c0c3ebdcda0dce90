using R3;

namespace Game;

/// <summary>A quest of the vault. Where the car collection takes its place, cars count as cards do.</summary>
abstract class VaultQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Vault;
    public override double RequiredAmount => InCars ?? base.RequiredAmount;

    /// <summary>What it asks of a car collector.</summary>
    protected virtual CarQuestKind? Kind => null;

    protected override string TextKey => InCars is null ? base.TextKey : $"autopark_quest_{Kind}_cars".ToLowerInvariant();

    double? InCars => Kind is { } kind ? Data.Cars.Only()?.GetAmount(kind, Definition.Amount) : null;
}

sealed class ForgeVaultCardsQuest : VaultQuest
{
    protected override void SubscribeToEvents() => Count(on => Events.CardForged += on, off => Events.CardForged -= off);
}

sealed class GetVaultBuffActivationQuest : VaultQuest
{
    public override QuestPlace Place => QuestPlace.None;
    protected override CarQuestKind? Kind => CarQuestKind.Serve;

    protected override void SubscribeToEvents()
    {
        Count(on => Events.BuffActivated += on, off => Events.BuffActivated -= off);
        Count(on => Events.AutoparkCarServed += on, off => Events.AutoparkCarServed -= off);
    }
}

sealed class SummonVaultCardsQuest : VaultQuest
{
    protected override CarQuestKind? Kind => CarQuestKind.Get;

    protected override void SubscribeToEvents() => AddUpToGoal(Observable.Merge(
        Facts<int>(on => Events.CardAdding += on, off => Events.CardAdding -= off),
        Facts<int>(on => Events.AutoparkCarAdding += on, off => Events.AutoparkCarAdding -= off)).Select(count => (double)count));
}

/// <summary>Whoever has nothing left to upgrade has done it.</summary>
sealed class UpgradeVaultCardsQuest : VaultQuest
{
    protected override CarQuestKind? Kind => CarQuestKind.Upgrade;

    protected override void SubscribeToEvents()
    {
        var upgrades = Observable.FromEvent(on => Events.VaultCardUpgraded += on, off => Events.VaultCardUpgraded -= off);
        Count(upgrades);
        Count(on => Events.AutoparkCarUpgraded += on, off => Events.AutoparkCarUpgraded -= off);
        Await(upgrades.Prepend(Unit.Default).Select(_ => Data.Vaults.Any(vault => vault.IsComplete)));
    }
}
