namespace Game;

partial class FadeScreen
{
    protected override Node Build(Kit kit)
    {
        TopPoint = Node.Ui("above").Fill();
        _cover = new() { Color = Color.Hex(0x0E0A28) };
        var cover = Node.Ui("darkness").Fill();
        cover.Add(_cover);
        cover.Add(_light = kit.Spotlight());
        return Node.Ui("fade").Fill().With(cover, TopPoint);
    }
}
