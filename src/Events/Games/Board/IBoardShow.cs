namespace Events;

/// <summary>
/// Acts out results that are decided and saved already. Each task ends with its act. If an act is skipped or cancelled, all looks as if it had been
/// played.
/// </summary>
public interface IBoardShow
{
    /// <summary>The box unfolds, and the board's parts pop up.</summary>
    Task OpenAsync(CancellationToken token = default);

    Task SpinAsync(StopColor color, CancellationToken token = default);

    /// <summary>The car hops on, stop by stop.</summary>
    Task HopAsync(int stops, CancellationToken token = default);

    /// <summary>The value of the car's stop flies to the multiplier in the wheel's hub.</summary>
    /// <param name="multiplier">The new multiplier.</param>
    Task MultiplyAsync(int multiplier, CancellationToken token = default);

    /// <summary>The multiplier flies to the car's stop, and the miles from there to the player's road, which grows by them.</summary>
    /// <param name="miles">All miles that were won.</param>
    Task CashInAsync(int miles, CancellationToken token = default);

    /// <summary>Shows all other changes of the roads: new partners, miles that partners have built, and the player's move to another road.</summary>
    Task CatchUpAsync(BoardRoads roads, CancellationToken token = default);

    /// <summary>The player takes a chest. With the grand prize, his car drives into its garage.</summary>
    /// <param name="number">The chest's number in the run.</param>
    Task TakeChestAsync(int number, CancellationToken token = default);

    /// <summary>Ends the act that is playing.</summary>
    void Skip();
}
