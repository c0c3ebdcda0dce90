using System.Numerics;

namespace Events;

// The menu with the prizes of a deck.
partial class CardTable
{
    /// <summary>Scarlett slides the menu over the felt, and in a portrait window over the bank. <see cref="PutAway"/> takes it back.</summary>
    public void ShowMenu(int deck, IReadOnlyList<Reward> prizes)
    {
        PutAway();
        _deck.ActiveSelf = _rule.Enabled = false;
        var (low, tilt) = (_shape.Lies ? -70 : -90, DeckMenu.Tilt(_shape.Lies));
        var menu = Make("menu", new DeckMenu(deck, prizes));
        _wares.Add(menu.At(Corner.Center, 0, low).Node);
        FitMenu(menu);
        menu.SlideTo(new Vector2(0, low), .45f).From(new(-160, 420)).Ease(Ease.OutCubic).Unscaled().Link(menu.Node);
        menu.TurnTo(new(0, 0, tilt), .55f).From(new(0, 0, tilt + 7)).Ease(Ease.OutBack).Unscaled().Link(menu.Node);
        foreach (var (number, prize) in menu.Node.All<RewardPreview>().Index())
            prize.ScaleTo(1, .3f).From(new Vector3(.2f)).Ease(Ease.OutBack).Delay(.2f + number * .05f).Unscaled().Link(prize.Node);
        _audio.Play(Effects.Whoosh, volume: .5f);
    }

    void FitMenu(DeckMenu menu)
    {
        menu.Fit(_shape.Lies);
        _bank.Node.ActiveSelf = _shape.Lies && HasBank;
    }

    /// <summary>Folds the menu, and lets it vanish up Scarlett's sleeve.</summary>
    void Fold(DeckMenu menu)
    {
        menu.Transform.KillTweens();
        new Sequence().Unscaled().Link(menu.Node)
            .Insert(0, menu.ScaleTo(new Vector3(1, .12f, 1), .14f).Ease(Ease.InQuad))
            .Insert(.14, menu.SlideTo(Hand, .28f).Ease(Ease.InCubic)).Insert(.14, menu.ScaleTo(.05f, .28f).Ease(Ease.InCubic))
            .Call(.42, menu.Node.Destroy);
    }
}
