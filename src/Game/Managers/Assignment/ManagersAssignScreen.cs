using Engine;
using R3;

namespace Game;

/// <summary>The managers of one station: who works there, what that brings, and what it takes to end the tapping.</summary>
public sealed class ManagersAssignScreen : ModeledWindow<StationId>
{
    readonly Subject<Unit> _stateUpdated = new();
    Popup _popup;
    Node _building;
    Pill _trade;
    StationCrewSummary _summary;
    ManagerAutoCollectBlock _auto;
    StationCrews _crews;
    IManagerCurrencyProvider _currency;
    ICurrentLevel _current;
    MUI _ui;
    IAssignBanner[] _banners;
    bool _isRenovationNews;

    public override QueuedEventType Queue => QueuedEventType.ManagersAssignScreen;

    public ManagerAssignSlot MainSlot => _summary.Slots[0];
    public KitButton ChooseButton { get; private set; }
    public KitButton CloseButton => _popup.CloseButton;
    public Rect ProfitRect => _summary.ProfitRect;
    public Rect AutomatisationBlockRect => _auto.Rect;

    /// <summary>The player has the window before him: it has opened, or he is back from choosing.</summary>
    public Observable<Unit> StateUpdated => _stateUpdated;

    void Construct(StationCrews crews, IManagerCurrencyProvider currency, ICurrentLevel current, MUI ui, IEnumerable<IAssignBanner> banners) =>
        (_crews, _currency, _current, _ui, _banners) = (crews, currency, current, ui, [.. banners]);

    protected override Node Build(Kit kit) => _popup = kit.PicturePopup("", HeaderLook.Blue, _building = Node.Ui("building").Sized(620, 459),
        _trade = kit.Counter(Icon.Crown),
    [
        _summary = kit.StationCrewSummary(slotWidth: 316),
        _auto = kit.ManagerAutoCollectBlock(), .. _banners.Select(banner => banner.Build(kit)),
        ChooseButton = kit.Button(Look.Green, "manager_choose").Sized(917, 180),
    ]).ClosedByBackdrop();

    protected override void OnAwakeInner()
    {
        foreach (var button in _summary.Slots.Append<Button>(ChooseButton))
            button.Clicked += () => Choose().Detach();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        var business = _current.Level.BuildingOf(Model);
        var (model, trade) = (business.Business.Site.Model, ManagersConfig.GetCorrespondingType(Model.Type));
        _popup.Look = model.Header();
        _popup.Title.Text = $"{Model.Type}".Localized().InCapitals();
        _building.Holding(new Kit().Building(model, business.Look));
        (_trade.Icon, _trade.Text) = (ManagersVisualConfig.GetStationTypeSprite(trade), "managers_of_trade".Localized($"{trade}".Localized()));
        _crews.Trim(Model);
        (_isRenovationNews, business.Building.Stat.RenovationVisited.Value) = (business.Building.Stat.RenovationVisited.Value, false);
        UpdateState(animate: false);
        if (_isRenovationNews)
            _auto.PointOut();
    }

    protected override void SubscribeEvents()
    {
        foreach (var banner in _banners)
            WhileOpen(banner.Changed.Subscribe(_ => UpdateState(animate: true)));
        _stateUpdated.OnNext(default);
    }

    async Task Choose()
    {
        await _ui.ShowModeledWindowByFade<ManagersSelectScreen, StationId>(Model).WaitClosed(OpenToken);
        UpdateState(animate: true);
        _stateUpdated.OnNext(default);
    }

    void UpdateState(bool animate)
    {
        var crew = _crews.Of(Model);
        _summary.Show(Model, animate);
        _auto.UpdateStatus(crew, _isRenovationNews, _currency.HasRarity);
        foreach (var banner in _banners)
            banner.Show(Model);
        (ChooseButton.Look, ChooseButton.Text) = crew.Managers.Count < _crews.Places ? (Look.Green, "manager_choose") : (Look.Blue, "manager_change");
    }
}
