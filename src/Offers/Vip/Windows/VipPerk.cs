using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>One window of a limousine. The same perk has the same place in all cars, so that one compares by looking down.</summary>
/// <param name="Text">The key of what the perk does.</param>
/// <param name="FinePrint">Smaller perks that have no window of their own.</param>
sealed record VipPerk(BigBossPerkKind Kind, Sprite Icon, string Text, params (BigBossPerkKind Kind, string Text)[] FinePrint)
{
    public static readonly VipPerk[] All =
    [
        new(IncomeMultiplier, Art.Icon.Bolt, "vip_double_income", (FreeBourbon, "vip_free_gifts"), (FreeIncomeBoost, "vip_free_income"), (RoadMultiplier, "vip_income")),
        new(OfflineRewardMultiplier, Art.Icon.Bed, "vip_night", (InvestorMultiplier, "vip_investor"), (InvestorDelay, "vip_investor_sooner"), (GenerosityMultiplier, "vip_sleep")),
        new(QuestRewardMultiplier, Art.Icon.Quest, "vip_quests", (LevelUpRewardMultiplier, "vip_stars")),
        new(WorkshopGemsMultiplier, Art.Icon.Gift, "vip_gifts", (WorkshopGemsFreeAttempts, "vip_attempts")) { TextForCars = "vip_gifts_cars" },
        new(FreeAdPlacements, VipIcons.NoCommercials, "vip_no_commercials"),
    ];

    /// <summary>What it does for a player who collects cars, where that differs.</summary>
    string? TextForCars { get; init; }

    /// <summary>A perk that multiplies something shows its factor; one that is simply there has none.</summary>
    public bool HasNumber => Kind != FreeAdPlacements;

    public string Explain(IReadOnlyDictionary<BigBossPerkKind, float> perks, CollectionChoice collection)
    {
        var text = collection.IsCars ? TextForCars ?? Text : Text;
        return string.Join(' ', FinePrint.Prepend((Kind, Text: text)).Where(line => perks.ContainsKey(line.Kind)).Select(line => line.Text.Localized(perks[line.Kind])));
    }
}

static class VipIcons
{
    public static Sprite Limousine { get; } = Art.Icon.Draw(canvas =>
    {
        using var body = Shape.Path("M-5 65 V58 C-5 52 0 51 14 50 L23 37 H97 L106 50 V65 Z", round: 3);
        canvas.Part(body, 0x8A6EFA, 0x3A2696, outline: 5, bevel: 2);
        for (var x = 26; x < 95; x += 14)
            canvas.Fill(Shape.Box(x, 40, 11.5f, 9, 2), 0xE0F8FF, 0x86CCF8);
        canvas.Fill(Shape.Box(-4, 54, 109, 3, 1), 0xFFD550);
        canvas.Fill(Shape.Circle(-1, 60, 2.6f), 0xFFF6C0);
        foreach (var x in new[] { 14f, 88 })
        {
            canvas.Part(Shape.Circle(x, 66, 8), 0x3A4260, 0x20263E, outline: 4, bevel: 2);
            canvas.Fill(Shape.Circle(x, 66, 4), 0xFFE27A, 0xF0A020);
        }
    });

    public static Sprite NoCommercials { get; } = Art.Icon.Draw(canvas =>
    {
        canvas.Draw(Art.Icon.Video);
        using var sign = Shape.Circle(50, 50, 40);
        using var bar = Shape.Path("M22 22 L78 78");
        foreach (var (width, color) in new[] { (20f, Inking.Ink), (11, 0xFF3A3Au) })
        {
            canvas.Line(sign, width, color);
            canvas.Line(bar, width, color);
        }
    });
}
