using R3;

namespace Game;

/// <param name="PreviewOnly">The player hasn't found him yet.</param>
/// <param name="Lead">Where the window can lead on to, if anywhere. For a manager who is still missing, an <see cref="IManagerFinder"/> may know a better place.</param>
public sealed record ManagerUpgradeCardScreenModel(ManagerCard Card, bool PreviewOnly = false, ManagerCardLead? Lead = null);

/// <summary>One manager: who he is, what he brings, and what his next level changes and takes.</summary>
public sealed partial class ManagerUpgradeCardScreen : ModeledWindow<ManagerUpgradeCardScreenModel>
{
    ManagerUpgrades _upgrades;
    ManagerUpgradeVisit _visit;
    IManagerLevelCurve _curve;
    IManagerFinder[] _finders;

    public KitButton UpgradeButton { get; private set; }

    /// <summary>A level is celebrated. Tutorials switch that off, for one opening.</summary>
    public bool ShowAnimationScreen { get; set; }

    ManagerCard Card => Model.Card;

    void Construct(ManagerUpgrades upgrades, ManagerUpgradeVisit visit, IManagerLevelCurve curve, IEnumerable<IManagerFinder> finders) =>
        (_upgrades, _visit, _curve, _finders) = (upgrades, visit, curve, [.. finders]);

    protected override void OnAwakeInner() =>
        UpgradeButton.Clicked += () => _visit.Upgrade(ShowAnimationScreen);

    protected override void OnOpened()
    {
        base.OnOpened();
        ShowAnimationScreen = true;
        Introduce(Card.Config);
        _lead.LeadOn(this, (Model.PreviewOnly ? _finders.LeadTo(Card.Config) : null) ?? Model.Lead);
        if (!Model.PreviewOnly)
            _visit.Begin(Card);
    }

    protected override void SubscribeEvents() =>
        WhileOpen(Card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Subscribe(_ => UpdateState()));

    protected override void OnClosed() => _visit.End();

    void UpdateState()
    {
        var canGrow = !Model.PreviewOnly && !Card.IsMaxLevel;
        var cost = _upgrades.CostOf(Card);
        _level.Text = Model.PreviewOnly ? "manager_not_found".Localized() : "station_level".Localized(Card.Level + 1);
        _stats.Show(Card, _curve, showsNext: !Card.IsMaxLevel);
        _needs.Show(cost);
        _needs.Node.ActiveSelf = UpgradeButton.Node.ActiveSelf = canGrow;
        _price.Show(cost.Currency);
        UpgradeButton.Look = cost.IsEnough ? Look.Green : Look.Orange;
        _remark.Node.ActiveSelf = !canGrow;
        _remark.SetText(Model.PreviewOnly ? $"manager_source_{Card.Config.Source}" : "manager_max_level");
        _buttons.Node.ActiveSelf = canGrow || _lead.Node.ActiveSelf;
        _lead.Look = canGrow ? Look.Blue : Look.Green;
        _lead.Sized(canGrow ? 370 : 630, 205);
    }
}
