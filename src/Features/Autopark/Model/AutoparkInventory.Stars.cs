namespace Features;

// A star takes copies: first of more common cars, which the player picks himself, then of the car itself.
partial class AutoparkInventory
{
    /// <summary>How many copies the next star takes.</summary>
    public int GetStarCost(AutoparkCar car) => car.IsMaxStars ? 0 : car.Balance.GetStarCost(car.Stars);

    /// <summary>The rarity of the cars whose copies pay for the next star.</summary>
    public AutoparkCarRarity GetStarFodder(AutoparkCar car) => car.Balance.GetStarFodder(car.Stars);

    /// <summary>Copies of the car itself pay for the next star, so there is nothing to choose.</summary>
    public bool IsOwnStarFodder(AutoparkCar car) => GetStarFodder(car) == car.Rarity;

    /// <summary>Copies that could pay for the next star, also those of cars that the player hasn't found.</summary>
    public int GetStarFodderDuplicates(AutoparkCar car) =>
        IsOwnStarFodder(car) ? car.Duplicates : Cars.Where(other => other.Rarity == GetStarFodder(car)).Sum(other => other.Duplicates);

    public AutoparkCarStarState GetStarState(AutoparkCar car) =>
        !car.IsUnlocked ? AutoparkCarStarState.Locked
        : car.IsMaxStars ? AutoparkCarStarState.MaxStars
        : GetStarFodderDuplicates(car) < GetStarCost(car) ? AutoparkCarStarState.NotEnoughDuplicates
        : AutoparkCarStarState.Available;

    /// <summary>These copies pay for the star, neither more nor less.</summary>
    public bool IsRightChoice(AutoparkCar car, IReadOnlyDictionary<AutoparkCar, int> chosen) =>
        chosen.All(pick => pick.Key.Rarity == GetStarFodder(car) && pick.Value >= 1 && pick.Value <= pick.Key.Duplicates)
        && chosen.Values.Sum() == GetStarCost(car);

    /// <param name="chosen">Copies of other cars. Ignored where the car's own pay.</param>
    /// <returns>The state before the call. Only an available star is added.</returns>
    public AutoparkCarStarState AddStar(AutoparkCar car, IReadOnlyDictionary<AutoparkCar, int> chosen)
    {
        var (state, cost) = (GetStarState(car), GetStarCost(car));
        if (state != AutoparkCarStarState.Available)
            return state;
        if (IsOwnStarFodder(car))
            chosen = new Dictionary<AutoparkCar, int> { [car] = cost };
        if (!IsRightChoice(car, chosen))
            return AutoparkCarStarState.WrongChoice;
        Change(saved =>
        {
            foreach (var (spent, copies) in chosen)
                spent.AddDuplicates(-copies);
            car.AddStar();
            saved._sa = true;
        });
        _analytics.Send("car_star_upgrade", ("car_id", car.Id), ("rarity", $"{car.Rarity}".ToLowerInvariant()), ("stars", car.Stars), ("duplicates_spent", cost));
        _starAdded.OnNext(car);
        return state;
    }
}

public enum AutoparkCarStarState
{
    Available,

    /// <summary>The player lacks the car.</summary>
    Locked,
    MaxStars,
    NotEnoughDuplicates,

    /// <summary>The copies that the player has picked don't pay for it.</summary>
    WrongChoice,
}
