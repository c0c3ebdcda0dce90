namespace Events;

/// <summary>One of the two tabs of the prizes: by step, and by place.</summary>
sealed class PrizeSign(Image plate, Label label) : Button
{
    static readonly Tones Chosen = new(0xFFE28A, 0xFFAE2A), Other = new(0x6C7CB8, 0x40508C);

    public bool IsOpen
    {
        set
        {
            Interactable = !value;
            plate.Sprite = Surfaces.Block(value ? Chosen : Other, 34);
            plate.Rect.Offsets = new(0, value ? 0 : 16, 0, 0);
            label.Style = Letters.Outlined(value ? 62 : 54, value ? 0x7A3E04 : Inking.Ink);
        }
    }

    public static PrizeSign Make(Kit kit, string text, Sprite icon)
    {
        var (plate, label) = (kit.Surface().Fill(), kit.Text(text, Letters.Outlined(60)).Fill(new(130, 10, 24, 30)));
        var sign = Kit.Make(text, new PrizeSign(plate, label), 590, 148);
        sign.Node.Add(new Image { Color = Color.Clear });
        return sign.With(plate, kit.Icon(icon, 104).At(Corner.Left, 22, 8), label);
    }
}
