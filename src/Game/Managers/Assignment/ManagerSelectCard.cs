namespace Game;

/// <summary>The time card of a manager who could work at a station: what he would bring there, where he is now, and the button that moves him.</summary>
public sealed class ManagerSelectCard : Component
{
    /// <summary>The height of a card with the pocket that it stands in.</summary>
    public const float Height = 338;

    /// <summary>A joke for those who read the small print: when each manager came to work.</summary>
    static readonly string[] Stamps = ["07:59", "08:00", "03:12", "08:61", "1987", "25:00", "00:07", "11:58", "13:37"];

    MManagers _managers;
    IManagerLevelCurve _curve;
    ManagerUpgrades _upgrades;
    Portraits _portraits;

    /// <summary>Leads to his own card.</summary>
    public Button Face { get; internal init; }

    /// <summary>Assigns him, takes him from another station, or recalls him from this one.</summary>
    public KitButton AssignButton { get; internal init; }

    public ManagerCard Card { get; private set; }

    internal Image Paper { get; init; }
    internal Image Window { get; init; }
    internal Image Portrait { get; init; }
    internal Image CanGrow { get; init; }
    internal Pill Level { get; init; }
    internal Label Name { get; init; }
    internal Label Profit { get; init; }
    internal Label Auto { get; init; }
    internal Label Whereabouts { get; init; }
    internal Label Stamp { get; init; }
    internal Image Suggestion { get; init; }

    void Construct(MManagers managers, IManagerLevelCurve curve, ManagerUpgrades upgrades, Portraits portraits) =>
        (_managers, _curve, _upgrades, _portraits) = (managers, curve, upgrades, portraits);

    public void Initialize(ManagerCard card)
    {
        Card = card;
        Name.Text = card.Config.Name;
        Window.Sprite = Surfaces.Window(card.Config.Colors, new(250, 246), 24);
        Stamp.SetText("manager_came_in", Stamps[card.Config.Name.Aggregate(0, (mix, letter) => (mix * 7 + letter) % Stamps.Length)]);
    }

    /// <summary>Shows what the manager would bring to the station. One who works nowhere waves.</summary>
    public void Show(StationId station, StationCrew crew, bool isSuggested, bool needsMainPlace)
    {
        var (workplace, asked) = (_managers.GetStationOf(Card), crew.Requirement);
        var collects = Card.CanAutomate(asked) && !needsMainPlace;
        Portrait.Sprite = _portraits.Of(Card.Config.Look, waves: workplace is null);
        Level.Text = "manager_level_short".Localized(Card.Level + 1);
        CanGrow.Node.ActiveSelf = _upgrades.CanUpgrade(Card);
        Profit.Text = _curve.GetManagerProfitMultiplier(Card).Times();
        Auto.Style = Auto.Style with { Color = Color.Hex(crew.HasTill || collects ? Letters.Green : Letters.Red) };
        Auto.SetText(
            collects ? "auto_can" : crew.HasTill ? "upgrade_st_autocollect" : needsMainPlace ? "auto_needs_window"
                : Card.CanAutomateByRarity(asked.Rarity) ? "auto_needs_level" : "auto_needs_rarity",
            asked.Level + 1, $"{asked.Rarity}".Localized());
        Whereabouts.SetText(workplace is null ? "manager_idle" : workplace == station ? "manager_works_here" : "manager_works_at",
            $"{workplace?.Type}".Localized());
        (AssignButton.Look, AssignButton.Text) =
            workplace is null ? (Look.Green, "manager_assign") : workplace == station ? (Look.Red, "manager_recall") : (Look.Blue, "manager_reassign");
        Paper.Sprite = Surfaces.TimeCard(isHere: workplace == station);
        Suggestion.Node.ActiveSelf = isSuggested;
    }
}

partial class Kit
{
    public ManagerSelectCard ManagerSelectCard()
    {
        var left = Letters.Value(64, 0x2C3566) with { Align = TextAlign.Left };
        var card = new ManagerSelectCard
        {
            Paper = Surface().Sized(1220, 326), Window = Surface().Sized(250, 246).At(Corner.BottomLeft, 36, 34),
            Portrait = Icon(Art.Icon.Manager, 330).At(Corner.BottomLeft, -4, 30),
            Face = Make("face", new Button(), 320, 326).At(Corner.BottomLeft), Level = Tag("", TagLook.Navy, 36, 58).At(Corner.BottomLeft, 196, 30),
            CanGrow = UpgradeBadge(66).At(Corner.BottomLeft, 24, 34),
            Name = Value("", left).Sized(330, 76).At(Corner.TopLeft, 340, -30),
            Profit = Value("", left with { Size = 68, Color = Color.Hex(Letters.Brown) }).Sized(330, 80).At(Corner.TopLeft, 424, -112),
            Auto = Text("", Letters.Caption(40) with { Align = TextAlign.Left }).Sized(360, 54).At(Corner.TopLeft, 424, -206),
            Whereabouts = Text("", Letters.Caption(38)).Sized(366, 48).At(Corner.TopRight, -40, -84),
            AssignButton = Button(Look.Green, "manager_assign").Sized(366, 136).At(Corner.TopRight, -40, -138), Suggestion = UpgradeBadge(60).At(Corner.TopRight, Corner.Center, -12, -12),
            Stamp = Text("", Letters.Value(44, 0xD0405A)).Fill(new(12, 0)),
        };
        card.Face.Node.Add(new Image { Color = Color.Clear });
        var stamp = Surface(Surfaces.InkedFrame()).Sized(236, 62).At(Corner.TopRight, Corner.Center, -186, -46).With(card.Stamp);
        stamp.Transform.LocalRotation = Rotations.Euler(0, 0, -2.5f);
        return Make("time card", card, 1252, Game.ManagerSelectCard.Height).With(card.Paper.At(Corner.Top).With(
            card.Window, card.Portrait, Surface(Surfaces.Pocket()).Sized(1252, 46).At(Corner.Bottom, 0, -6), card.Face, card.Level, card.CanGrow,
            card.Name, Icon(Art.Icon.Profit, 76).At(Corner.TopLeft, 336, -114), card.Profit, Icon(Art.Icon.Auto, 60).At(Corner.TopLeft, 344, -202), card.Auto,
            card.Whereabouts, stamp, card.AssignButton.With(card.Suggestion)));
    }
}
