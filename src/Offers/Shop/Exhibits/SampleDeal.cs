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
        const float frame = IShopSection.OfferFrame;
        var head = Node.Ui("head").Fill(new(frame, -90, frame, frame)).With(kit.Bust(seller).Sized(596, 596).At(Corner.BottomLeft, -62, -50));
        head.Add(new Mask());
        return Node.Ui(title).With(
            kit.Surface(Surfaces.Glow(RarityLook.Rare, new(IShopSection.Width - 52, IShopSection.OfferHeight - 52), 34)).Fill(new(26)), head,
            kit.ClosedChest(chest, 276).At(Corner.BottomLeft, 352, 40),
            kit.Value(title, Letters.Title(70, RarityLook.Rare.Dark)).Sized(540, 84).At(Corner.TopRight, -68, -56),
            kit.Button(Look.Green, price).Sized(520, 116).At(Corner.BottomRight, -76, 56));
    }

    public void Refresh() { }
}
