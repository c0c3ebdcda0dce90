using Engine;

namespace Game;

/// <summary>A manager who applies for a station: what he would bring there, where he is now, and the button that moves him.</summary>
public sealed class ManagerSelectCard : Component
{
    MManagers _managers;
    IManagerLevelCurve _curve;

    public ManagerUIFoundCard Face { get; internal init; }

    /// <summary>Assigns him, takes him from another station, or recalls him from this one.</summary>
    public KitButton AssignButton { get; internal init; }

    public ManagerCard Card => Face.ManagerCard;

    internal Amount Profit { get; init; }
    internal Amount Auto { get; init; }
    internal Label Whereabouts { get; init; }
    internal Image Suggestion { get; init; }

    void Construct(MManagers managers, IManagerLevelCurve curve) => (_managers, _curve) = (managers, curve);

    public void Show(StationId station, AutomationRequirement asked, bool isSuggested)
    {
        var workplace = _managers.GetStationOf(Card);
        Profit.Text = _curve.GetManagerProfitMultiplier(Card).Times();
        Auto.Label.Style = Letters.Caption(42, Card.CanAutomate(asked) ? Letters.Green : Letters.Red);
        Auto.Label.SetText(
            Card.CanAutomate(asked) ? "auto_can" : Card.CanAutomateByRarity(asked.Rarity) ? "auto_needs_level" : "auto_needs_rarity",
            asked.Level + 1, $"{asked.Rarity}".Localized());
        Whereabouts.SetText(workplace is null ? "manager_idle" : workplace == station ? "manager_works_here" : "manager_works_at",
            $"{workplace?.Type}".Localized());
        (AssignButton.Look, AssignButton.Text) =
            workplace is null ? (Look.Green, "manager_assign") : workplace == station ? (Look.Red, "manager_recall") : (Look.Blue, "manager_reassign");
        Node.Require<Image>().Sprite = Surfaces.Card(Tones.Paper, workplace == station ? Surfaces.LitCardLine : Surfaces.CardLine, 33);
        Suggestion.Node.ActiveSelf = isSuggested;
    }
}

partial class Kit
{
    public ManagerSelectCard ManagerSelectCard()
    {
        var row = new ManagerSelectCard
        {
            Face = ManagerCard<ManagerUIFoundCard>(250), AssignButton = Button(Look.Green, "manager_assign").Sized(270, 132), Suggestion = UpgradeBadge(54).At(Corner.TopRight, Corner.Center, -16, -16),
            Profit = Amount(Art.Icon.Profit, size: 62), Auto = Amount(Art.Icon.Auto, size: 62), Whereabouts = Hint(""),
        };
        var facts = Column(10, row.Profit, row.Auto, row.Whereabouts).Aligned(Corner.Left).Grow();
        Card(318, row.Face, Space(4), facts, row.AssignButton.With(row.Suggestion)).Node.Add(row);
        return row;
    }
}
