using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Engine;

namespace LiveOps;

/// <summary>How documents say what they mean: names instead of numbers, and no word that nobody knows.</summary>
public static class DocumentJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new KnownNames() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { UnionJson.Describe, UnionJson.CheckGifts } },
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, AllowOutOfOrderMetadataProperties = true,
    };
}
