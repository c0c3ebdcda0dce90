using System.Numerics;

namespace Features;

/// <summary>A car and a box of cards lay under the garbage, and there is room for one. The player keeps it for good.</summary>
sealed class LostAndFoundPopup : Window
{
    (Image Tile, KitButton Keep, Button Look) _car, _box;
    MUI _ui;
    bool _isDecided;

    /// <summary>The player has chosen.</summary>
    public event Action<CollectionKind>? Picked;

    public override bool KeepsScreen => true;

    void Construct(MUI ui) => _ui = ui;

    protected override Node Build(Kit kit)
    {
        _car = Thing(kit, "found_car", LostThings.Car, new(0xFFD88A, 0xF08A3C), 0x8A3E04);
        _box = Thing(kit, "found_box", LostThings.Box, new(0x9CE8DC, 0x2A9C98), 0x0A4A46);
        var popup = kit.Popup("found_title", HeaderLook.Green, kit.Paragraph("found_text", 960), kit.Row(28, _car.Tile, _box.Tile), kit.Hint("found_other"));
        popup.CloseButton.Node.ActiveSelf = false;
        return popup;
    }

    protected override void OnAwakeInner()
    {
        _car.Keep.Clicked += () => Keep(CollectionKind.Cars);
        _box.Keep.Clicked += () => Keep(CollectionKind.Cards);
        _car.Look.Clicked += () => _ui.ShowWindowByFade<AutoparkInfoPopup>();
        _box.Look.Clicked += () => _ui.ShowWindowByFade<VaultInfoPopup>();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _isDecided = false;
        _car.Tile.Transform.LocalScale = _box.Tile.Transform.LocalScale = Vector3.One;
    }

    /// <summary>The window can't be closed without a choice.</summary>
    protected override void CloseClicked() { }

    /// <summary>The other thing goes back to where it came from.</summary>
    void Keep(CollectionKind kind)
    {
        if (_isDecided)
            return;
        _isDecided = true;
        var (kept, left) = kind == CollectionKind.Cars ? (_car, _box) : (_box, _car);
        new Sequence(this).Unscaled().Link(Node)
            .Insert(0, kept.Tile.ScaleTo(1.06f, .3f).Ease(Ease.OutBack))
            .Insert(0, left.Tile.ScaleTo(0, .45f).Ease(Ease.InBack))
            .Interval(.35).OnComplete(() =>
            {
                Picked?.Invoke(kind);
                CloseByFade();
            });
    }

    static (Image, KitButton, Button) Thing(Kit kit, string name, Trinket thing, Tones tones, uint dark)
    {
        var (keep, look) = (kit.Button(Look.Green, "found_keep").Sized(400, 140), kit.RoundButton(Icon.Info, 100).At(Corner.TopRight, -14, -14));
        var picture = kit.TapArea().Fill(new(0, 0, 0, 180));
        picture.Clicked += look.Click;
        return (kit.Surface(Surfaces.Tile(tones, dark, 46)).Sized(486, 880).With(
            kit.Surface(Surfaces.Halo(0xFFFFFF)).Sized(560, 480).At(Corner.Top, 0, 30),
            kit.Photo(thing, 430).At(Corner.Top, 0, -6),
            kit.Text(name, Letters.Outlined(62, dark)).Sized(460, 76).At(Corner.Top, 0, -434),
            kit.Text(name + "_text", Letters.Paragraph(40, dark)).Sized(440, 170).At(Corner.Top, 0, -512),
            picture, look, keep.At(Corner.Bottom, 0, 26)), keep, look);
    }
}
