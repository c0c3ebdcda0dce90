using Engine;
using R3;

namespace Game;

/// <summary>All of the player's managers who fit a station, to be sent there, called back or levelled.</summary>
public sealed class ManagersSelectScreen : ModeledWindow<StationId>
{
    const float ListHeight = 900;

    /// <summary>They leave room for a word on where others come from.</summary>
    const int FewCards = 1;

    readonly List<ManagerSelectCard> _cards = [];
    Popup _popup;
    StationCrewSummary _summary;
    Label _heading;
    ColumnLayout _more;
    ScrollView _list;
    ManagerAssignFeedbackTooltip _feedback;
    StationCrews _crews;
    MManagers _managers;
    ManagersScreenPresenter _presenter;
    ICurrentLevel _current;
    MAudio _audio;

    public override bool Temporary => true;

    /// <summary>The best first.</summary>
    public IReadOnlyList<ManagerSelectCard> Cards => _cards;

    public KitButton CloseButton => _popup.CloseButton;

    void Construct(StationCrews crews, MManagers managers, ManagersScreenPresenter presenter, ICurrentLevel current, MAudio audio) =>
        (_crews, _managers, _presenter, _current, _audio) = (crews, managers, presenter, current, audio);

    protected override Node Build(Kit kit)
    {
        var heading = kit.SectionHeader("");
        _heading = heading.All<Label>().Single();
        _more = kit.Empty(Icon.Chest, "no_available_managers");
        _list = kit.List(_more);
        _list.Node.Require<LayoutItem>().Height = ListHeight;
        _summary = kit.StationCrewSummary(slotWidth: 270);
        _summary.ProfitRect.Node.Add(_feedback = kit.ManagerAssignFeedbackTooltip());
        return _popup = kit.Popup("", HeaderLook.Blue, _summary, kit.Column(0, heading, _list)).ClosedByBackdrop();
    }

    protected override void OnAwakeInner()
    {
        foreach (var slot in _summary.Slots)
            slot.Clicked += () => ShowCard(slot.Manager);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Look = _current.Level.BuildingOf(Model).Business.Site.Model.Header();
        _popup.Title.Text = $"{Model.Type}".Localized().InCapitals();
        _heading.SetText("available_managers", $"{ManagersConfig.GetCorrespondingType(Model.Type)}".Localized().InCapitals());
        foreach (var card in _crews.Candidates(Model))
            Add(card);
        _more.Node.ActiveSelf = _cards.Count <= FewCards;
        _more.Node.All<Label>().Single().SetText(_cards.Count == 0 ? "no_available_managers" : "more_managers_in_chests");
        _more.Node.MoveToFront();
        Refresh(animate: false);
    }

    protected override void SubscribeEvents() => WhileOpen(_managers.Inventory.CollectionUpdated.Subscribe(_ => Refresh(animate: true)));

    void Add(ManagerCard card)
    {
        var row = new Kit().ManagerSelectCard();
        _list.Content.With(row);
        row.Face.Initialize(card);
        row.Face.Clicked += () => ShowCard(card);
        row.AssignButton.Clicked += () => Toggle(card);
        _cards.Add(row);
    }

    void Toggle(ManagerCard card)
    {
        var business = _current.Level.BuildingOf(Model).Business;
        var before = business.Income;
        if (_managers.GetStationOf(card) == Model)
            _crews.Recall(card);
        else
            _crews.Assign(card, Model);
        _audio.Play(Effects.Card);
        _feedback.Show(before, business.Income);
        Refresh(animate: true);
    }

    void ShowCard(ManagerCard? card)
    {
        if (card is not null && !ManagersActivator.AwaitsUpgradeLesson)
            _presenter.ShowCard(card);
    }

    void Refresh(bool animate)
    {
        _summary.Show(Model, animate);
        var suggested = _crews.HasAvailableManagers(Model) ? _cards.Find(row => _managers.GetStationOf(row.Card) is null) : null;
        foreach (var row in _cards)
            row.Show(Model, _crews.Of(Model).Requirement, isSuggested: row == suggested);
    }
}
