/*
 * Carries the data of one bundle through MessagePack, where the Key numbers and not the names
 * place each field, so a number must keep its meaning.
 */
using MessagePack;

namespace LiveOps;

/// <summary>What an offer sells, and for what.</summary>
[MessagePackObject]
public sealed record Bundle
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public Cost Cost { get; init; }
    [Key(3)] public IReward? Reward { get; init; }

    /// <summary>How often it can be bought; 0 is without end.</summary>
    [Key(4)] public int MultiBuyCount { get; init; }

    [Key(5)] public TimeSpan Cooldown { get; init; }
    [Key(6)] public SaleBadge? SaleBadge { get; init; }
    [Key(7)] public int Level { get; init; }
    /// <summary>
    /// Taken off the climb's amount when a step is bought; 0 stops the look ahead in
    /// BbqOfferService.CalculateLevelDetail.
    /// </summary>
    [Key(8)] public int RequiredCurrency { get; init; }
    [Key(9)] public int MinGems { get; init; }
    [Key(10)] public int MaxGems { get; init; }
    [Key(11)] public PiggyBundleIcon Icon { get; init; }

    [IgnoreMember] public bool IsInfinite => MultiBuyCount == 0;
}
