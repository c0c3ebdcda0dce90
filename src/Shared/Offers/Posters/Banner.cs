namespace Shared;

static partial class PosterParts
{
    /// <summary>An offer in the lit window of the shop: a picture of it on the left, and the button that leads to it on the right.</summary>
    /// <param name="art">It may reach behind the texts.</param>
    public static Node Banner(this Kit kit, RarityLook look, Node art, string title, string line, KitButton button)
    {
        const float width = 560;
        var stage = Node.Ui("stage").Fill().With(art);
        stage.Add(new Mask());
        return Node.Ui(title).With(
            kit.Surface(Surfaces.Glow(look, new(IShopSection.OfferWidth, IShopSection.OfferHeight), 30)).Fill(), stage,
            kit.Text(title, Letters.Title(78, look.Dark)).Sized(width, 92).At(Corner.TopRight, -28, -20),
            kit.Text(line, Letters.Outlined(42, look.Dark) with { Wrap = true }).Sized(width, 110).At(Corner.TopRight, -28, -118),
            button.Sized(500, 122).At(Corner.BottomRight, -58, 22));
    }

    /// <summary>Opens the offer's own window.</summary>
    public static KitButton BannerButton<TWindow>(this Kit kit, MUI ui) where TWindow : Window
    {
        var button = kit.Button(Look.Green, "offer_look");
        button.Clicked += () => ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
        return button;
    }
}
