using System.Text.Json.Nodes;
using Engine;

namespace Game;

/// <summary>A server's document over the game's own. It loses what the game can't run with, and keeps all else.</summary>
/// <param name="lay">Reads the second text over the first one.</param>
sealed class SentDocument<T>(string name, string own, Func<string, string, T> lay, Action<T, BalanceReport> check) where T : class
{
    static readonly Logger Log = new(nameof(BalanceDocument));

    JsonObject _sent = [];
    T? _document;
    BalanceReport _report = new();

    /// <summary>See <see cref="BalanceReport.Insist"/>.</summary>
    bool _isRefused;

    /// <returns>Null when there is nothing in it that the game could take.</returns>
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

    /// <summary>One slip is the rule: all but it holds then. Of several, whatever is sound by itself does.</summary>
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
        foreach (var (key, value) in members)
        {
            part[key] = value;
            if (IsSound())
                continue;
            problem = $"{_report}";
            part.Remove(key);
            Narrow(part, key, value, own[key], $"{path}.{key}", problem);
        }
    }

    /// <summary>All is sound without this part. Perhaps most of it can stay.</summary>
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

    /// <summary>One of its entries is wrong: of two alike, the later one. The game's own of the same name takes its place, if there is one.</summary>
    bool CanLose(JsonArray list, JsonArray? own)
    {
        for (var i = list.Count - 1; i >= 0 && list[i] is JsonObject entry; i--)
        {
            var stand = own?.OfType<JsonObject>().FirstOrDefault(other => other.FirstOrDefault() is { Key: { } name } first && JsonNode.DeepEquals(entry[name], first.Value));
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
