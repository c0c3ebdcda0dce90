using R3;

namespace Game;

/// <summary>A quest of the vault. Where the car collection takes its place, cars count as cards do.</summary>
abstract class VaultQuest : Quest
{
    public override QuestPlace Place => QuestPlace.Vault;
    public override double RequiredAmount => InCars ?? base.RequiredAmount;
    public override Sprite Icon => InCars is null ? base.Icon : Art.Icon.Car;

    /// <summary>What it asks of a car collector.</summary>
    protected virtual CarQuestKind? Kind => null;

    protected override string TextKey => InCars is null ? base.TextKey : $"autopark_quest_{Kind}_cars".ToLowerInvariant();

    double? InCars => Kind is { } kind ? Data.Cars.Only()?.GetAmount(kind, Definition.Amount) : null;
}

sealed class ForgeVaultCardsQuest : VaultQuest
{
    protected override void SubscribeToEvents() => Count(Events.CardForged);
}

sealed class GetVaultBuffActivationQuest : VaultQuest
{
    public override QuestPlace Place => QuestPlace.None;
    protected override CarQuestKind? Kind => CarQuestKind.Serve;

    protected override void SubscribeToEvents()
    {
        Count(Events.BuffActivated);
        Count(Events.AutoparkCarServed);
    }
}

sealed class SummonVaultCardsQuest : VaultQuest
{
    protected override CarQuestKind? Kind => CarQuestKind.Get;

    protected override void SubscribeToEvents() =>
        AddUpToGoal(Observable.Merge(Events.CardAdding, Events.AutoparkCarAdding).Select(count => (double)count));
}

/// <summary>Whoever has nothing left to upgrade has done it.</summary>
sealed class UpgradeVaultCardsQuest : VaultQuest
{
    protected override CarQuestKind? Kind => CarQuestKind.Upgrade;

    protected override void SubscribeToEvents()
    {
        Count(Events.VaultCardUpgraded);
        Count(Events.AutoparkCarUpgraded);
        Await(Events.VaultCardUpgraded.Prepend(Unit.Default).Select(_ => Data.Vaults.Any(vault => vault.IsComplete)));
    }
}
