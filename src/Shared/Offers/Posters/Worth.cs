namespace Shared;

static partial class PosterParts
{
    /// <summary>The seal that says how much more there is in an offer than in the shop. It must be true; without a text there is none.</summary>
    public static Image Worth(this Kit kit, string text, string below, float size)
    {
        var seal = Picture(Surfaces.Seal(Tones.Gold), size, size).With(
            kit.Value(text, Letters.OnGold(size * .34f)).Fill(new(size * .1f, size * .16f, size * .1f, size * .34f)),
            kit.Text(below, Letters.OnGold(size * .17f)).Fill(new(size * .14f, size * .56f, size * .14f, size * .2f)));
        seal.Node.ActiveSelf = text.Length > 0;
        return seal;
    }
}
