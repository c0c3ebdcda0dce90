namespace Game;

partial class LevelLoadScreen
{
    /// <summary>Where the chains hang from, above the sign's middle.</summary>
    const float Hook = 1500;

    const float Shade = .35f;

    Group _group;
    Node _hook;
    Image _shade, _sign, _shield;
    Label _state, _name, _line;

    protected override Node Build(Kit kit)
    {
        var white = Letters.Value(120, 0xFFFFFF);
        var texts = kit.Column(14,
            _state = kit.Text("", white with { Size = 66 }),
            _name = kit.Text("", white with { Size = 150 }),
            _line = kit.Text("", white with { Size = 58, Font = Font.Bold })).Fill(new(70, 90, 70, 60));
        _shield = kit.RouteShield("18", 230).At(Corner.Top, Corner.Center, 0, 6);
        _sign = kit.RoadSign(1120, 520).With(texts, _shield).At(Corner.Center, 0, -Hook);

        var screen = Node.Ui("welcome").Fill();
        screen.Add(_group = new());
        _hook = Node.Ui("hook").Sized(0, 0).At(Corner.Center, 0, Hook + 240).With(_sign);
        return screen.With(_shade = kit.Dim(Shade), _hook);
    }
}

partial class Kit
{
    /// <summary>Darkens all that lies behind, and keeps taps from it.</summary>
    public Image Dim(float alpha = .59f) => Make("dim", new Image { Color = Color.Hex(0x120E30, alpha) }).Fill();

    /// <summary>A large sign over the road, hanging from two chains.</summary>
    public Image RoadSign(float width, float height)
    {
        var sign = Make("road sign", new Image(Surfaces.RoadSign()) { TakesTaps = false }, width, height);
        foreach (var x in new[] { -.34f, .34f })
            sign.With(Picture(Surfaces.Chain, 26, 1300).At(Corner.Top, Corner.Bottom, x * width, -6));
        return sign;
    }

    /// <summary>The highway's number, as it stands beside the road.</summary>
    public Image RouteShield(string number, float size) =>
        Picture(Surfaces.Shield, size, size).With(Value(number, Letters.Value(size * .46f, Inking.Ink)).Fill(new(0, size * .14f, 0, 0)));
}
