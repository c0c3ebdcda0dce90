using System.Text.Json.Serialization;

namespace Events;

/// <summary>A trigger as remote values describe it. Each kind reads what it needs, and ignores the rest.</summary>
sealed record TriggerRule
{
    [JsonPropertyName("$type")] public string Kind { get; init; } = "";
    [JsonPropertyName("id")] public string Id { get; init; } = "";
    [JsonPropertyName("trigger_type")] public TriggerRepeat Repeat { get; init; }

    /// <summary>The names that the rule means. Empty: any.</summary>
    [JsonPropertyName("manager_id")] public string ManagerId { get; init; } = "";
    [JsonPropertyName("card_id")] public string CardId { get; init; } = "";
    [JsonPropertyName("recipe_id")] public string RecipeId { get; init; } = "";
    [JsonPropertyName("cutscene_id")] public string CutsceneId { get; init; } = "";
    [JsonPropertyName("tutorial_cutscene_id")] public string TutorialCutsceneId { get; init; } = "";
    [JsonPropertyName("product_id")] public string ProductId { get; init; } = "";
    [JsonPropertyName("reward_type")] public string RewardType { get; init; } = "";
    [JsonPropertyName("reward_id")] public string RewardId { get; init; } = "";
    [JsonPropertyName("event_external_ids")] public IReadOnlyList<string> EventExternalIds { get; init; } = [];
    [JsonPropertyName("event_type")] public ConcreteCalendarEventType EventType { get; init; } = ConcreteCalendarEventType.None;

    [JsonPropertyName("rarity")] public VaultBuffRarity Rarity { get; init; }
    [JsonPropertyName("ad_view_types")] public IReadOnlyList<AdViewType> AdViewTypes { get; init; } = [];
    [JsonPropertyName("ad_type")] public AdWatchType AdType { get; init; }
    [JsonPropertyName("station_type")] public StationType StationType { get; init; }
    [JsonPropertyName("achievement_id")] public int AchievementId { get; init; }
    [JsonPropertyName("mode")] public TriggerMode Mode { get; init; }

    [JsonPropertyName("target_count")] public int? TargetCount { get; init; }
    [JsonPropertyName("target_level")] public int? TargetLevel { get; init; }
    [JsonPropertyName("target_amount")] public int TargetAmount { get; init; }
    [JsonPropertyName("target_state")] public int TargetState { get; init; }
    [JsonPropertyName("target_place")] public int TargetPlace { get; init; }
    [JsonPropertyName("min_place")] public int MinPlace { get; init; }
    [JsonPropertyName("max_place")] public int MaxPlace { get; init; }
    [JsonPropertyName("time_sec")] public int Seconds { get; init; }
}

/// <summary>Whether a trigger fires once in a player's life, or each time.</summary>
enum TriggerRepeat { OneShot, Reusable }

/// <summary>How a rule's number is meant. A kind uses one of the names for 0, and one of those for 1.</summary>
enum TriggerMode { Cumulative = 0, Exact = 0, Reached = 1, Single = 1, Range = 1 }
