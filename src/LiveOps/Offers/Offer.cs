using MessagePack;

namespace LiveOps;

/// <summary>An offer: for whom it is, how long it stays, and what it sells.</summary>
[MessagePackObject]
public sealed record Offer : IFilterContainer
{
    [Key(0)] public string Id { get; init; }
    [Key(1)] public int IdHash { get; init; }
    [Key(2)] public bool IsEnabled { get; init; }
    [Key(3)] public sbyte Priority { get; init; }
    [Key(4)] public int GroupIdHash { get; init; }
    [Key(5)] public IReadOnlyList<FilterGroup>? OrFilters { get; init; }

    /// <summary>When its popup shows again although the offer runs already.</summary>
    [Key(6)] public IReadOnlyList<FilterGroup>? PopupRepeatTriggers { get; init; }

    [Key(7)] public OfferType Type { get; init; }
    [Key(8)] public OfferLayout Layout { get; init; }
    [Key(9)] public OfferLifetimeBehaviour LifetimeBehaviour { get; init; }
    [Key(10)] public TimeSpan Duration { get; init; }
    [Key(11)] public TimeSpan Cooldown { get; init; }
    [Key(12)] public IReadOnlyList<Bundle> Bundles { get; init; }
    [Key(13)] public bool HasButton { get; init; }
    [Key(14)] public bool HasShopBanner { get; init; }

    /// <summary>Past its last step an offer of steps goes round from this one.</summary>
    [Key(15)] public int RepeatLevel { get; init; }

    [Key(16)] public TimeSpan RepeatLevelCooldown { get; init; }

    /// <summary>What comes on top after so many bundles.</summary>
    [Key(17)] public IReadOnlyDictionary<int, IReward>? MilestoneRewards { get; init; }

    /// <summary>Whether only the bundle of the level reached is on sale.</summary>
    [IgnoreMember] public bool HasLevels => Type is OfferType.Piggy or OfferType.Steps;

    [IgnoreMember] public int MaxLevel => Bundles.Max(bundle => bundle.Level);

    /// <summary>The bundle on sale at a level; past the last one they go round from <see cref="RepeatLevel"/>.</summary>
    public Bundle GetLevelBundle(int level)
    {
        if (level > MaxLevel)
            level = RepeatLevel > 0 ? RepeatLevel + (level - RepeatLevel) % (MaxLevel - RepeatLevel + 1) : MaxLevel;
        return Bundles.First(bundle => bundle.Level == level);
    }
}
