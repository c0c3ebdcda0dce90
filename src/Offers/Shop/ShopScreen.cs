using R3;

namespace Offers;

/// <summary>The store beside the highway: one long page with a shelf for everything that is for sale.</summary>
public sealed partial class ShopScreen : Window
{
    readonly Dictionary<IShopSection, Node> _shelves = [];
    IShopSection[] _sections;
    ShopPlace _place;
    MIAPRewardProvider _purchases;
    MUI _ui;

    public override string WindowType => "Shop";
    public override QueuedEventType Queue => QueuedEventType.ShopScreen;
    public override bool IsFullScreen => true;

    /// <summary>Some shelves haven't been put up yet. One comes with each frame.</summary>
    public bool IsGrowing => Missing.Any();

    public ScrollView List => _list;

    IEnumerable<IShopSection> Shelved => _sections.Where(section => section.Place != ShopPlace.Offers);
    IEnumerable<IShopSection> Missing => Shelved.Where(section => section.IsAvailable && !_shelves.ContainsKey(section));

    void Construct(IEnumerable<IShopSection> sections, MIAPRewardProvider purchases, MUI ui) =>
        (_sections, _purchases, _ui) = ([.. sections.OrderBy(section => section.Place)], purchases, ui);

    /// <summary>Shows where this is sold, as soon as the page has its turn on the screen.</summary>
    public void Show(ShopPlace place)
    {
        _place = place;
        if (!IsOpened.CurrentValue || IsClosing)
        {
            OpenByFade();
            return;
        }
        // Such as the chest that was too dear.
        foreach (var popup in _ui.OpenedWindows.SkipWhile(window => window != this).Skip(1).ToArray())
            popup.CloseByFade();
        Focus();
    }

    void Focus()
    {
        foreach (var section in Missing.ToArray())
            PutUp(section);
        var top = 0f;
        if (Shelved.LastOrDefault(section => section.Place <= _place && _shelves.ContainsKey(section)) is { } target)
        {
            Runtime.Current.Ui.LayOut(Rect);
            var shelf = _shelves[target].Rect;
            top = _list.Content.Max.Y - _list.Content.From(shelf, shelf.Max).Y - AwningHeight - Kit.Gap;
        }
        _list.Stop();
        _list.Offset = new(0, Math.Clamp(top, 0, _list.Range.Y));
        _place = ShopPlace.Offers;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _deals.Refresh();
        foreach (var (section, shelf) in _shelves)
        {
            shelf.ActiveSelf = section.IsAvailable;
            if (shelf.ActiveSelf)
                section.Refresh();
        }
        _list.Stop();
        _list.Position = new(0, 1);
        if (_place == ShopPlace.Offers)
            Grow().Detach();
        else
            Focus();
    }

    protected override void SubscribeEvents() => WhileOpen(_purchases.OnRewardGranted.Subscribe(_ =>
    {
        _confetti.Play();
        _deals.Refresh();
    }));

    /// <summary>First what is seen at once. The rest follows while the player looks at that.</summary>
    async Task Grow()
    {
        var height = _deals.Node.ActiveSelf ? _deals.Node.Rect.Height : 0;
        while (Missing.FirstOrDefault() is { } section)
        {
            if (height > Rect.Height)
                await Wait.NextFrame(OpenToken);
            height += PutUp(section).Rect.Height;
        }
    }

    Node PutUp(IShopSection section)
    {
        var shelf = _shelves[section] = section.Build(_kit);
        shelf.Add(new Arrival(_list));
        _list.Content.Node.Add(shelf);
        // Behind all that stand above it; two rows come before the first.
        shelf.SiblingIndex = 2 + Shelved.TakeWhile(other => other != section).Count(_shelves.ContainsKey);
        section.Refresh();
        return shelf;
    }
}
