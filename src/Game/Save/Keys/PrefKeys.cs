using System.Reflection;

namespace Game;

/// <summary>
/// Every key under which the game keeps something: its type, its short name in the profile, its feature. A plug-in's keys
/// stand in a static class of its own whose name ends in "Keys".
/// </summary>
public static partial class PrefKeys
{
    static readonly FieldInfo[] Constants = [.. GameModules.Types
        .Where(type => type is { IsAbstract: true, IsSealed: true } && type.Name.EndsWith("Keys"))
        .SelectMany(keys => keys.GetFields(BindingFlags.Public | BindingFlags.Static).OrderBy(field => field.MetadataToken))
        .Where(field => field.IsLiteral)];

    /// <summary>The keys that make up the player's save.</summary>
    public static IReadOnlyList<PrefKey> All { get; } = [..
        from field in Constants
        let mark = field.GetCustomAttribute<PrefKeyAttribute>()
        where mark is not null
        let coder = field.GetCustomAttribute<ShortenedByAttribute>()?.Coder
        select new PrefKey((string)field.GetRawConstantValue()!, mark.Type, mark.ShortName, coder, mark.Before)];

    /// <summary>The keys that carry a mark, such as those of one feature.</summary>
    public static IReadOnlyList<string> MarkedWith(Type mark) =>
        [.. Constants.Where(field => field.IsDefined(mark)).Select(field => (string)field.GetRawConstantValue()!)];

    /// <summary>Counts the views of one rewarded placement.</summary>
    public static string GetAdsDataViewData(string adView) => "ADC_AdsNumbers_" + adView;
}
