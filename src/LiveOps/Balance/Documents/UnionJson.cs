using System.Reflection;
using System.Text.Json;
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

    /// <summary>A gift without a number would be none, and the player could never have it later.</summary>
    public static void CheckGifts(JsonTypeInfo type)
    {
        if (type.Kind == JsonTypeInfoKind.Object && type.Type.IsAssignableTo(typeof(IRewardItem)) && !type.Type.IsInterface)
            type.OnDeserialized = item =>
            {
                var gift = (IRewardItem)item;
                // Of these, no number means one.
                if (gift.Type is not (ItemType.Frame or ItemType.NoAds or ItemType.MadnessShield or ItemType.MadnessNewChance)
                    && (item is ConstMoneyRewardItem money ? money.DoubleCount : gift.Count) <= 0)
                    throw new JsonException($"A gift needs a number above 0: {item}");
            };
    }
}
