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

    /// <summary>The hub is emptied onto the miles of the car's stop, and these roll up to the road, which gets just as much longer.</summary>
    /// <param name="miles">All that has been won.</param>
    /// <param name="partner">What the partner adds meanwhile.</param>
    Task CashInAsync(int miles, int partner = 0, CancellationToken token = default);

    /// <summary>The road gets longer by the miles of both.</summary>
    Task GrowAsync(int player, int partner = 0, CancellationToken token = default);

    /// <summary>Shows what is in a chest beside the road, and marks it as done.</summary>
    Task OpenChestAsync(int chest, CancellationToken token = default);

    /// <summary>Ends the act that plays.</summary>
    void Skip();
}
