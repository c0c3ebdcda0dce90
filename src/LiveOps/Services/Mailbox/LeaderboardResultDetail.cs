using System.Text.Json.Serialization;

namespace LiveOps;

/// <summary>What the letter of a result says in its additional text.</summary>
public sealed record LeaderboardResultDetail
{
    [JsonPropertyName("E")] public int EvtId { get; init; }
    [JsonPropertyName("P")] public int Place { get; init; }
    [JsonPropertyName("I")] public string SettingsId { get; init; } = "";
    [JsonPropertyName("V")] public string? BalanceVersion { get; init; }
}
