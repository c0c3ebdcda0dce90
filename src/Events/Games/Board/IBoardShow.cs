namespace Events;

/// <summary>
/// Acts out what has been decided and saved before. Each act ends when it has been seen. Skipped or called off, it leaves everything as if it
/// had been.
/// </summary>
public interface IBoardShow
{
    /// <summary>The box unfolds, and everything on it pops up.</summary>
    Task OpenAsync(CancellationToken token = default);

    Task SpinAsync(StopColor color, CancellationToken token = default);

    /// <summary>The car hops on, a stop at a time.</summary>
    Task HopAsync(int stops, CancellationToken token = default);

    /// <summary>What the car's stop holds flies into the hub.</summary>
    /// <param name="multiplier">What lies there then.</param>
    Task MultiplyAsync(int multiplier, CancellationToken token = default);

    /// <summary>The hub is emptied onto the miles of the car's stop, and these roll out to the player's road, which gets just as much longer.</summary>
    /// <param name="miles">All that has been won.</param>
    Task CashInAsync(int miles, CancellationToken token = default);

    /// <summary>Whatever else has happened to the roads: somebody takes a job, partners build, the player goes to another road.</summary>
    Task CatchUpAsync(BoardRoads roads, CancellationToken token = default);

    /// <summary>The player takes a chest. With the grand prize, his car has earned a garage.</summary>
    /// <param name="number">Among all chests.</param>
    Task TakeChestAsync(int number, CancellationToken token = default);

    /// <summary>Ends the act that plays.</summary>
    void Skip();
}
