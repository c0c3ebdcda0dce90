namespace Art;

/// <summary>Skin under the warm sun: with more yellow it would turn pale and green.</summary>
public static class SkinTone
{
    public static readonly Color Rose = Color.Hex(0xFFB297);
    public static readonly Color Peach = Color.Hex(0xEF9E82);
    public static readonly Color Honey = Color.Hex(0xD69270);
    public static readonly Color Caramel = Color.Hex(0xBC805F);
    public static readonly Color Chestnut = Color.Hex(0x96684F);
    public static readonly Color Cocoa = Color.Hex(0x7C5443);

    public static readonly IReadOnlyList<Color> All = [Rose, Peach, Honey, Caramel, Chestnut, Cocoa];
}
