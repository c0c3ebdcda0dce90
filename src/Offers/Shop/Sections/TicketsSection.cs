namespace Offers;

/// <summary>Tickets that spare the player the commercials.</summary>
sealed class TicketsSection(MIAPManager store) : IShopSection
{
    const float Height = 176;

    public ShopPlace Place => ShopPlace.Tickets;
    public bool IsAvailable => true;

    public Node Build(Kit kit)
    {
        var packs = kit.Row(16, [.. Enum.GetValues<CurrencyOfferAmountType>().Select(size => Pack(kit, size))]);
        return Node.Ui("tickets").Sized(IShopSection.Width, Height).With(
            Picture(Surfaces.Block(new(0xFF6A5C, 0xC0202E), 42), 0, 0).Fill(),
            kit.Surface(Surfaces.Glow(new(new(0xFF8A6A, 0xE0313E), 0x9A1426, 0xFFD0B0), new(IShopSection.Width - 24, Height - 24), 32)).Fill(new(12)),
            kit.Ware(TicketWares.Roll, 236).At(Corner.BottomLeft, Corner.Bottom, 140, 14),
            kit.Text("shop_tickets", Letters.Outlined(58, 0x7A1218) with { Align = TextAlign.Left }).Sized(300, 70).At(Corner.TopLeft, 276, -26),
            kit.Text("shop_tickets_joke", Letters.Outlined(36, 0x7A1218) with { Align = TextAlign.Left }).Sized(300, 50).At(Corner.TopLeft, 276, -98),
            packs.Sized(602, 140).At(Corner.Right, -24));
    }

    public void Refresh() { }

    Node Pack(Kit kit, CurrencyOfferAmountType size)
    {
        var id = CurrencyOfferConfigs.Packaged.GetAdTicketsProductID(size);
        var button = kit.PurchaseButton(Look.Green, kit.Amount(Icon.Ticket, $"{store.Find(id)?.Rewards[0].Amount}"));
        button.Offer(new(id, "shop") { Offer = "ad_ticket_pack", Bundle = $"{size}".ToLowerInvariant() });
        return button.Button.Sized(190, 140);
    }
}
