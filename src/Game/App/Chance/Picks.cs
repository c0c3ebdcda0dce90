namespace Game;

/// <summary>Something that is drawn more often the heavier it is.</summary>
public interface IWeighted
{
    int Weight { get; }
}

/// <summary>Drawing from lists.</summary>
public static class Picks
{
    static Randomness Chance => Runtime.Current.Random;

    /// <summary>Any one of them; nothing when there are none.</summary>
    public static T? RandomElement<T>(this IReadOnlyList<T> list) => list.Count == 0 ? default : list[Chance.Range(0, list.Count)];

    public static T? GetRandomAndRemove<T>(this IList<T> list)
    {
        if (list.Count == 0)
            return default;
        var index = Chance.Range(0, list.Count);
        var picked = list[index];
        list.RemoveAt(index);
        return picked;
    }

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var i = 0; i < list.Count - 1; i++)
        {
            var other = Chance.Range(i, list.Count);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    /// <summary>
    /// One of them, by weight. What weighs nothing is never drawn, unless nothing weighs anything: then it is the first.
    /// </summary>
    /// <param name="random">The game's own chance unless the draw has to repeat.</param>
    public static T? GetRandomWeight<T>(this IReadOnlyList<T> items, Random? random = null) where T : IWeighted =>
        items.GetRandomWeight(static item => item.Weight, random);

    /// <inheritdoc cref="GetRandomWeight{T}(IReadOnlyList{T}, Random?)"/>
    public static T? GetRandomWeight<T>(this IReadOnlyList<T> items, Func<T, int> weight, Random? random = null)
    {
        var total = items.Sum(item => Math.Max(0, weight(item)));
        if (total == 0)
            return items.FirstOrDefault();
        var drawn = (int)((random?.NextDouble() ?? Chance.Next()) * total);
        return items.First(item => (drawn -= Math.Max(0, weight(item))) < 0);
    }
}
