using R3;

namespace Game;

/// <summary>Cards, managers, cars and chests.</summary>
public sealed partial class QuestEvents
{
    readonly Subject<Unit>
        _buffActivated = new(), _cardForged = new(), _vaultCardUpgraded = new(), _vaultCardAmountIncreased = new(),
        _newManagerSummoned = new(), _managerUpgraded = new(), _autoparkCarUpgraded = new(), _autoparkCarServed = new();
    readonly Subject<int> _cardAdding = new(), _managerSummoned = new(), _autoparkCarAdding = new();
    readonly Subject<LootBoxData> _lootBoxOpening = new();

    /// <summary>A vault card had its effect.</summary>
    public Observable<Unit> BuffActivated => _buffActivated;
    public void OnBuffActivated() => _buffActivated.OnNext(default);

    /// <summary>With the number of cards.</summary>
    public Observable<int> CardAdding => _cardAdding;
    public void OnCardAdding(int cardsCount) => _cardAdding.OnNext(cardsCount);

    public Observable<Unit> CardForged => _cardForged;
    public void OnCardForged() => _cardForged.OnNext(default);

    public Observable<Unit> VaultCardUpgraded => _vaultCardUpgraded;
    public void OnVaultCardUpgraded() => _vaultCardUpgraded.OnNext(default);

    /// <summary>The player has got a card that he didn't have yet.</summary>
    public Observable<Unit> VaultCardAmountIncreased => _vaultCardAmountIncreased;
    public void OnVaultCardAmountIncreased() => _vaultCardAmountIncreased.OnNext(default);

    /// <summary>With the number of copies.</summary>
    public Observable<int> ManagerSummoned => _managerSummoned;
    public void OnManagerSummoned(int amount) => _managerSummoned.OnNext(amount);

    public Observable<Unit> NewManagerSummoned => _newManagerSummoned;
    public void OnNewManagerSummoned() => _newManagerSummoned.OnNext(default);

    public Observable<Unit> ManagerUpgraded => _managerUpgraded;
    public void OnManagerUpgraded() => _managerUpgraded.OnNext(default);

    public Observable<LootBoxData> LootBoxOpening => _lootBoxOpening;
    public void OnLootBoxOpening(LootBoxData chest) => _lootBoxOpening.OnNext(chest);

    public Observable<int> AutoparkCarAdding => _autoparkCarAdding;
    public void OnAutoparkCarAdding(int carsCount) => _autoparkCarAdding.OnNext(carsCount);

    public Observable<Unit> AutoparkCarUpgraded => _autoparkCarUpgraded;
    public void OnAutoparkCarUpgraded() => _autoparkCarUpgraded.OnNext(default);

    public Observable<Unit> AutoparkCarServed => _autoparkCarServed;
    public void OnAutoparkCarServed() => _autoparkCarServed.OnNext(default);
}
