using MessagePack;

namespace LiveOps;

/// <summary>A condition on a text, whatever its case.</summary>
[MessagePackObject]
public sealed record StringFilter : Filter<string>
{
    protected override int Compare(string first, string second) => string.Compare(first, second, StringComparison.OrdinalIgnoreCase);
}
