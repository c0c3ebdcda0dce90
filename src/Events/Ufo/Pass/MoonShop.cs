using SkiaSharp;

namespace Events;

/// <summary>The souvenir shop above the last level. It shows what more photos are good for, and that souvenirs need the moon ticket.</summary>
sealed class MoonShop(Kit kit, UfoPass pass) : Component
{
    public const float Height = 600, Width = 1240;

    static readonly PersonLook Clerk = Visitors.Companion with { Name = "clerk on the moon", Mood = Mood.Happy };

    readonly Node _clerk = Node.Ui("clerk").Sized(460, 450).At(Corner.BottomLeft, 14, 150), _stock = Node.Ui("stock").Sized(420, 150).At(Corner.BottomLeft, 30, 34);
    readonly Node _offer = Node.Ui("offer").Sized(690, 260).At(Corner.BottomRight, -34, 10), _next = Node.Ui("next").Sized(310, 170).At(Corner.Right);
    readonly Image _awning = kit.Surface(Awning).Sized(500, 130).At(Corner.TopLeft, -6, 22);
    Label? _rest;
    (bool, bool, int, int)? _shown;

    /// <summary>The player wants the next souvenir.</summary>
    public event Action? Asked;

    /// <summary>Shows the newest state.</summary>
    public void Show()
    {
        var (hasTicket, isOpen, gifts) = (pass.Track.Has(1), pass.SouvenirsRest == TimeSpan.Zero, pass.Gifts);
        if (_shown != (hasTicket, isOpen, gifts, pass.Souvenirs))
        {
            _shown = (hasTicket, isOpen, gifts, pass.Souvenirs);
            _rest = null;
            _awning.Node.ActiveSelf = isOpen;
            _clerk.Holding(Make("clerk", new CloseCompany(new Node("clerk") { kit.Actor(Clerk, default, 168, 1, hasTicket ? "HandWavingShort" : "Explain", hasTicket ? Mood.Starry : Mood.Smile) },
                262, .62f, Lighting.Portrait with { Rim = 1 })).Fill());
            // The next souvenirs are shown, so that the player sees how rare they are.
            _stock.Holding(kit.Row(14, [.. Enumerable.Range(0, isOpen ? 3 : 0).Select(pass.SouvenirAfter).Select(gift => kit.Icon(RewardLooks.Of(gift).Icon, 128).Telling(gift).Node)]).Fill());
            var (next, look) = (pass.Souvenir, RewardLooks.Of(pass.Souvenir));
            _next.Holding(kit.Icon(look.Icon, 138).At(Corner.Left, 34, 0), kit.Value(look.GetAmountText(next), Letters.Outlined(72)).Sized(124, 90).At(Corner.Right, -12, 0));
            _offer.Holding(
                kit.Text(hasTicket ? "ufo_shop_wrapped" : "ufo_shop_delivery", Letters.Outlined(44, 0x2A1C78)).Sized(690, 64).At(Corner.Top),
                Offer(hasTicket, isOpen, gifts).Sized(600, 170).At(Corner.Bottom, 0, 14));
        }
        _rest?.Text = pass.SouvenirsRest.FormatTimeEV4Max2();
    }

    protected override void OnCreate() => Node.Add(
        kit.Surface(Ground).Fill().Node, _clerk, kit.Surface(Counter).Sized(480, 190).At(Corner.BottomLeft, 4, 10).Node, _stock, _awning.Node, _offer,
        kit.Text("ufo_shop", Letters.Title(92, 0x2A1C78)).Sized(680, 120).At(Corner.TopRight, -40, -26).Node,
        // The rule in pictures: so many photos are worth the next souvenir.
        Node.Ui("rule").Sized(690, 170).At(Corner.TopRight, -34, -156).With(
            kit.Surface(Surfaces.Plate(new(0x1A1458, 0x120E40), 36)).Fill(),
            kit.Icon(UfoIcons.Photo, 128).At(Corner.Left, 36, 0), kit.Value($"{pass.Numbers.LevelPrice}", Letters.Outlined(72)).Sized(150, 90).At(Corner.Left, 168, 0),
            kit.Icon(Icon.Next, 84).At(Corner.Center, 30, 0), _next));

    /// <summary>The moon ticket, or the souvenirs that can be taken, or the time until there are new ones.</summary>
    Node Offer(bool hasTicket, bool isOpen, int gifts)
    {
        if (!hasTicket)
        {
            var ticket = kit.PurchaseButton(Look.Green, kit.Text("ufo_moon_ticket", Letters.Outlined(50, 0x14602A)).Sized(520, 64));
            ticket.Offer(UfoTickets.DealFor(1));
            return ticket.Button.Node;
        }
        if (isOpen && gifts > 0)
        {
            var take = kit.PriceButton(Look.Green, Icon.Gift, $"x{gifts}");
            take.Clicked += () => Asked?.Invoke();
            return take.Node;
        }
        var plate = Node.Ui("ready").With(
            kit.Surface(Surfaces.Plate(new(0x4A3AA8, 0x34267E), 40)).Fill(),
            kit.Icon(isOpen ? Icon.Gift : Icon.Hourglass, 150).At(Corner.Left, 24, 4));
        var words = kit.Value("x0", Letters.Outlined(84, 0x2A1C78)).Sized(380, 110).At(Corner.Right, -20, 0);
        if (!isOpen)
            _rest = words;
        return plate.With(words);
    }

    static Sprite Awning { get; } = new("moon awning", new(500, 130, canvas =>
    {
        for (var i = 0; i < 6; i++)
            canvas.Part(Shape.Path($"M{10 + i * 80} 6 H{90 + i * 80} V90 Q{50 + i * 80} 150 {10 + i * 80} 90 Z"),
                i % 2 == 0 ? 0xFF5AB0u : 0xFFFFFF, i % 2 == 0 ? 0xE0308Au : 0xE8DCF8, outline: 5, bevel: 3);
    }) { Bleed = new(12) });

    static Sprite Ground { get; } = new("moon by night", new(1240, Height, canvas =>
    {
        using var frame = Shape.Box(0, 0, 1240, Height, 56);
        canvas.Outline(frame, 8, 0x1A1050);
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        canvas.Fill(frame, 0x2A1C86, 0x6A4AD0);
        var chance = new Random(3);
        for (var i = 0; i < 60; i++)
            canvas.Fill(Shape.Circle(chance.Next(1240), chance.Next(360), 1.5f + chance.NextSingle() * 3), 0xFFFFFF, .8f);
        canvas.Fill(Shape.Oval(620, 700, 1000, 300), 0xE4E0F4, 0xA8A2C8);
        foreach (var (x, y, size) in new[] { (560, 470, 46f), (1160, 500, 60f), (860, 560, 30f), (520, 570, 26f) })
        {
            canvas.Fill(Shape.Oval(x, y, size, size * .4f), 0x8A84AE, .7f);
            canvas.Fill(Shape.Oval(x, y + 5, size * .86f, size * .3f), 0xC4BEDC);
        }
        canvas.Restore();
    }) { Bleed = new(12) });

    static Sprite Counter { get; } = new("moon counter", new(480, 190, canvas =>
    {
        canvas.Part(Shape.Box(12, 26, 456, 158, 22), 0xF0409A, 0xB01E78, outline: 7, bevel: 5);
        canvas.Part(Shape.Box(4, 4, 472, 40, 18), 0xFFF3DC, 0xE8C88A, outline: 7, bevel: 4);
    }) { Bleed = new(12) });
}
