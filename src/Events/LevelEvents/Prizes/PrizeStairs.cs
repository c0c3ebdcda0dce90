namespace Events;

/// <summary>The prizes of the race as stairs: a step for each prize, from the winner down, and one for all who win nothing.</summary>
static class PrizeStairs
{
    const float Width = 1230, Rise = 154, Overlap = 14, Top = 790, Winner = 360, Others = 124, OwnSign = 240;

    static readonly (Tones Tones, uint Dark)[] Metals =
        [(new(0xFFE27A, 0xFFB01E), 0x8A3E04), (new(0xE8EEFA, 0xA9BAD8), 0x3D4F78), (new(0xF4B584, 0xD07A3C), 0x6A2E10), (new(0x7FB2FF, 0x3565D6), 0x12307A)];

    /// <param name="place">The player's place; 0 if he has none.</param>
    public static Node[] Make(Kit kit, IReadOnlyList<LeaderboardPrize> prizes, int place, Portraits portraits)
    {
        var winner = Node.Ui("winner").Sized(640, 684).With(kit.Person(Cast.June, "Waving").Fill(), kit.Icon(portraits.Of(Laurels.Of(1)), 250).At(Corner.Top, Corner.Bottom, 8, -96));
        return
        [
            Node.Ui("top").With(winner.At(Corner.Bottom, 0, -22)),
            .. prizes.Select((prize, number) => Step(kit, prize, (float)number / Math.Max(1, prizes.Count - 1), Metals[Math.Min(number, Metals.Length - 1)], place)),
            Node.Ui("others").Sized(Width, Others).With(kit.Text("prizes_others", Letters.Outlined(46)).Fill()),
        ];
    }

    /// <summary>Makes the winner as large as the stairs leave room.</summary>
    /// <param name="top">The part with the winner.</param>
    /// <param name="height">The height of the whole list.</param>
    public static void Fit(Node top, int steps, float height)
    {
        var size = Math.Clamp((height - steps * Rise - Others) / Winner, .9f, 1.6f);
        top.Sized(Width, Winner * size).Children[0].Transform.LocalScale = new(.44f * size);
    }

    /// <param name="depth">0 for the first prize, 1 for the last.</param>
    static Node Step(Kit kit, LeaderboardPrize prize, float depth, (Tones Tones, uint Dark) metal, int place)
    {
        var ((tones, dark), width) = (metal, float.Lerp(Top, Width, depth));
        var (isTop, isHere) = (depth == 0, prize.From <= place && place <= prize.To);
        var name = prize.From == prize.To ? RaceTexts.Place(prize.To) : "race_top".Localized(prize.To);
        var block = kit.Surface(Surfaces.Block(tones, 26)).Sized(width, Rise + Overlap).At(Corner.Top).With(
            kit.Value(name, Letters.Outlined(isTop ? 96 : 74, dark)).Sized(260, 130).At(Corner.Left, 24, 4),
            kit.Row(16, [.. prize.Rewards.Take(4).Select(reward => kit.RewardPreview(reward, 134).Node)]).Sized(width - 300 - (isHere && !isTop ? OwnSign : 0), Rise).At(Corner.Left, 286, 4));
        // The player's own step bears a sign beside its prizes.
        if (isHere)
            block.With(kit.Tag("prizes_you".Localized(RaceTexts.Place(place)), TagLook.Red, 46, 80, OwnSign).At(isTop ? Corner.TopRight : Corner.Right, Corner.Right, -18, isTop ? 48 : 4));
        return Node.Ui(name).Sized(Width, Rise).With(block);
    }
}
