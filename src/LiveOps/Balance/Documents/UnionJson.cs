using System.Reflection;
using System.Text.Json.Serialization.Metadata;
using MessagePack;

namespace LiveOps;

/// <summary>Lets a document say which kind of thing it means: "$type": "ChestRewardItem".</summary>
static class UnionJson
{
    public static void Describe(JsonTypeInfo type)
    {
        var kinds = type.Type.GetCustomAttributes<UnionAttribute>(inherit: false).Select(union => union.SubType).ToList();
        if (kinds.Count == 0)
            return;
        type.PolymorphismOptions = new();
        foreach (var kind in kinds)
            type.PolymorphismOptions.DerivedTypes.Add(new(kind, kind.Name));
    }
}
