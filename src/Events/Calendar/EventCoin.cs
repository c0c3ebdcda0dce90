namespace Events;

/// <summary>A currency that only one event gives: what it looks like, and how it is counted.</summary>
public sealed record EventCoin(RewardId Id, RewardLook Look, CurrencyStatsData.Data Data);
