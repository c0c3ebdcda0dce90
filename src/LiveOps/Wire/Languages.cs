using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>How client and backend name a language: "en" or "en-US".</summary>
public static partial class Languages
{
    public const string Default = "en-US";

    /// <summary>Those in which letters can be written; the first is for whoever speaks none of them.</summary>
    public static readonly IReadOnlyList<string> Mailbox =
    [
        Default, "ar", "de-DE", "es-ES", "fr-FR", "hi-IN", "id", "it-IT", "ja-JP", "ko-KR", "ms", "pl-PL", "pt-BR", "ru-RU", "tr-TR", "uk", "zh-CN",
    ];

    /// <summary>The one of <see cref="Mailbox"/> that a reader understands: from "pt-PT" follows "pt-BR".</summary>
    public static string ForMailbox(string language) => Mailbox.FirstOrDefault(known => known.AsSpan(0, 2).SequenceEqual(language.AsSpan(0, 2))) ?? Default;

    public static bool IsValid([NotNullWhen(true)] string? language) => language is not null && Form().IsMatch(language);

    [GeneratedRegex(@"^[a-z]{2}(-[A-Z]{2})?\z")]
    private static partial Regex Form();
}
