using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game;

/// <summary>A server's document, laid over the game's own. Parts that the game can't run with are left out; all others stay.</summary>
/// <param name="lay">Reads the second text over the first one.</param>
sealed class SentDocument<T>(string name, string own, Func<string, string, T> lay, Action<T, BalanceReport> check) where T : class
{
    static readonly Logger Log = new(nameof(BalanceDocument));

    JsonObject _sent = [];
    T? _document;
    BalanceReport _report = new();

    /// <summary>A <see cref="BalanceReport.Insist"/> has failed.</summary>
    bool _isRefused;

    /// <returns>Null when the game can't take anything of the document.</returns>
    public T? Read(string text)
    {
        try
        {
            if (!IsSound(text))
            {
                if (_isRefused)
                    throw new InvalidDataException($"{_report}");
                _sent = JsonNode.Parse(text)!.AsObject();
                Mend(_sent, own.Length > 0 ? JsonNode.Parse(own)!.AsObject() : [], name, $"{_report}");
                if (_sent.Count == 0 || !IsSound())
                    return null;
            }
            foreach (var warning in _report.Warnings)
                Log.Warning(warning);
            return _document;
        }
        catch (Exception error)
        {
            Log.Error(error, $"Nothing of {name} can be taken");
            return null;
        }
    }

    bool IsSound() => IsSound(_sent.ToJsonString());

    bool IsSound(string text)
    {
        (_report, _isRefused) = (new(), false);
        try
        {
            check(_document = lay(own, text), _report);
        }
        catch (Exception error)
        {
            _isRefused = error is InvalidDataException;
            _report.AddError(error.Message);
        }
        return !_report.HasErrors;
    }

    /// <summary>
    /// Usually one member is wrong: then only that one is narrowed down, and all others stay. With several wrong ones, members are added one by one,
    /// and those that break the document are narrowed down. Some break it only without another one, as quests do without their rewards.
    /// </summary>
    void Mend(JsonObject part, JsonObject own, string path, string problem)
    {
        var members = part.ToArray();
        foreach (var (key, value) in members)
        {
            part.Remove(key);
            if (IsSound())
            {
                Narrow(part, key, value, own[key], $"{path}.{key}", problem);
                return;
            }
            part[key] = value;
        }
        part.Clear();
        var left = members.Where(member => !Fits(member)).ToArray();
        foreach (var member in left)
            if (!part.ContainsKey(member.Key) && !left.Any(other => !part.ContainsKey(other.Key) && other.Key != member.Key && Fits(member, other)) && !Fits(member))
                Narrow(part, member.Key, member.Value, own[member.Key], $"{path}.{member.Key}", $"{_report}");

        bool Fits(params IReadOnlyList<KeyValuePair<string, JsonNode?>> added)
        {
            foreach (var (key, value) in added)
                part[key] = value;
            if (IsSound())
                return true;
            foreach (var (key, _) in added)
                part.Remove(key);
            return false;
        }
    }

    /// <summary>The document is sound without this member. If it is a section or a list, only the wrong part of it is left out.</summary>
    void Narrow(JsonObject part, string key, JsonNode? value, JsonNode? own, string path, string problem)
    {
        part[key] = value;
        if (value is JsonObject section && own is JsonObject ownSection)
        {
            Mend(section, ownSection, path, problem);
            return;
        }
        if (value is not JsonArray list || !CanLose(list, own as JsonArray))
            part.Remove(key);
        Log.Error($"{path}: {problem}");
    }

    /// <summary>
    /// Looks for the one wrong entry, from the end, so that of two equal ones the later goes. The game's own entry of the same name takes its place,
    /// if there is one, or in a list without names that of the same place: whatever follows mustn't move up.
    /// </summary>
    bool CanLose(JsonArray list, JsonArray? own)
    {
        var known = own?.OfType<JsonObject>().Select(entry => (Entry: entry, First: entry.FirstOrDefault())).ToArray() ?? [];
        // What several entries have in common, as a type or a price, is no name.
        var haveNames = known.Length > 0 && known.DistinctBy(other => other.First.Value?.ToJsonString()).Count() == known.Length;
        var isByPlace = own?.Count == list.Count && !(haveNames && known.All(other => other.First.Value?.GetValueKind() == JsonValueKind.String));
        for (var i = list.Count - 1; i >= 0 && list[i] is { } entry && (entry is JsonObject or JsonArray || isByPlace && entry.GetValueKind() == JsonValueKind.String); i--)
        {
            var stand = (haveNames ? known.FirstOrDefault(other => JsonNode.DeepEquals((entry as JsonObject)?[other.First.Key], other.First.Value)).Entry : null)
                ?? (isByPlace ? own![i] : null);
            list.RemoveAt(i);
            if (stand is not null)
                list.Insert(i, stand.DeepClone());
            if (IsSound())
                return true;
            if (stand is not null)
                list.RemoveAt(i);
            list.Insert(i, entry);
        }
        return false;
    }
}
