/*
 * Turns JSON documents into remote values and picks the one for a player. Parse checks each
 * definition as it builds it and throws JsonException for a bad one, so Evaluate needn't check the
 * rules again. Evaluate takes the rules in order, keeps drawn variants in the
 * PersistentExperimentRepository, and falls back to the default.
 */
using System.Text.Json;

namespace LiveOps;

/// <summary>A remote value: one for all, or by rules of which the first that fits counts.</summary>
public sealed class FeatureDefinition
{
    readonly JsonElement _default;
    readonly IReadOnlyList<FeatureRule> _rules;

    FeatureDefinition(JsonElement value)
    {
        // An object without "rules" is itself the value, so a plain JSON object can be sent as it
        // is.
        var hasRules = value.ValueKind == JsonValueKind.Object && value.TryGetProperty("rules", out _);
        _default = hasRules ? value.TryGetProperty("default", out var fallback) ? fallback : throw new JsonException("Rules need a default") : value;
        _rules = hasRules ? value.GetProperty("rules").Deserialize<FeatureRule[]>(JsonSerializerOptions.Web) ?? [] : [];
        if (_rules.Any(rule => rule is null or { Experiment: not null, Variants: not { Count: > 0 } }))
            throw new JsonException("An experiment needs variants");
        // A missing value leaves Undefined, while an explicit JSON null passes as a value.
        if (_rules.Any(rule => rule is { Experiment: null, Value.ValueKind: JsonValueKind.Undefined }))
            throw new JsonException("A rule needs a value");
    }

    public static IReadOnlyDictionary<string, FeatureDefinition> Parse(IEnumerable<string> documents)
    {
        var features = new Dictionary<string, FeatureDefinition>();
        // A key in a later document replaces the earlier one, which lets backend values go over
        // packaged ones.
        foreach (var document in documents)
            foreach (var (key, value) in JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(document ?? "") ?? [])
                features[key] = new(value);
        return features;
    }

    internal JsonElement Evaluate(IFeatureAttributes attributes, PersistentExperimentRepository experiments, Dictionary<string, int> joined)
    {
        foreach (var rule in _rules)
        {
            if (rule.Experiment is not { } id)
            {
                if (rule.IsMatch(attributes))
                    return rule.Value;
                continue;
            }

            // A player who is in an experiment stays in it, even if its rule doesn't fit him any more.
            if (experiments.Get(id) is not { } variant)
            {
                if (!rule.IsMatch(attributes) || rule.Draw(attributes.UserId) is not { } drawn)
                    continue;
                // Changes memory only; FeatureStateRepository.UpdateAttributes saves once all
                // features are evaluated.
                experiments.Join(id, variant = drawn);
            }
            // A stored variant may lie outside the list: with two variants, a stored 2 goes on to
            // the next rule and isn't reported as joined.
            if (variant < 0 || variant >= rule.Variants!.Count)
                continue;
            joined[id] = variant;
            return rule.Variants[variant];
        }
        return _default;
    }
}
