using System.Text.Json;
using R3;

namespace Events;

/// <summary>
/// Follows the triggers that remote values define in "triggers_config". Other remote values refer to them by their ids: a letter can come when its
/// trigger fires, for example.
/// </summary>
sealed class TriggerService(MRemoteConfig remote, TriggerKinds kinds, Linker level) : ITriggers
{
    static readonly Logger Log = Logger.For<TriggerService>();

    readonly TriggerProgress _progress = PrefsManager.GetRecord<TriggerProgress>(TriggerKeys.TriggerSystemProgress);
    readonly HashSet<string> _known = [];
    readonly Subject<string> _activated = new();

    /// <summary>What has fired since the level began. Triggers that can repeat are noted nowhere else.</summary>
    readonly HashSet<string> _fired = [];

    public Observable<string> Activated => _activated;

    /// <summary>Whether a trigger has fired: since the level began, or ever if it fires only once.</summary>
    public bool IsTriggered(string id) => _fired.Contains(id) || _progress.CompletedTriggers.Contains(id);

    public void OnAwake()
    {
        foreach (var rule in Read(remote.GetFeatureFlagString("triggers_config")))
            if (kinds.Find(rule.Kind) is not { } kind)
                Log.Error($"failed to parse trigger {rule.Kind}: there is no such kind");
            else if (rule.Id.Length == 0)
                Log.Error($"failed to parse trigger {rule.Kind}: missing id");
            else if (!_known.Add(rule.Id))
                Log.Error($"failed to parse trigger {rule.Kind}: duplicate id {rule.Id}");
            else if (!_progress.CompletedTriggers.Contains(rule.Id))
                Follow(rule, kind);
    }

    void Follow(TriggerRule rule, TriggerKind kind)
    {
        var (target, isOver) = (kind.Target(rule), false);
        // If the rule now asks for fewer steps than before, there may be enough already.
        var steps = _progress.AccumulatedValues.GetValueOrDefault(rule.Id) >= target ? Observable.Return(0).Concat(kind.Steps(rule)) : kind.Steps(rule);
        level.Own(steps.TakeWhile(_ => !isOver).Subscribe(step =>
        {
            var count = _progress.AccumulatedValues.GetValueOrDefault(rule.Id) + step;
            if (count >= target)
            {
                isOver = kind.IsOnceALevel || rule.Repeat == TriggerRepeat.OneShot;
                Fire(rule);
                return;
            }
            _progress.AccumulatedValues[rule.Id] = count;
            _progress.Save();
        }));
    }

    void Fire(TriggerRule rule) => PrefsManager.Together(() =>
    {
        _progress.AccumulatedValues.Remove(rule.Id);
        if (rule.Repeat == TriggerRepeat.OneShot)
            _progress.CompletedTriggers.Add(rule.Id);
        _progress.Save();
        _fired.Add(rule.Id);
        _activated.OnNext(rule.Id);
    });

    /// <summary>Reads all rules. Those with errors are left out.</summary>
    static IEnumerable<TriggerRule> Read(string text)
    {
        JsonElement[] entries = [];
        try
        {
            if (text.Length > 0)
                entries = Json.FromText<JsonElement[]>(text) ?? [];
        }
        catch (JsonException error)
        {
            Log.Error($"failed to parse config: {error.Message}");
        }
        foreach (var entry in entries)
            if (ReadRule(entry) is { } rule)
                yield return rule;
    }

    static TriggerRule? ReadRule(JsonElement entry)
    {
        try
        {
            return Json.FromLoose<TriggerRule>(entry);
        }
        catch (JsonException error)
        {
            Log.Error($"failed to parse trigger {entry}: {error.Message}");
            return null;
        }
    }
}
