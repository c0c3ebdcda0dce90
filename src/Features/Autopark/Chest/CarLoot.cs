namespace Features;

/// <summary>Cars that the player has got together.</summary>
/// <param name="Chests">How many chests the cars came out of; 0 for cars that were given as they are.</param>
sealed record CarLoot(IReadOnlyList<CarLootEntry> Cars, int Chests)
{
    /// <summary>The rarest first, each once.</summary>
    public static CarLoot Of(IEnumerable<AutoparkCarDrop> drops, int chests) =>
        new([.. from drop in drops group drop by drop.Car into same orderby same.Key.Rarity descending select new CarLootEntry(same.Key, same.Count(), same.Any(drop => drop.IsNew))], chests);

    /// <summary>The car, if all of them are copies of the same.</summary>
    public CarLootEntry? Only => Cars is [var only] ? only : null;
}

/// <param name="IsNew">The player didn't have it before.</param>
sealed record CarLootEntry(AutoparkCar Car, int Count, bool IsNew);
