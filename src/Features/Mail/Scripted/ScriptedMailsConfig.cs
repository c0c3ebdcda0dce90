using System.Globalization;
using System.Text.Json;

namespace Features;

/// <summary>All letters that remote values describe: a list of them, or an object that also says how many delayed ones come at one start.</summary>
/// <param name="DelayedBatchSize">0: as many as there are.</param>
sealed record ScriptedMailsConfig(int DelayedBatchSize, IReadOnlyList<ScriptedMail> Mails)
{
    const int DefaultDelayedBatchSize = 3;

    static readonly Logger Log = Logger.For<ScriptedMailsConfig>();

    /// <summary>What can't be read is left out, with an error.</summary>
    public static ScriptedMailsConfig From(MRemoteConfig remote) => Parse(remote.GetFilledValue("scripted_mails_config"));

    static ScriptedMailsConfig Parse(string text)
    {
        try
        {
            return Read(JsonDocument.Parse(text, new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip }).RootElement);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            Log.Error($"failed to parse config: {error.Message}");
        }
        return new(DefaultDelayedBatchSize, []);
    }

    static ScriptedMailsConfig Read(JsonElement root)
    {
        var isList = root.ValueKind == JsonValueKind.Array;
        var size = !isList && root.TryGetProperty("delayed_batch_size", out var given) && double.TryParse($"{given}", CultureInfo.InvariantCulture, out var number)
            ? (int)Math.Max(0, number)
            : DefaultDelayedBatchSize;
        var mails = new Dictionary<string, ScriptedMail>();
        foreach (var element in (isList ? root : root.GetProperty("mails")).EnumerateArray())
            if (ReadMail(element) is { Id.Length: > 0 } mail && !mails.TryAdd(mail.Id, mail))
                Log.Error($"duplicate id {mail.Id}");
        return new(size, [.. mails.Values]);
    }

    static ScriptedMail? ReadMail(JsonElement element)
    {
        try
        {
            return Json.FromLoose<ScriptedMail>(element);
        }
        catch (JsonException error)
        {
            Log.Error($"failed to parse mail {element}: {error.Message}");
            return null;
        }
    }
}
