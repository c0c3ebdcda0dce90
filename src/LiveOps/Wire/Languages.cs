using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>How client and backend name a language: "en" or "en-US".</summary>
public static partial class Languages
{
    public static bool IsValid([NotNullWhen(true)] string? language) => language is not null && Form().IsMatch(language);

    [GeneratedRegex(@"^[a-z]{2}(-[A-Z]{2})?\z")]
    private static partial Regex Form();
}
