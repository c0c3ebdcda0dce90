namespace Events;

/// <summary>What new stars bring while a festival is on.</summary>
sealed class FestivalTokens : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyBbq] = new(FestivalIcons.Sausage, "festival_sausages"),
        [RewardId.CurrencyBurning] = new(FestivalIcons.Match, "festival_matches"),
    };
}
