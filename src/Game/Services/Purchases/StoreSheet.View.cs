using Engine;

namespace Game;

partial class StoreSheet
{
    protected override IEnumerable<Node> Build(Kit kit)
    {
        _buy = kit.Button(Look.Green, "").Sized(560, 176);
        _buy.Node.All<Label>().Single().SetText("store_buy", product.Price);
        yield return _popup = kit.Popup("store_title", HeaderLook.Green,
            kit.Text(product.Name, Letters.Value(66)),
            kit.Paragraph("store_free", 980),
            kit.Column(0,
                kit.Hint("store_card"),
                _cards = kit.Tabs([.. Enum.GetNames<TestCard>().Select(card => "store_card_" + card)])),
            kit.Row(Kit.WideGap, _cancel = kit.Button(Look.Blue, "cancel").Sized(370, 150), _buy));
    }
}
