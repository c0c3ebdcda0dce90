namespace Offers;

static partial class PosterParts
{
    /// <summary>An offer in the lit window of the shop: what it is about on the left, and the way there on the right.</summary>
    /// <param name="art">It may reach behind the texts.</param>
    public static Node Banner(this Kit kit, RarityLook look, Node art, string title, string line, KitButton button)
    {
        const float frame = IShopSection.OfferFrame, width = 560;
        var stage = Node.Ui("stage").Fill(new(frame)).With(art);
        stage.Add(new Mask());
        return Node.Ui(title).With(
            kit.Surface(Surfaces.Glow(look, new(IShopSection.Width - 52, IShopSection.OfferHeight - 52), 34)).Fill(new(26)), stage,
            kit.Text(title, Letters.Title(78, look.Dark)).Sized(width, 92).At(Corner.TopRight, -62, -54),
            kit.Text(line, Letters.Outlined(42, look.Dark) with { Wrap = true }).Sized(width, 110).At(Corner.TopRight, -62, -152),
            button.Sized(500, 122).At(Corner.BottomRight, -92, 56));
    }

    /// <summary>Opens the offer's own window.</summary>
    public static KitButton BannerButton<TWindow>(this Kit kit, MUI ui, string text = "offer_look") where TWindow : Window
    {
        var button = kit.Button(Look.Green, text);
        button.Clicked += () => ui.ShowWindowByFade<TWindow>(WindowOpenSource.Manual);
        return button;
    }
}
