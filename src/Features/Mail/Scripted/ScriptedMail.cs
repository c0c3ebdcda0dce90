using System.Text.Json.Serialization;
using LiveOps;

namespace Features;

/// <summary>A letter that remote values describe.</summary>
sealed record ScriptedMail
{
    public const string Kind = "scripted_mail";

    [JsonPropertyName("id")] public string Id { get; init; } = "";
    [JsonPropertyName("title_key")] public string TitleKey { get; init; } = "";
    [JsonPropertyName("body_key")] public string BodyKey { get; init; } = "";
    /// <summary>Greets the player by his name, unless the letter does so itself.</summary>
    [JsonPropertyName("show_hello")] public bool ShowHello { get; init; } = true;

    [JsonPropertyName("sender")] public string Sender { get; init; } = Cast.Lily.Name;

    /// <summary>Who looks out of the stamp, if not the sender, and the rarity whose color that has. Otherwise it is yellow.</summary>
    [JsonPropertyName("header_front_id")] public string Face { get; init; } = "";
    [JsonPropertyName("header_background_id")] public string Stamp { get; init; } = "";

    [JsonPropertyName("icon")] public MailboxItemIcon Icon { get; init; } = MailboxItemIcon.System;
    [JsonPropertyName("trigger_ids")] public IReadOnlyList<string> TriggerIds { get; init; } = [];
    [JsonPropertyName("mode")] public ScriptedMailMode Mode { get; init; }

    /// <summary>Only a few of these come at one start; the others wait for the next.</summary>
    [JsonPropertyName("delayed_batch")] public bool DelayedBatch { get; init; }

    [JsonPropertyName("rewards")] public IReadOnlyList<ScriptedMailReward> Rewards { get; init; } = [];

    /// <param name="isFired">Tells whether a trigger has fired.</param>
    public bool IsDue(Func<string, bool> isFired) =>
        TriggerIds.Count > 0 && (Mode == ScriptedMailMode.And ? TriggerIds.All(isFired) : TriggerIds.Any(isFired));

    public LocalLetter ToLetter() => new(Id, TitleKey, BodyKey, [.. Rewards.Select(reward => reward.ToReward()).OfType<Reward>()])
    {
        Kind = Kind, Sender = Sender, Icon = Icon, Greets = ShowHello, Face = Face, Stamp = Stamp,
    };
}

/// <summary>How many of its triggers a letter waits for.</summary>
enum ScriptedMailMode { Or, And }
