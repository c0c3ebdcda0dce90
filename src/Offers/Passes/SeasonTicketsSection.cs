namespace Offers;

/// <summary>Subscriptions: tickets every day, and for VIPs gems with them.</summary>
sealed class SeasonTicketsSection(DailyPasses passes, RewardService rewards) : IShopSection
{
    const float Width = (IShopSection.Width - Kit.Gap) / 2, Height = 372;

    readonly Kit _kit = new();
    (DailyPass Pass, Node Goods, uint Dark)[] _papers = [];

    public ShopPlace Place => ShopPlace.Tickets;
    public bool IsAvailable => true;

    public Node Build(Kit kit)
    {
        _papers = [(passes.Tickets, Goods(), 0x7A1218), (passes.VipTickets, Goods(), 0x8A3E04)];
        return kit.Row(Ticket(kit, _papers[0], "season_ticket", new(0xFF8A6A, 0xE0313E)), Ticket(kit, _papers[1], "season_ticket_vip", new(0xFFD550, 0xFF8C12)))
            .Sized(IShopSection.Width, Height);

        static Node Goods() => Node.Ui("goods").Sized(Width - 120, 90).At(Corner.Top, 0, -92);
    }

    public void Refresh()
    {
        foreach (var (pass, goods, dark) in _papers)
            goods.Holding(_kit.Row(30, [.. rewards.ReplaceAll(pass.Daily).Summed().Select(reward =>
                _kit.Amount(RewardLooks.Of(reward).Icon, $"{reward.ForLater().GetIntAmount()}", 70, Letters.Outlined(70, dark)).Telling(reward).Node)]).Fill());
    }

    static Node Ticket(Kit kit, (DailyPass Pass, Node Goods, uint Dark) paper, string name, Tones tones) => Node.Ui(name).Sized(Width, Height).With(
        kit.Surface(SeasonTicket.Paper(tones)).Fill(),
        kit.Text(name, Letters.Outlined(54, paper.Dark)).Sized(Width - 90, 66).At(Corner.Top, 0, -20),
        paper.Goods,
        kit.Text("season_ticket_days".Localized(paper.Pass.Days), Letters.Outlined(40, paper.Dark)).Sized(Width - 120, 52).At(Corner.Top, 0, -184),
        kit.PassTill(paper.Pass, Width - 110, 106).At(Corner.Bottom, 0, 22));
}

static class SeasonTicket
{
    /// <summary>A paper with a bite at each side, as tickets have it.</summary>
    public static Sprite Paper(Tones tones) => new($"season ticket {tones.Top}", new(605, 372, canvas =>
    {
        using var paper = Shape.Path("M34 0 H571 L605 34 V144 a42 42 0 0 0 0 84 V338 L571 372 H34 L0 338 V228 a42 42 0 0 0 0 -84 V34 Z", 10);
        canvas.Shadow(paper, 10, 10, .4f);
        canvas.Outline(paper, 6);
        canvas.Fill(paper, tones.Top, tones.Bottom, bevel: 5);
    }) { Bleed = new(24) });
}
