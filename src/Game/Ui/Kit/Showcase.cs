namespace Game;

partial class Kit
{
    /// <summary>A framed ground with rays.</summary>
    public Image Showcase(RarityLook rarity, float width, float height) => Picture(Surfaces.Block(rarity.Tones, 44), width, height)
        .With(Surface(Surfaces.Glow(rarity, new(width - 24, height - 24), 33)).Fill(new(12)));

    /// <summary>The reward that a window offers, in a sparkling showcase.</summary>
    public Image Prize(Node prize) =>
        Showcase(RarityLook.Legendary, 1010, 250).With(Effect(Ambience.Twinkles(new(940, 190), 0xFFFFFF)), prize.Fill(new(Margin, 0)));
}
