namespace Events;

/// <summary>
/// A button beside Dolly's pass that nobody should press. She has a remark for each time that somebody does: the first brings a code, the twelfth an offer, and
/// from then on it throws paper.
/// </summary>
sealed class DontPress(KitButton button, ParticleSystem paper) : Component
{
    const int Patience = 12;

    const string Code = "CACTUSNEEDSWATER";

    PromoCodeController _codes;
    TipController _tips;
    MUI _ui;
    IShop? _shop;
    string? _remark;

    void Construct(PromoCodeController codes, TipController tips, MUI ui, IEnumerable<IShop> shops) => (_codes, _tips, _ui, _shop) = (codes, tips, ui, shops.Only());

    protected override void OnCreate() => button.Clicked += Answer;

    /// <summary>What brings a code or an offer also has a remark, which waits until they no longer cover it.</summary>
    protected override void OnUpdate()
    {
        if (_remark is null || _ui.OpenedWindows[^1] is not PassScreen)
            return;
        _tips.ShowTip(_remark, button.Rect, Lying.IsNow ? TipDirection.Up : TipDirection.Down);
        _remark = null;
    }

    void Answer()
    {
        var pressed = PrefsManager.GetInt(PlaygroundKeys.Pressed);
        _remark = $"tanks_button_{pressed}";
        if (pressed == Patience)
        {
            paper.Play();
            return;
        }
        PrefsManager.SetInt(PlaygroundKeys.Pressed, pressed + 1);
        _codes.TryReceivePromoCode(Code, 100);
        if (pressed + 1 == Patience && _shop is { IsOpen: true })
            _shop.Show(Game.ShopPlace.Gems);
    }

    public static KitButton Make(Kit kit)
    {
        var paper = kit.Effect(Ambience.Confetti(200, playsAtOnce: false));
        var button = kit.Button(Look.Red, "tanks_button").Sized(250, 140).With(paper.At(Corner.Center));
        button.Node.Add(new DontPress(button, paper));
        return button;
    }
}
