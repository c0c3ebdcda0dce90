namespace Game;

/// <summary>Adds to a list that the campaign keeps, such as the houses of its businesses. Every class of a plug-in that implements it is found.</summary>
public interface IAddsTo<TKey, T> where TKey : notnull
{
    IReadOnlyDictionary<TKey, T> Entries { get; }
}

public static class Catalogue
{
    /// <summary>The campaign's entries, and those that plug-ins add.</summary>
    /// <exception cref="InvalidOperationException">Two add the same.</exception>
    public static IReadOnlyDictionary<TKey, T> WithPlugIns<TKey, T>(this IReadOnlyDictionary<TKey, T> campaign) where TKey : notnull
    {
        var all = campaign.ToDictionary(entry => entry.Key, entry => (entry.Value, Owner: "The campaign"));
        foreach (var plugIn in GameModules.Make<IAddsTo<TKey, T>>())
            foreach (var (key, value) in plugIn.Entries)
                if (!all.TryAdd(key, (value, plugIn.GetType().Name)))
                    throw new InvalidOperationException($"{all[key].Owner} and {plugIn.GetType().Name} both add {key}.");
        return all.ToDictionary(entry => entry.Key, entry => entry.Value.Value);
    }
}
