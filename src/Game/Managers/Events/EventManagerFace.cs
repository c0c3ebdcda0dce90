using R3;

namespace Game;

/// <summary>One of the two who work at all stations of an event. An arrow says that he can be levelled.</summary>
sealed class EventManagerFace(ManagerCardConfig manager) : ManagerFace
{
    MManagersInventory _inventory;
    ManagerUpgrades _upgrades;

    void Construct(MManagersInventory inventory, ManagerUpgrades upgrades) => (_inventory, _upgrades) = (inventory, upgrades);

    protected override void OnCreate()
    {
        base.OnCreate();
        Own(_inventory.CollectionUpdated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ =>
        {
            if (_inventory.GetManagerCard(manager.ID) is { } card)
                Show(card.Config, _upgrades.CanUpgrade(card));
            else
                ShowMissing(manager);
        }));
    }
}
