namespace Game;

partial class RewardsScreen
{
    protected override Node Build(Kit kit)
    {
        var whole = kit.RewardStage().With(
            _title = kit.Text("", Letters.Title(120, 0x7A2E08)).Sized(1200, 160).At(Corner.Top, 0, -70),
            _chest = kit.TreasureChest(ChestModel.Violet, 850).At(Corner.Bottom, 0, 215),
            _cards = kit.Grid(3, 1, 1).At(Corner.Center, 0, 260),
            _hint = kit.TapHint(),
            _tap = kit.TapArea().Fill(),
            _panels = kit.Row(48).Sized(1240, 92).At(Corner.Top, 0, -29));
        _cards.Gap = new(34);
        _cards.Node.Add(new SizeFitter());
        whole.Node.Add(_whole = new Group());
        return whole;
    }
}
