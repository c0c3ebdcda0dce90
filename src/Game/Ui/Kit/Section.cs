namespace Game;

partial class Kit
{
    /// <summary>The heading of a group on a page: its name between two lines.</summary>
    /// <param name="isOnDark">Whether the heading stands on a dark wall. Its letters are pale then; on paper they are brown.</param>
    public Node SectionHeader(string text, bool isOnDark = false)
    {
        var (letters, lines) = isOnDark ? (Letters.Outlined(48, 0x0E2A40), 0xD8F2F0u) : (Letters.Value(48, Letters.LightBrown), 0xDDB980u);
        var header = Row(Gap, Line(), Text(text, letters), Line());
        header.Node.Add(new LayoutItem { Height = 66, Stretch = true });
        return header;

        Image Line() => Make("line", new Image { Color = Color.Hex(lines), TakesTaps = false }, 100, 7).Grow();
    }

    /// <summary>A band with folded ends, for the line between head and body.</summary>
    public Image Ribbon(string text, Tones tones, uint dark, float width = 646, float height = 103) =>
        Make("ribbon", new Image(Surfaces.Ribbon(tones, dark, height)) { TakesTaps = false }, width, height)
            .With(Text(text, Letters.Outlined(height * .58f, dark)).Fill(new(height * .26f, 0)));

    /// <summary>Names how rare something is.</summary>
    public Image Ribbon(string text, RarityLook rarity) => Ribbon(text, rarity.Tones, rarity.Dark);
}
