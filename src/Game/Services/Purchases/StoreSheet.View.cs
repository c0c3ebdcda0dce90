using LiveOps;

namespace Game;

partial class StoreSheet
{
    protected override IEnumerable<Node> Build(Kit kit)
    {
        _buy = kit.Button(Look.Green, "").Sized(560, 176);
        _buy.Node.All<Label>().Single().SetText("store_buy", sale.Product.Price);
        yield return _popup = kit.Popup("store_title".Localized().InCapitals(), HeaderLook.Green,
            kit.Row(Kit.WideGap, Ware(kit), kit.Column(20, kit.Text(Title, Letters.Value(70)), kit.Paragraph("store_free", 640))),
            kit.Column(0,
                _cards = kit.Tabs([.. Enum.GetNames<TestCard>().Select(card => "store_card_" + card)]),
                kit.Card(150, _outcome = kit.Text("", Letters.Paragraph(44)).Grow())),
            kit.Row(Kit.WideGap, _cancel = kit.Button(Look.Blue, "cancel").Sized(370, 150), _buy));
    }

    /// <summary>A pack of gems is called by their number. While a booster makes more of them, only its card has the right one.</summary>
    string Title => sale.Product.Id.StartsWith("gems_", StringComparison.Ordinal) && sale.Goods is [var gems] && gems.GetIntAmount() != sale.Product.Rewards[0].Amount
        ? "loot_gems" : sale.Deal is { Title: { Length: > 0 } title } ? title : sale.Product.Name;

    Node Ware(Kit kit)
    {
        if (sale.Goods is not [var only])
            return kit.Icon(Icon.Gift, 290);
        var look = RewardLooks.Of(only);
        return kit.RewardCard(look.Icon, look.GetAmountText(only), look.Rarity, 290);
    }
}
