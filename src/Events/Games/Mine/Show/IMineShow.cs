namespace Events;

/// <summary>
/// Acts out what has been decided about a mine. One act plays at a time; when it is skipped or called off, or the next one begins,
/// all stands at once where it would have ended.
/// </summary>
public interface IMineShow
{
    /// <summary>With the golden pass, he digs with the drill.</summary>
    bool HasPass { get; set; }

    /// <summary>The mine as it stands, and where the miner is. Above the first row is the ground.</summary>
    void Show(MineField field, Cell miner);

    /// <summary>The camera comes down the shaft beside the bucket, and the lanterns come on.</summary>
    Task RideAsync(CancellationToken token = default);

    /// <summary>The miner goes through what has been dug, and turns to a block.</summary>
    Task WalkAsync(Cell block, CancellationToken token = default);

    /// <summary>He digs, blow by blow, until another act begins. Call it again to tell how far he has come.</summary>
    /// <param name="done">From 0 to 1: how long the crack is.</param>
    void Dig(Cell block, float done);

    /// <summary>The block bursts, its gold hops into the cart, and what was in it comes out.</summary>
    Task BreakAsync(Cell block, CancellationToken token = default);

    /// <summary>The drill shakes the whole picture for a second, and the block bursts.</summary>
    Task DrillAsync(Cell block, CancellationToken token = default);

    /// <summary>The ground gives way, and he arrives in the next mine from above.</summary>
    Task LeaveAsync(MineField next, CancellationToken token = default);

    /// <summary>Ends what is being acted out.</summary>
    void Skip();
}
