using System.Text.Encodings.Web;
using System.Text.Json;

namespace Gallery;

/// <summary>Tells translators what a language lacks and what is wrong in it, in the order in which a player would notice.</summary>
static class Untranslated
{
    static readonly JsonSerializerOptions AsTyped = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Prints a line for each file, and the missing texts of those that are named: in English, to be written over.</summary>
    /// <returns>Whether nothing is left to do.</returns>
    public static bool Print(string language, IReadOnlyCollection<string> wanted)
    {
        var (files, missing, isSound) = (TextFile.All(), 0, true);
        if (wanted.Except(files.Select(file => file.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"There is no {unknown}.texts.json.");
            return false;
        }
        foreach (var file in files)
        {
            var (english, translated) = (file.Read("en"), file.Read(language));
            string[] keys = [.. Translation.Missing(language, english, translated)];
            string[] faults = [.. Translation.Faults(language, english, translated)];
            missing += keys.Length;
            isSound &= faults.Length == 0;
            if ((wanted.Count > 0 && !wanted.Contains(file.Name)) || (keys.Length == 0 && faults.Length == 0))
                continue;
            Console.WriteLine($"{file.In(language)}: {keys.Length} missing");
            foreach (var fault in faults)
                Console.WriteLine($"  {fault}");
            if (wanted.Count > 0)
                foreach (var key in keys)
                    Console.WriteLine($"  {Quote(key)}: {Quote(Translation.Original(language, english, key)!)},");
        }
        Console.WriteLine($"{missing} texts are missing in {language}.");
        return missing == 0 && isSound;
    }

    static string Quote(string text) => JsonSerializer.Serialize(text, AsTyped);
}
