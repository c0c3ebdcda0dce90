using Engine;

namespace Game;

partial class ManagersScreen
{
    const float HeadHeight = 384;

    Page _page;
    Pill _count, _automated;
    Tabs _tabs;
    Node? _chests;
    ScrollView _list;
    ManagerCardSection<ManagerUIFoundCard> _found;
    ManagerCardSection<ManagerUINotFoundCard> _notFound;
    ManagerCardSection<ManagerUILockedCard> _locked;

    protected override Node Build(Kit kit)
    {
        var look = IsEvent ? HeaderLook.Purple : HeaderLook.Blue;
        var head = kit.Column(kit.Row(
            kit.Text("crew", Letters.Title(92, look.Dark)), _count = kit.Counter(Icon.Cards), kit.Space(),
            kit.Text("auto_collect", Letters.Outlined(38, look.Dark)), _automated = kit.Counter(Icon.Auto)));
        if (_shelf is not null)
            head.With(_chests = _shelf.Build(kit));
        head.With(_tabs = kit.Tabs(["crew_all", .. Trades.Select(trade => $"{trade}".Localized().InCapitals())]));
        _tabs.Node.ActiveSelf = !IsEvent;
        _list = kit.List(
            (_found = new(kit, null, OnFoundClicked)).Node,
            kit.ScaleRewards(ScaleRewardsConfig.Bourbon, ScaleRewardsConfig.Gems),
            (_notFound = new(kit, "crew_not_found", OnNotFoundClicked)).Node,
            (_locked = new(kit, "crew_locked")).Node);
        _page = kit.Page("crew", look, Icon.Cards, HeadHeight + (_shelf is null ? 0 : ICrewShelf.Height + Kit.Gap), head, _list);
        _page.CloseButton.Node.Parent!.With(
            kit.Balance(_upgrades.Currency.Currency, width: 380).At(Corner.TopLeft, 56, -29).Free(),
            kit.Balance(RewardId.CurrencyGem, width: 340).At(Corner.TopLeft, 480, -29).Free());
        return _page;
    }

    void PointAtShelf() => _chests!.PunchScale(.08f, .6f, 5).Delay(.2).Unscaled();
}
