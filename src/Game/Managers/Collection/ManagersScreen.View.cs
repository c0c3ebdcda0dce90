namespace Game;

partial class ManagersScreen
{
    const float HeadHeight = 384;

    /// <summary>In a wide window it holds only the purse and the tabs.</summary>
    const float LowHeadHeight = 266;

    Page _page;
    StaffRoom? _room;
    ColumnLayout _head;
    Node _title;
    Pill _count, _automated;
    Label _automatic;
    Tabs _tabs;
    Node? _chests;
    ScrollView _list;
    ManagerCardSection<ManagerUIFoundCard> _found;
    ManagerCardSection<ManagerUINotFoundCard> _notFound;
    ManagerCardSection<ManagerUILockedCard> _locked;

    protected override Node Build(Kit kit)
    {
        var look = IsEvent ? HeaderLook.Purple : HeaderLook.Blue;
        _head = kit.Column(_title = kit.Row(
            kit.Text("crew", Letters.Title(92, look.Dark)), _count = kit.Counter(Icon.Cards), kit.Space(),
            _automatic = kit.Text("auto_collect", Letters.Outlined(38, look.Dark)), _automated = kit.Counter(Icon.Auto)));
        if (_shelf is not null)
            _head.With(_chests = _shelf.Build(kit));
        _head.With(_tabs = kit.Tabs(["crew_all", .. Trades.Select(trade => $"{trade}".Localized().InCapitals())]));
        _tabs.Node.ActiveSelf = !IsEvent;
        _list = kit.List(
            (_found = new(kit, null, OnFoundClicked)).Node,
            kit.ScaleRewards(ScaleRewardsConfig.Bourbon, ScaleRewardsConfig.Gems),
            (_notFound = new(kit, "crew_not_found", OnNotFoundClicked)).Node,
            (_locked = new(kit, "crew_locked")).Node);
        _page = kit.Page("crew", look, Icon.Cards, FullHeadHeight, _head, _list);
        (_page.Scene, _page.Arrange) = (() => (_room = StaffRoom.Make(kit)).Node, Arrange);
        _page.CloseButton.Node.Parent!.With(
            kit.Balance(_upgrades.Currency.Currency, width: 380).At(Corner.TopLeft, 56, -29).Free(),
            kit.Balance(RewardId.CurrencyGem, width: 340).At(Corner.TopLeft, 480, -29).Free());
        return _page;
    }

    float FullHeadHeight => HeadHeight + (_shelf is null ? 0 : ICrewShelf.Height + Kit.Gap);

    /// <summary>A wide window has room for the chests beside the album, and for more cards in a row.</summary>
    void Arrange()
    {
        var folds = Lying.Folds;
        _page.HeaderHeight = folds ? LowHeadHeight : FullHeadHeight;
        _shelf?.StandsOnBench = folds;
        _room?.Arrange(folds);
        if (folds)
            _room!.Take(_title, _chests);
        else
        {
            if (_chests is not null)
            {
                _head.With(_chests);
                _chests.MoveToBack();
            }
            _head.With(_title);
            _title.MoveToBack();
        }
        const float step = ManagerUICard.Width + 28;
        var more = folds ? Math.Max(0, (int)((Lying.Width / 2 - Kit.PageWidth) / step)) : 0;
        _page.ListWidth = Kit.PageWidth + more * step;
        _found.Columns = _notFound.Columns = _locked.Columns = ManagerCardSection<ManagerUIFoundCard>.UsualColumns + more;
        if (IsOpened.CurrentValue)
            GenerateCards();
    }

    void PointAtShelf() => _chests!.PunchScale(.08f, .6f, 5).Delay(.2).Unscaled();
}
