namespace Game;

partial class Kit
{
    /// <summary>An icon on a disc.</summary>
    public Image Medallion(Tones tones, float size, Node icon) => Icon(Surfaces.Disc(tones, size, 0), size).With(icon);

    /// <summary>The green sign of something that the player can afford to upgrade.</summary>
    public Image UpgradeBadge(float size) => Medallion(Tones.Green, size, Icon(Art.Icon.Up, size * .73f));

    /// <summary>A golden seal that says how many, or how many times as much.</summary>
    public Image Seal(string text, float size) =>
        Icon(Surfaces.Seal(Tones.Gold), size).With(Value(text, Letters.OnGold(size * .44f)).Fill(new(size * .1f, 0)));

    /// <summary>The sign "new" for the upper right corner of something that the player gets for the first time.</summary>
    public Node NewMark(float scale = 1) =>
        Picture(Surfaces.Panel(Tones.Red, 40 * scale), 230 * scale, 110 * scale).At(Corner.TopRight, Corner.Center, -90 * scale, -14 * scale)
            .With(Text("new_mark", Letters.Outlined(62 * scale, 0x8A1018)).Fill(new(18 * scale, 0)));
}
