using Grpc.Core;

namespace LiveOps;

/// <summary>Headers that stand in a call once.</summary>
static class MetadataExtensions
{
    public static void Set(this Metadata headers, string name, string? value)
    {
        while (headers.Get(name) is { } entry) headers.Remove(entry);
        if (!string.IsNullOrEmpty(value)) headers.Add(name, value);
    }
}
