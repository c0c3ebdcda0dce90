namespace Events;

/// <summary>Finds what an event with a level would lack only when the player comes to its shop, its pass or its machine, and says so when the game starts.</summary>
sealed class LevelEventCheck
{
    static readonly IReadOnlyList<string> SavedWithAnEvent = PrefKeys.MarkedWith(typeof(LevelEventPrefKeyAttribute));

    /// <exception cref="InvalidOperationException">Says what to add, and to what.</exception>
    public LevelEventCheck(IEnumerable<LevelEvent> events)
    {
        LevelEvent[] all = [.. events];
        string[] faults =
        [
            .. all.SelectMany(FindFaults),
            .. from one in all group one by one.PassReward into same where same.Count() > 1
               select $"Give {string.Join(" and ", same.Select(one => one.ExternalId))} a PassReward each: whoever buys {same.Key} gets only one pass.",
        ];
        if (faults is not [])
            throw new InvalidOperationException(string.Join('\n', faults));
    }

    static IEnumerable<string> FindFaults(LevelEvent one)
    {
        if (one.PassReward == RewardId.None)
            yield return $"Add a PassReward to {one.ExternalId}: its pass would take money and give nothing.";
        if (one.FreeChest == LootBoxType.none)
            yield return $"Add a FreeChest to {one.ExternalId}: its shop gives one away.";
        if (one.Hosts.Count < 2)
            yield return $"Add a second host to {one.ExternalId}: one sells, and the other has the free chest.";
        if (one.Machine is { } machine && !SavedWithAnEvent.Contains(machine.Save))
            yield return $"Add \"{machine.Save}\" to a static class whose name ends in Keys, marked as [StringPrefKey, LevelEventPrefKey]: else the machine of {one.ExternalId} isn't saved.";
        foreach (var text in one.Texts.Where(text => text.Localized() == ""))
            yield return $"Add the text \"{text}\" to those of {one.ExternalId}.";
    }
}
