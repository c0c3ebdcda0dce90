namespace Features;

/// <param name="IsStartable">The shelf has what the first stage takes.</param>
/// <param name="SetsAgo">When it was offered last: 0 is the latest set.</param>
public sealed record OfferCandidate(OrderRecipe Recipe, bool IsStartable, int SetsAgo);

/// <summary>Draws the recipes of a set: of different rarity where that can be, none of the last ones, and some that can be begun at once.</summary>
public sealed class OrderOfferGenerator(FuelOrdersGenerationSection numbers)
{
    /// <summary>A rarity that has nothing to offer gives way to the next more ordinary one, and at last to a rarer one.</summary>
    static readonly OrderRecipeRarity[] Rarities = [OrderRecipeRarity.Epic, OrderRecipeRarity.Rare, OrderRecipeRarity.Common];

    /// <param name="areQuestsDone">The player is only waiting for tokens.</param>
    public IReadOnlyList<OrderRecipe> Draw(IReadOnlyList<OfferCandidate> candidates, bool areQuestsDone)
    {
        var (drawn, size) = (new List<OfferCandidate>(), Math.Min(numbers.PoolSize, Enum.GetValues<OrderRequester>().Length));
        while (drawn.Count < size && candidates.Count > 0)
        {
            var missing = numbers.GuardAffordableMin - drawn.Count(candidate => candidate.IsStartable);
            var open = Allow(candidates, drawn, mustStart: missing > 0 && missing >= size - drawn.Count);
            var rarity = Pick(Rarities, rarity => numbers.GetWeight(rarity) * MathF.Pow(numbers.RarityDecay, drawn.Count(other => other.Recipe.Rarity == rarity)));
            var place = Array.IndexOf(Rarities, rarity);
            rarity = Rarities[place..].Concat(Rarities[..place].Reverse()).First(other => open.Any(candidate => candidate.Recipe.Rarity == other));
            drawn.Add(Pick([.. open.Where(candidate => candidate.Recipe.Rarity == rarity)], candidate => numbers.GetWeight(candidate.Recipe.Role, areQuestsDone)));
        }
        return [.. drawn.Select(candidate => candidate.Recipe)];
    }

    /// <summary>With few recipes, not all rules can be kept. They give way one after the other, but rather one comes twice than none can be begun.</summary>
    IReadOnlyList<OfferCandidate> Allow(IReadOnlyList<OfferCandidate> candidates, List<OfferCandidate> drawn, bool mustStart)
    {
        if (mustStart && candidates.Any(candidate => candidate.IsStartable))
            candidates = [.. candidates.Where(candidate => candidate.IsStartable)];
        OfferCandidate[] others = [.. candidates.Except(drawn)], fresh = [.. others.Where(other => numbers.AntiRepeatWindow == 0 || other.SetsAgo > numbers.AntiRepeatWindow)];
        return fresh is not [] ? fresh : others is not [] ? others : candidates;
    }

    static T Pick<T>(IReadOnlyList<T> items, Func<T, float> weight) => items.GetRandomWeight(item => (int)(1000 * weight(item)))!;
}
