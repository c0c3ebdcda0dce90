namespace Game;

partial class Kit
{
    public Image Icon(Sprite icon, float size = 88) => Picture(icon, size, size);

    /// <summary>A plate, glow or shade that lets taps through. It can get its look later.</summary>
    public Image Surface(Sprite? sprite = null) => Make("surface", new Image(sprite) { TakesTaps = false });

    /// <summary>Something the player has, gets or pays: its icon and how much of it.</summary>
    public Amount Amount(Sprite icon, string text = "", float size = 51, TextStyle? style = null)
    {
        var amount = Make("amount", new Amount());
        amount.Node.Add(new RowLayout());
        amount.Node.Add(Icon(icon), Value(text, style ?? Letters.Value(size)));
        amount.Size = size;
        return amount;
    }
}
