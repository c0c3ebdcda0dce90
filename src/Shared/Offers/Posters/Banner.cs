namespace Shared;

static partial class PosterParts
{
    const float BannerText = 560;

    /// <summary>An offer in the lit window of the shop: a picture of it on the left, and the button that leads to it on the right.</summary>
    /// <param name="art">It may reach behind the texts.</param>
    public static Node Banner(this Kit kit, RarityLook look, Node art, string title, string line, KitButton button) => kit.Banner(look, art, title,
        Node.Ui("way").Fill().With(
            kit.Text(line, Letters.Outlined(42, look.Dark) with { Wrap = true }).Sized(BannerText, 110).At(Corner.TopRight, -28, -118),
            button.Sized(500, 122).At(Corner.BottomRight, -58, 22)));

    /// <param name="offer">Lies over the picture, below the title.</param>
    public static Node Banner(this Kit kit, RarityLook look, Node art, string title, Node offer)
    {
        var stage = Node.Ui("stage").Fill().With(art);
        stage.Add(new Mask());
        return Node.Ui(title).With(
            kit.Surface(Surfaces.Glow(look, new(IShopSection.OfferWidth, IShopSection.OfferHeight), 30)).Fill(), stage,
            kit.Text(title, Letters.Title(78, look.Dark)).Sized(BannerText, 92).At(Corner.TopRight, -28, -20), offer);
    }

    /// <summary>Opens the offer's own window.</summary>
    public static KitButton BannerButton<TWindow>(this Kit kit, MUI ui) where TWindow : Window
    {
        var button = kit.Button(Look.Green, "offer_look");
        button.Clicked += () => ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
        return button;
    }
}
