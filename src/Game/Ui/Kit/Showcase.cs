using Engine;

namespace Game;

partial class Kit
{
    /// <summary>A framed ground with rays, deep enough in colour for gold and steel to stand out.</summary>
    public Image Showcase(RarityLook rarity, float width, float height)
    {
        var deep = rarity with { Light = rarity.Tones.Bottom, Tones = new(rarity.Dark, rarity.Dark) };
        return Picture(Surfaces.Block(rarity.Tones, 44), width, height)
            .With(Surface(Surfaces.Window(deep, new(width - 24, height - 24), 33)).Fill(new(12)));
    }
}
