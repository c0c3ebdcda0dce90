namespace Features;

partial class OrdersScreen
{
    KitButton _close;
    RoundButton _info;
    BottomBar _bar;

    protected override Node Build(Kit kit)
    {
        foreach (var page in Pages)
            page.Build(kit);
        _bar = kit.BottomBar(null, [kit.BottomTab(Icon.Quest, "orders_tab")], [kit.BottomTab(OrderPapers.Recipe, "orders_recipes_tab")], turnsUpright: true);
        _close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _info = kit.RoundButton(Icon.Info, 104).At(Corner.TopRight, -172, -25);
        var head = Node.Ui("head").Sized(Kit.PageWidth, 147).At(Corner.Top).Lies(head => head.At(Corner.TopRight)).With(
            kit.Balance(RewardId.CurrencyGem, width: 340).At(Corner.TopLeft, _tokens.AreInUse ? 415 : 56, -29), _info, _close);
        if (_tokens.AreInUse)
            head.With(kit.Balance(RewardId.CurrencyPrestigeToken, width: 300).At(Corner.TopLeft, 56, -29));
        var whole = Node.Ui("cellar").Fill().With([.. Pages.Select(page => page.Ground)]);
        whole.Add(kit.Surface(Surfaces.Fade(0x0A0A26)).Wide(Corner.TopLeft, 230).Faint(.85f), _bar);
        whole.Add([.. Pages.Select(page => page.Front)]);
        return CellarFrame.Make(Lying.Framed(whole.With(head)), _close);
    }
}
