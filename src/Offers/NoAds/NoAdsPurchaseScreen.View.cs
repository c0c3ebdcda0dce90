namespace Offers;

partial class NoAdsPurchaseScreen
{
    const float Dark = .86f;

    static readonly Sprite Blade = new("blade", new(760, 40, canvas => canvas.Fill(Shape.Path("M0 20 L620 4 L760 20 L620 36 Z"), 0xFFFFFF, 0xC8F0FF)) { Bleed = new(20) });

    Image _dim, _flash;
    Image[] _blades;
    Node[] _pieces;
    ModelView _television;
    Label _silence;

    protected override Node Build(Kit kit)
    {
        _dim = kit.Dim();
        _flash = Picture(Surfaces.Halo(0xFFFFFF), 1300, 1300).At(Corner.Center);
        _flash.Alpha = 0;
        _pieces = [.. BrokenTelevision.Pieces.Select(piece => piece.Mesh.Placed(shadow: false))];
        _television = kit.Stage(new("television") { _pieces }, 0, 0, default, 1, 6, 12, 20, LoudTelevision.Dusk).Fill();
        _blades = [.. BrokenTelevision.Cuts.Select(cut =>
        {
            var blade = Picture(Blade, 760, 40).At(Corner.Center);
            blade.Alpha = 0;
            blade.Transform.LocalRotation = Rotations.Euler(0, 0, float.RadiansToDegrees(MathF.Atan2(cut.To.Y - cut.From.Y, cut.To.X - cut.From.X)));
            return blade;
        })];
        _silence = kit.Text("no_ads_silence", Letters.Title(150, 0x3A1258)).Sized(1200, 200).At(Corner.Center);
        _silence.Transform.LocalScale = default;
        Spread(0);
        return Node.Ui("silence").Fill().With([_dim, kit.TapArea().Fill(), _television, .. _blades, _flash, _silence]);
    }
}
