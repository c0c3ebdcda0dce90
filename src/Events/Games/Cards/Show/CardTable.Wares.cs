namespace Events;

// What Scarlett sells.
partial class CardTable
{
    /// <summary>Puts other things on the table, each with the button that gets it. The dealt cards are hidden until <see cref="PutAway"/>.</summary>
    public void Show(params ReadOnlySpan<Ware> wares)
    {
        PutAway();
        _deck.ActiveSelf = _rule.Enabled = false;
        for (var place = 0; place < wares.Length; place++)
        {
            var (kit, x) = (new Kit(), (place - (wares.Length - 1) / 2f) * Step);
            var card = kit.PlayingCard(place).At(Corner.Center, x, 44);
            _wares.Add(card.Shade.Node, card.Node, wares[place].Button.Sized(372, 136).At(Corner.Center, x, -318).Node);
            if (wares[place].Note is { } note)
                _wares.Add(kit.Text(note, Letters.Outlined(40)).Sized(1000, 50).At(Corner.Center, x, -426).Node);
            (card.Prize, card.IsOpen, card.Breath) = (wares[place].Look, true, 1);
            wares[place].Shown?.Invoke();
            card.ScaleTo(1, .35f).From(new System.Numerics.Vector3(.2f)).Ease(Ease.OutBackBy(1.2)).Delay(place * .08f).Unscaled().Link(card.Node);
        }
        _audio.Play(Effects.Whoosh, volume: .5f);
    }

    /// <summary>Removes what was for sale, or the menu, and shows the dealt cards again.</summary>
    public void PutAway()
    {
        var menu = _wares.All<DeckMenu>().FirstOrDefault();
        foreach (var ware in _wares.Children.Where(ware => ware != menu?.Node).ToArray())
            ware.Destroy();
        if (menu is not null)
            Fold(menu);
        (_deck.ActiveSelf, _rule.Enabled, _bank.Node.ActiveSelf) = (true, true, HasBank);
    }
}

/// <summary>Something that is for sale, and the button that gets it.</summary>
sealed record Ware(CardPrize Look, KitButton Button)
{
    /// <summary>The text key of a note about it.</summary>
    public string? Note { get; init; }

    /// <summary>Called when it lies on the table, to set up its button.</summary>
    public Action? Shown { get; init; }
}
