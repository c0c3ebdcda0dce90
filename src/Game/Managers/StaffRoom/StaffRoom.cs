using R3;

namespace Game;

/// <summary>
/// What stands beside the crew's album in a window that lies: the manager who was tapped last, behind the bench, with all that a window of
/// his own would say. In a narrow window there is only room for him and one button.
/// </summary>
sealed partial class StaffRoom : Component
{
    readonly SerialDisposable _following;
    ManagerUpgrades _upgrades;
    ManagerUpgradeVisit _visit;
    IManagerLevelCurve _curve;
    ManagersScreenPresenter _presenter;
    Portraits _portraits;
    ManagerCard? _chosen;
    ManagerCardLead? _lead;

    StaffRoom() => _following = Own(new SerialDisposable());

    void Construct(ManagerUpgrades upgrades, ManagerUpgradeVisit visit, IManagerLevelCurve curve, ManagersScreenPresenter presenter, Portraits portraits) =>
        (_upgrades, _visit, _curve, _presenter, _portraits) = (upgrades, visit, curve, presenter, portraits);

    /// <summary>The one before steps aside.</summary>
    public void Show(ManagerCard card)
    {
        if (card != _chosen)
            Introduce(card.Config);
        _chosen = card;
        _following.Disposable = card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ => UpdateState(card));
    }

    protected override void OnCreate()
    {
        foreach (var button in new[] { _upgrade, _soleUpgrade })
            button.Clicked += () =>
            {
                _visit.Begin(_chosen!);
                _visit.Upgrade(showAnimationScreen: true);
            };
        _leadButton.Clicked += () => _lead!.Go();
    }

    void UpdateState(ManagerCard card)
    {
        var cost = _upgrades.CostOf(card);
        _lead = _presenter.LeadOf(card);
        _level.Text = "manager_level_short".Localized(card.Level + 1);
        _stats.Show(card, _curve, showsNext: !card.IsMaxLevel);
        foreach (var (button, price) in new[] { (_upgrade, _price), (_soleUpgrade, _solePrice) })
        {
            button.Node.ActiveSelf = !card.IsMaxLevel;
            button.Look = cost.IsEnough ? Look.Green : Look.Orange;
            price.Show(cost.Currency);
        }
        _leadButton.Node.ActiveSelf = _lead is not null;
        _leadButton.Text = _lead?.Text ?? "";
    }
}
