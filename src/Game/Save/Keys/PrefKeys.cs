using System.Reflection;

namespace Game;

/// <summary>Every key under which the game keeps something: its type, its short name in the profile, its feature.</summary>
public static partial class PrefKeys
{
    static readonly FieldInfo[] Constants = [.. typeof(PrefKeys)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.IsLiteral)
        .OrderBy(field => field.MetadataToken)];

    /// <summary>The keys that make up the player's save.</summary>
    public static IReadOnlyList<PrefKey> All { get; } = [..
        from field in Constants
        let mark = field.GetCustomAttribute<PrefKeyAttribute>()
        where mark is not null
        let coder = field.GetCustomAttribute<ShortenedByAttribute>()?.Coder
        select new PrefKey((string)field.GetRawConstantValue()!, mark.Type, mark.ShortName, coder)];

    /// <summary>The keys that carry a mark, such as those of one feature.</summary>
    public static IReadOnlyList<string> MarkedWith(Type mark) =>
        [.. Constants.Where(field => field.IsDefined(mark)).Select(field => (string)field.GetRawConstantValue()!)];

    /// <summary>Counts the views of one rewarded placement.</summary>
    public static string GetAdsDataViewData(string adView) => AdsDataViewNumber + adView;
}
