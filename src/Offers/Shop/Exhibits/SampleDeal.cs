namespace Offers;

/// <summary>An offer for the store's window, for looking at it while none is running.</summary>
sealed class SampleDeal(string title, PersonLook seller, ChestModel chest, string price) : IShopSection
{
    public static readonly IReadOnlyList<SampleDeal> All =
    [
        new("PRESTO'S TRUNK", ManagerLooks.All["manager_legendary_4"], ChestModel.Violet, "$4.99"),
        new("LATE BUS", ManagerLooks.All["manager_legendary_1"], ChestModel.Red, "$1.99"),
    ];

    public ShopPlace Place => ShopPlace.Offers;
    public bool IsAvailable { get; set; } = true;

    public Node Build(Kit kit)
    {
        var head = Node.Ui("head").Fill(new(0, -110, 0, 0)).With(kit.Bust(seller).Sized(596, 596).At(Corner.BottomLeft, -62, -50));
        head.Add(new Mask());
        return Node.Ui(title).With(
            kit.Surface(Surfaces.Glow(RarityLook.Rare, new(IShopSection.OfferWidth, IShopSection.OfferHeight), 30)).Fill(), head,
            kit.ClosedChest(chest, 276).At(Corner.BottomLeft, 318, 6),
            kit.Value(title, Letters.Title(70, RarityLook.Rare.Dark)).Sized(540, 84).At(Corner.TopRight, -34, -22),
            kit.Button(Look.Green, price).Sized(520, 116).At(Corner.BottomRight, -42, 22));
    }

    public void Refresh() { }
}
