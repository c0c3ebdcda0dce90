using R3;

namespace Offers;

/// <summary>The store beside the highway: one long page with a shelf for everything that is for sale.</summary>
public sealed partial class ShopScreen : Window
{
    readonly Dictionary<IShopSection, Node> _shelves = [];
    IShopSection[] _sections;
    ShopPlace _place;
    string? _way;
    PantrySection _pantry;
    MIAPRewardProvider _purchases;
    ClocksService _clocks;
    MUI _ui;

    public override string WindowType => _way ?? "Shop";
    public override QueuedEventType Queue { get; } = new(Urgency.Shop);
    public override bool IsFullScreen => true;

    public ScrollView List => _list;

    IEnumerable<IShopSection> Shelved => _sections.Where(section => section.Place != ShopPlace.Offers);
    IEnumerable<IShopSection> Missing => Shelved.Where(section => section.IsAvailable && !_shelves.ContainsKey(section));

    void Construct(IEnumerable<IShopSection> sections, PantrySection pantry, MIAPRewardProvider purchases, ClocksService clocks, MUI ui) =>
        (_sections, _pantry, _purchases, _clocks, _ui) = ([.. sections.OrderBy(section => section.Place)], pantry, purchases, clocks, ui);

    /// <summary>Shows the department where something is sold, as soon as the page has its turn on the screen.</summary>
    /// <inheritdoc cref="IShop.Show"/>
    public void Show(ShopPlace place, string? way = null)
    {
        _place = place;
        if (!IsOpened.CurrentValue || IsClosing)
        {
            _way = way;
            OpenByFade();
            return;
        }
        // Closes popups above the shop, such as that of a chest that the player couldn't pay.
        foreach (var popup in _ui.OpenedWindows.SkipWhile(window => window != this).Skip(1).ToArray())
            popup.CloseByFade();
        Focus(.4f);
    }

    void Focus(float seconds)
    {
        foreach (var section in Missing.ToArray())
            PutUp(section);
        var shown = Shelved.Where(section => _shelves.TryGetValue(section, out var shelf) && shelf.ActiveSelf).ToArray();
        var top = 0f;
        if ((shown.FirstOrDefault(section => section.Place == _place) ?? shown.LastOrDefault(section => section.Place < _place)) is { } target)
        {
            Runtime.Current.Ui.LayOut(Rect);
            var shelf = _shelves[target].Rect;
            top = Math.Clamp(_list.Content.Max.Y - _list.Content.From(shelf, shelf.Max).Y - AwningHeight - Kit.Gap, 0, _list.Range.Y);
        }
        _list.Stop();
        if (seconds > 0)
            Tween.Between(_list.Offset.Y, top, seconds, y => _list.Offset = new(0, y), _list).Ease(Ease.OutSine).Unscaled();
        else
            _list.Offset = new(0, top);
        _place = ShopPlace.Offers;
    }

    protected override void OnAwakeInner() => _list.DragBegan += _ => _list.KillTweens();

    protected override void OnOpened()
    {
        base.OnOpened();
        _way = null;
        (_bourbon.ActiveSelf, _hammers.ActiveSelf, _parts.ActiveSelf) = (_pantry.SellsBourbon, _pantry.SellsHammers, Sells(ShopPlace.Cars));
        _deals.Open();
        foreach (var (section, shelf) in _shelves)
        {
            shelf.ActiveSelf = section.IsAvailable;
            if (shelf.ActiveSelf)
                section.Refresh();
        }
        _list.Stop();
        _list.Position = new(0, 1);
        // A player who hasn't asked for anything in particular is led to the crew's free chest.
        if (_place == ShopPlace.Offers && Shelved.FirstOrDefault(section => section is { IsAvailable: true, HasGift: true }) is { } gift)
            _place = gift.Place;
        if (_place != ShopPlace.Offers)
            Focus(0);
        Grow().Detach();
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_purchases.OnRewardGranted.Subscribe(_ =>
        {
            _confetti.Play();
            _deals.Refresh();
        }));
        WhileOpen(_clocks.Seconds.Subscribe(_ => _deals.ShowTimeLeft()));
        // What was just bought may still fly from its banner.
        WhileOpen(_clocks.Seconds.Where(_ => !_purchases.IsBusy).Subscribe(_ => _deals.Tidy()));
    }

    /// <summary>Builds a shelf in each frame while the page fades in. The first is there at once.</summary>
    async Task Grow()
    {
        while (Missing.FirstOrDefault() is { } section)
        {
            PutUp(section);
            await Wait.NextFrame(OpenToken);
        }
        while (_deals.IsGrowing)
        {
            _deals.Refresh();
            await Wait.NextFrame(OpenToken);
        }
    }

    bool Sells(ShopPlace place) => _sections.Any(section => section.Place == place && section.IsAvailable);

    void PutUp(IShopSection section)
    {
        var shelf = _shelves[section] = section.Build(_kit);
        shelf.Add(new Arrival(_list, section));
        _list.Content.Node.Add(shelf);
        // Keeps the shelves in their order. The awning's room and the offers come before the first.
        shelf.SiblingIndex = (_deals.Node.Parent == _list.Content.Node ? 2 : 1) + Shelved.TakeWhile(other => other != section).Count(_shelves.ContainsKey);
        section.Refresh();
    }
}
