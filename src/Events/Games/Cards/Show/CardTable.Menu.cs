namespace Events;

// What there is to win.
partial class CardTable
{
    /// <summary>Scarlett slides the menu over the felt. <see cref="PutAway"/> takes it back.</summary>
    public void ShowMenu(int deck, params IReadOnlyList<CardPrize> prizes)
    {
        PutAway();
        _deck.ActiveSelf = _rule.Enabled = false;
        var low = _shape.Lies ? -70 : -90;
        var menu = Make("menu", new DeckMenu(deck, prizes));
        _wares.Add(menu.At(Corner.Center, 0, low).Node);
        menu.Fit(_shape.Lies);
        menu.Rect.SlideYTo(low, .45f).From(420).Ease(Ease.OutCubic).Unscaled().Link(menu.Node);
        _audio.Play(Effects.Whoosh, volume: .5f);
    }
}
