namespace Events;

/// <summary>The last tile of a row of prizes: says how many more there are, and opens the list of all.</summary>
sealed class MorePrizes(string title, IReadOnlyList<Reward> all) : Button
{
    const uint Shine = 0xFFF3A0;

    void Construct(MUI ui) => Clicked += () => ui.ShowModeledWindowByFade<RewardsPreviewPopup, RewardsScreenModel>(new(title, all), WindowOpenSource.Manual);

    /// <param name="title">The list's title.</param>
    /// <param name="shown">The prizes that are shown: the first of all, or the most valuable ones.</param>
    public static IReadOnlyList<Node> After(Kit kit, string title, IReadOnlyList<Reward> shown, IReadOnlyList<Reward> all, float size)
    {
        // If only one prize is hidden, it is shown itself in place of the tile.
        var fits = all.Count <= shown.Count + 1;
        var tiles = (fits ? all : shown).Select(prize => kit.RewardPreview(prize, size).Glowing(Shine).Node);
        return fits ? [.. tiles] : [.. tiles, Make(kit, title, all, all.Count - shown.Count, size)];
    }

    static Node Make(Kit kit, string title, IReadOnlyList<Reward> all, int more, float size)
    {
        var tile = Kit.Make("more", new MorePrizes(title, all), size, size);
        tile.Node.Add(new Image { Color = Color.Clear });
        tile.ShrinkWhilePressed(tile, .93f);
        return tile.With(kit.Surface(Surfaces.Aura(Shine, size * .15f)).Fill(), kit.RewardCard(Icon.Gift, $"+{more}", RarityLook.Legendary, size)).Node;
    }
}
