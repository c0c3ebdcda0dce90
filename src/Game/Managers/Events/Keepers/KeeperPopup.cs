using R3;

namespace Game;

/// <summary>The one who runs a business of an event: what he brings now and next, and what that takes. Until he is found, who is wanted.</summary>
public sealed partial class KeeperPopup : ModeledWindow<Keeper>
{
    MManagersInventory _inventory;
    ManagerUpgrades _upgrades;
    ManagerUpgradeVisit _visit;
    IManagerLevelCurve _curve;
    Portraits _portraits;
    IManagerFinder[] _finders;

    public override string WindowType => "ManagersAssignScreen";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool Temporary => true;

    void Construct(MManagersInventory inventory, ManagerUpgrades upgrades, ManagerUpgradeVisit visit, IManagerLevelCurve curve, Portraits portraits,
        IEnumerable<IManagerFinder> finders) =>
        (_inventory, _upgrades, _visit, _curve, _portraits, _finders) = (inventory, upgrades, visit, curve, portraits, [.. finders]);

    protected override void OnOpened()
    {
        base.OnOpened();
        Dress();
        if (_inventory.GetManagerCard(Model.Manager.ID) is not { } card)
        {
            ShowWanted();
            _find.LeadOn(this, _finders.LeadTo(Model.Manager));
            return;
        }
        _visit.Begin(card);
        _upgrade.Clicked += () => _visit.Upgrade(showAnimationScreen: true);
        WhileOpen(card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ => ShowFound(card)));
    }

    protected override void OnClosed() => _visit.End();
}
