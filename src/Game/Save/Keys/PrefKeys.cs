using System.Reflection;

namespace Game;

/// <summary>Every key under which the game keeps something, with the type of its value and the feature it belongs to.</summary>
public static partial class PrefKeys
{
    static readonly FieldInfo[] Constants = [.. typeof(PrefKeys)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.IsLiteral)
        .OrderBy(field => field.MetadataToken)];

    public static IReadOnlyList<string> IntKeys { get; } = MarkedWith<IntPrefKeyAttribute>();
    public static IReadOnlyList<string> FloatKeys { get; } = MarkedWith<FloatPrefKeyAttribute>();
    public static IReadOnlyList<string> DoubleKeys { get; } = MarkedWith<DoublePrefKeyAttribute>();
    public static IReadOnlyList<string> StringKeys { get; } = MarkedWith<StringPrefKeyAttribute>();

    /// <summary>Keys of the device, not of the player: kept in <see cref="PrefsManager.Device"/> and in no profile.</summary>
    public static IReadOnlyList<string> GlobalKeys { get; } = MarkedWith<GlobalPrefKeyAttribute>();

    public static IReadOnlyList<string> DebugKeys { get; } = MarkedWith<DebugPrefKeyAttribute>();

    public static IReadOnlyList<string> MarkedWith<TMark>() where TMark : Attribute => MarkedWith(typeof(TMark));

    /// <summary>The keys that carry a mark, in the order in which they are declared.</summary>
    public static IReadOnlyList<string> MarkedWith(Type mark) =>
        [.. Constants.Where(field => field.IsDefined(mark)).Select(field => (string)field.GetRawConstantValue()!)];

    /// <summary>Counts the views of one rewarded placement.</summary>
    public static string GetAdsDataViewData(string adView) => AdsDataViewNumber + adView;

    public static string GetPromoCodeUsedKey(string code) => PromoCodeUsedKey + code;
    public static string GetPromoCodeReceivedKey(string code) => PromoCodeReceivedKey + code;
}
