using R3;

namespace Game;

/// <summary>
/// Who works at a station, what that brings, and what it takes to end the tapping. All of the player's managers who fit can be sent there or called
/// back.
/// </summary>
public sealed partial class ManagersAssignScreen : ModeledWindow<StationId>
{
    /// <summary>With so few cards, there is room below them to say where to find more managers.</summary>
    const int FewCards = 1;

    /// <summary>Seconds for which a plate says that the business is renovated, before it says again what it is about.</summary>
    const float NewsTime = 5;

    readonly Subject<Unit> _stateUpdated = new();
    readonly List<ManagerSelectCard> _cards = [];
    StationCrews _crews;
    MManagers _managers;
    ManagersScreenPresenter _presenter;
    ICurrentLevel _current;
    MAudio _audio;
    TipController _tips;
    IAssignBanner[] _banners;

    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool IsFullScreen => true;

    /// <summary>The best first.</summary>
    public IReadOnlyList<ManagerSelectCard> Cards => _cards;

    public Rect ProfitRect => _profit.Rect;
    public Rect AutomatisationBlockRect => _auto.Rect;

    /// <summary>Fires when the window has opened, and when the player has changed who works there.</summary>
    public Observable<Unit> StateUpdated => _stateUpdated;

    void Construct(StationCrews crews, MManagers managers, ManagersScreenPresenter presenter, ICurrentLevel current, MAudio audio, TipController tips,
        IEnumerable<IAssignBanner> banners) =>
        (_crews, _managers, _presenter, _current, _audio, _tips, _banners) = (crews, managers, presenter, current, audio, tips, [.. banners]);

    protected override void OnAwakeInner()
    {
        foreach (var (place, notice) in _windows.Notices.Index())
            notice.Clicked += () => Knock(place, notice);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _crews.Trim(Model);
        var stat = _current.Level.BuildingOf(Model).Building.Stat;
        var isRenovationNews = stat.RenovationVisited.Value;
        stat.RenovationVisited.Value = false;
        Dress(isRenovationNews);
        Refresh(animate: false);
        if (!isRenovationNews)
            return;
        _auto.PunchScale(.15f, .4f, 1).Delay(.4).Unscaled();
        Tween.After(NewsTime, () => _auto.Name.SetText("auto_collect")).Unscaled().Link(Node);
    }

    protected override void SubscribeEvents()
    {
        foreach (var banner in _banners)
            WhileOpen(banner.Changed.Subscribe(_ => Refresh(animate: true)));
        WhileOpen(_managers.Inventory.CollectionUpdated.Subscribe(_ => Refresh(animate: true)));
        _stateUpdated.OnNext(default);
    }

    protected override void OnClosed() => Clear();

    ManagerSelectCard? Suggested => _crews.HasAvailableManagers(Model) ? _cards.Find(row => _managers.GetStationOf(row.Card) is null) : null;

    void Toggle(ManagerCard card)
    {
        var business = _current.Level.BuildingOf(Model).Business;
        var before = business.Income;
        if (_managers.GetStationOf(card) == Model)
            _crews.Recall(card);
        else
            _crews.Assign(card, Model);
        // The same button would undo the change, so whoever taps on must pause first.
        Runtime.Current.Pointers.LetRest(atMost: double.PositiveInfinity);
        _audio.Play(Effects.Card);
        _feedback.Show(before, business.Income);
        Refresh(animate: true);
        _stateUpdated.OnNext(default);
    }

    /// <summary>Answers a tap on a window: shows the manager who stands there, or sends the suggested one to an empty window.</summary>
    void Knock(int place, StaffNotice notice)
    {
        if (_crews.Of(Model).Managers.ElementAtOrDefault(place) is { } card)
            _presenter.ShowCard(card);
        else if (place >= _crews.Places)
            _tips.ShowTip(notice.Text.Text, notice.Rect);
        else if (Suggested is { } row)
            Toggle(row.Card);
        else
            _tips.ShowTip("more_managers_in_chests", notice.Rect);
    }

    void Refresh(bool animate)
    {
        Fill();
        var crew = _crews.Of(Model);
        var suggested = Suggested;
        foreach (var row in _cards)
            row.Show(Model, crew, isSuggested: row == suggested, needsMainPlace: _crews.NeedsMainPlace(row.Card, crew));
        foreach (var banner in _banners)
            banner.Show(Model);
        ShowCrew(crew, animate);
    }

    /// <summary>Somebody new may have come while the window was open.</summary>
    void Fill()
    {
        var candidates = _crews.Candidates(Model).ToArray();
        if (candidates.Length == _cards.Count)
            return;
        Clear();
        foreach (var card in candidates)
            Add(card);
    }

    void Clear()
    {
        foreach (var card in _cards)
            card.Node.Destroy();
        _cards.Clear();
    }
}
