namespace Offers;

/// <summary>Subscriptions: tickets every day, and for very important viewers gems with them.</summary>
sealed class SeasonTicketsSection(DailyPasses passes) : IShopSection
{
    const float Width = (IShopSection.Width - Kit.Gap) / 2, Height = 372;

    public ShopPlace Place => ShopPlace.Tickets;
    public bool IsAvailable => true;

    public Node Build(Kit kit) => kit.Row(
        Ticket(kit, passes.Tickets, "season_ticket", new(0xFF8A6A, 0xE0313E), 0x7A1218),
        Ticket(kit, passes.VipTickets, "season_ticket_vip", new(0xFFD550, 0xFF8C12), 0x8A3E04)).Sized(IShopSection.Width, Height);

    public void Refresh() { }

    static Node Ticket(Kit kit, DailyPass pass, string name, Tones paper, uint dark) => Node.Ui(name).Sized(Width, Height).With(
        kit.Surface(SeasonTicket.Paper(paper)).Fill(),
        kit.Text(name, Letters.Outlined(54, dark)).Sized(Width - 90, 66).At(Corner.Top, 0, -20),
        kit.Row(30, [.. pass.Daily.Select(reward => kit.Amount(RewardLooks.Of(reward).Icon, $"{reward.GetIntAmount()}", 70, Letters.Outlined(70, dark)).Node)])
            .Sized(Width - 120, 90).At(Corner.Top, 0, -92),
        kit.Text("season_ticket_days".Localized(pass.Days), Letters.Outlined(40, dark)).Sized(Width - 120, 52).At(Corner.Top, 0, -184),
        kit.PassTill(pass, Width - 110, 106).At(Corner.Bottom, 0, 22));
}

static class SeasonTicket
{
    /// <summary>Bitten off at both sides, as tickets are.</summary>
    public static Sprite Paper(Tones tones) => new($"season ticket {tones.Top}", new(605, 372, canvas =>
    {
        using var paper = Shape.Path("M34 0 H571 L605 34 V144 a42 42 0 0 0 0 84 V338 L571 372 H34 L0 338 V228 a42 42 0 0 0 0 -84 V34 Z", 10);
        canvas.Shadow(paper, 10, 10, .4f);
        canvas.Outline(paper, 6);
        canvas.Fill(paper, tones.Top, tones.Bottom, bevel: 5);
    }) { Bleed = new(24) });
}
