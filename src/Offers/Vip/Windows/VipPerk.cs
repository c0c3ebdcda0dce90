using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>One window of a limousine. The same perk has the same place in all cars, so that one compares by looking down.</summary>
/// <param name="Text">What it does, by its key.</param>
/// <param name="FinePrint">Smaller perks that have no window of their own.</param>
sealed record VipPerk(BigBossPerkKind Kind, Sprite Icon, string Text, params (BigBossPerkKind Kind, string Text)[] FinePrint)
{
    public static readonly VipPerk[] All =
    [
        new(IncomeMultiplier, Art.Icon.Money, "vip_income", (FreeBourbon, "vip_free_gifts"), (FreeIncomeBoost, "vip_free_income")),
        new(OfflineRewardMultiplier, Art.Icon.Bed, "vip_sleep", (InvestorDelay, "vip_investor_sooner")),
        new(QuestRewardMultiplier, Art.Icon.Quest, "vip_quests"),
        new(WorkshopGemsMultiplier, Art.Icon.Gift, "vip_gifts", (WorkshopGemsFreeAttempts, "vip_attempts")),
        new(FreeAdPlacements, VipIcons.NoCommercials, "vip_no_commercials"),
    ];

    /// <summary>A factor is shown; what is simply there speaks for itself.</summary>
    public bool HasNumber => Kind != FreeAdPlacements;

    public string Explain(IReadOnlyDictionary<BigBossPerkKind, float> perks) =>
        string.Join(' ', FinePrint.Prepend((Kind, Text)).Where(line => perks.ContainsKey(line.Kind)).Select(line => line.Text.Localized(perks[line.Kind])));
}

static class VipIcons
{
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
