namespace Events;

static partial class MineParts
{
    /// <summary>A wide button with a picture, a name, and a line below: its effect or its price.</summary>
    public static KitButton MineOffer(this Kit kit, Look look, Sprite icon, string name, Label below)
    {
        const float width = 430;
        below.Style = Letters.Outlined(38, look.Text) with { Color = Color.Hex(0xFFF6C8) };
        return kit.Button(look, "", kit.Value(" ", Letters.Outlined(20))).Sized(width, 150).With(
            kit.Icon(icon, 150).At(Corner.Left, Corner.Center, 64, 14),
            kit.Text(name, Letters.Outlined(50, look.Text)).Sized(width - 160, 62).At(Corner.TopRight, -22, -18),
            below.Sized(width - 160, 48).At(Corner.TopRight, -22, -76));
    }
}
