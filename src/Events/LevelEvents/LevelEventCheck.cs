namespace Events;

/// <summary>When the game starts, finds what an event with a level lacks. Otherwise, that would only be noticed in its shop or at its machine.</summary>
sealed class LevelEventCheck
{
    static readonly IReadOnlyList<string> SavedWithAnEvent = PrefKeys.MarkedWith(typeof(LevelEventPrefKeyAttribute));

    /// Something is missing. The message says what to add, and where.
    public LevelEventCheck(IEnumerable<LevelEvent> events)
    {
        string[] faults = [.. events.SelectMany(FindFaults)];
        if (faults is not [])
            throw new InvalidOperationException(string.Join('\n', faults));
    }

    static IEnumerable<string> FindFaults(LevelEvent one)
    {
        if (one.FreeChest == LootBoxType.none)
            yield return $"Add a FreeChest to {one.ExternalId}: its shop gives one away.";
        if (one.Hosts.Count < 2)
            yield return $"Add a second host to {one.ExternalId}: one sells, and the other has the free chest.";
        if (CurrencyStatsData.AllCurrencyStats[one.Recipe.Managers.Currency.AsLoot(0).ID].Investor is null)
            yield return $"Add an Investor to the coins that the managers of {one.ExternalId} work for: he brings them to its level.";
        var businesses = EventManager.All.Values.Where(manager => manager.Card.ManagerContext == one.Recipe.Managers.Context && manager.Station != StationType.Default)
            .OrderBy(manager => manager.Card.FirstStationType).Select(manager => manager.Station).ToArray();
        if (!businesses.Take(one.Plan.Plots.Count).SequenceEqual(one.Plan.Plots.Select(plot => plot.Business.Type)))
            yield return $"Give the plots of {one.ExternalId} the businesses that its managers know, in this order: {string.Join(", ", businesses)}.";
        if (one.Machine is { } machine && !SavedWithAnEvent.Contains(machine.Save))
            yield return $"Add \"{machine.Save}\" to a static class whose name ends in Keys, marked as [StringPrefKey, LevelEventPrefKey]: else the machine of {one.ExternalId} isn't saved.";
        foreach (var text in one.Texts.Where(text => text.Localized() == ""))
            yield return $"Add the text \"{text}\" to those of {one.ExternalId}.";
    }
}
