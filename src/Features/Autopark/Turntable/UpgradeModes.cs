namespace Features;

/// <summary>Chooses how many levels the large button buys.</summary>
sealed class UpgradeModes : Component
{
    static readonly string[] Names = ["x1", "x10", "Max"];

    readonly List<(Button Button, Image Face, Label Label)> _modes = [];

    internal UpgradeModes(Kit kit)
    {
        foreach (var (number, name) in Names.Index())
        {
            var (face, label) = (kit.Surface().At(Corner.Center), kit.Text(name, Letters.Outlined(46)));
            var button = kit.TapArea().Sized(126, 214).At(Corner.Left, 9 + number * 126).With(face.With(label.Fill(new(13, 0))));
            button.Clicked += () => Picked?.Invoke((AutoparkUpgradeMode)number);
            _modes.Add((button, face, label));
        }
    }

    public event Action<AutoparkUpgradeMode>? Picked;

    public void Show(AutoparkUpgradeMode chosen)
    {
        foreach (var (number, (_, face, label)) in _modes.Index())
        {
            var isChosen = number == (int)chosen;
            face.Sprite = isChosen ? Surfaces.ButtonFace(Look.Orange, 36) : Surfaces.Plate(new(0x33427A, 0x2C3A6E), 30);
            face.Rect.Size = isChosen ? new(128, 196) : new(118, 178);
            label.Style = Letters.Outlined(isChosen ? 56 : 44, isChosen ? Look.Orange.Text : Inking.Ink) with { Color = isChosen ? Color.White : Color.Hex(0xA9B8E8) };
        }
    }

    protected override void OnCreate() => Node.Add([.. _modes.Select(mode => mode.Button.Node)]);
}

static partial class TurntableParts
{
    public static UpgradeModes UpgradeModes(this Kit kit)
    {
        var modes = Make("modes", new UpgradeModes(kit), 396, 214);
        modes.Node.Add(new Image(Surfaces.BarTrack(60)));
        return modes;
    }
}
