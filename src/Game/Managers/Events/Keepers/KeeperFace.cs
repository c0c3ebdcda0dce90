using R3;

namespace Game;

/// <summary>Who runs a business, or the shadow of who is missing. It shows whether he collects the income by himself.</summary>
sealed class KeeperFace(Keeper keeper) : ManagerFace
{
    MManagersInventory _inventory;
    ManagerUpgrades _upgrades;
    Image _auto, _search;

    void Construct(MManagersInventory inventory, ManagerUpgrades upgrades) => (_inventory, _upgrades) = (inventory, upgrades);

    internal override void Build(Kit kit)
    {
        base.Build(kit);
        this.With(_auto = kit.Icon(Icon.Auto, 66).At(Corner.BottomRight, 20, -14), _search = kit.Icon(Icon.Search, 62).At(Corner.BottomRight, 16, -12));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Own(_inventory.CollectionUpdated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ => UpdateState()));
    }

    void UpdateState()
    {
        var card = _inventory.GetManagerCard(keeper.Manager.ID);
        if (card is null)
            ShowMissing(keeper.Manager);
        else
            Show(card.Config, _upgrades.CanUpgrade(card));
        (_auto.Node.ActiveSelf, _search.Node.ActiveSelf) = (keeper.Automates(card), card is null);
    }
}

partial class Kit
{
    internal KeeperFace KeeperFace(Keeper keeper)
    {
        var face = Make("keeper", new KeeperFace(keeper));
        face.Build(this);
        return face;
    }
}
