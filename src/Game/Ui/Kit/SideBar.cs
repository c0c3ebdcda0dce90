namespace Game;

/// <summary>
/// The bar of an event's page in a window that lies. It stands at the left edge, like the bar of the main screen, with the main button at the
/// same height.
/// </summary>
public static class SideBar
{
    public const float Thick = 235;

    const float Middle = 745, Step = 206, Beyond = 60;

    public static Image Make(Kit kit) => kit.Surface(Surfaces.Panel(new(0x42569A, 0x27356A), 40));

    /// <summary>Moves two tabs and the main button into the bar, for pages that have them in a bottom bar otherwise.</summary>
    public static void Take(Image ground, BottomTab above, BottomTab below, KitButton main)
    {
        ground.Node.Parent!.Add(above.Node, below.Node);
        Ground(ground);
        Above(above);
        Below(below);
        Main(main);
    }

    public static void Ground(Image ground) =>
        (ground.Rect.AnchorMin, ground.Rect.AnchorMax, ground.Rect.Offsets) = (Corner.BottomLeft, Corner.TopLeft, new(-Beyond, -Beyond, -Thick, -Beyond));

    public static void Above(Button button) => button.Sized(Thick, Step).At(Corner.TopLeft, 0, 348 - Middle);
    public static void Below(Button button) => button.Sized(Thick, Step).At(Corner.TopLeft, 0, -142 - Middle);

    /// <summary>The main button reaches out of the bar to the right.</summary>
    public static void Main(KitButton button) => button.Sized(345, 232).At(Corner.TopLeft, Corner.Left, 16, -Middle);
}
