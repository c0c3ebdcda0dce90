namespace Game;

/// <summary>Cards, managers, cars and chests.</summary>
public sealed partial class QuestEvents
{
    /// <summary>A vault card had its effect.</summary>
    public event Action? BuffActivated;
    public void OnBuffActivated() => BuffActivated?.Invoke();

    /// <summary>With the number of cards.</summary>
    public event Action<int>? CardAdding;
    public void OnCardAdding(int cardsCount) => CardAdding?.Invoke(cardsCount);

    public event Action? CardForged;
    public void OnCardForged() => CardForged?.Invoke();

    public event Action? VaultCardUpgraded;
    public void OnVaultCardUpgraded() => VaultCardUpgraded?.Invoke();

    /// <summary>The player has got a card that he didn't have yet.</summary>
    public event Action? VaultCardAmountIncreased;
    public void OnVaultCardAmountIncreased() => VaultCardAmountIncreased?.Invoke();

    /// <summary>With the number of copies.</summary>
    public event Action<int>? ManagerSummoned;
    public void OnManagerSummoned(int amount) => ManagerSummoned?.Invoke(amount);

    public event Action? NewManagerSummoned;
    public void OnNewManagerSummoned() => NewManagerSummoned?.Invoke();

    public event Action? ManagerUpgraded;
    public void OnManagerUpgraded() => ManagerUpgraded?.Invoke();

    public event Action<LootBoxData>? LootBoxOpening;
    public void OnLootBoxOpening(LootBoxData chest) => LootBoxOpening?.Invoke(chest);

    public event Action<int>? AutoparkCarAdding;
    public void OnAutoparkCarAdding(int carsCount) => AutoparkCarAdding?.Invoke(carsCount);

    public event Action? AutoparkCarUpgraded;
    public void OnAutoparkCarUpgraded() => AutoparkCarUpgraded?.Invoke();

    public event Action? AutoparkCarServed;
    public void OnAutoparkCarServed() => AutoparkCarServed?.Invoke();
}
