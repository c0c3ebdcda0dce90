namespace Game;

/// <summary>Who runs one business of an event. Whoever is found works there at once, and nobody can be moved.</summary>
/// <param name="AutomatesFrom">The level from which he collects the income, as the player counts.</param>
public sealed record Keeper(BuildingComponent Business, ManagerCardConfig Manager, int AutomatesFrom)
{
    public bool Automates(ManagerCard? card) => card is not null && card.Level + 1 >= AutomatesFrom;
}
