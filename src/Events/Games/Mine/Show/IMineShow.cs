namespace Events;

/// <summary>
/// Acts out what was decided about a mine. One act plays at a time. When it is skipped or cancelled, or the next one begins, all looks at once as if
/// it had ended.
/// </summary>
public interface IMineShow
{
    /// <summary>Whether the miner digs with the drill, which comes with the golden pass.</summary>
    bool HasPass { get; set; }

    /// <summary>An act is playing that can be skipped.</summary>
    bool IsPlaying { get; }

    /// <summary>Shows a mine without an act. Above the first row is the ground.</summary>
    void Show(MineField field, Cell miner);

    /// <summary>The camera rides down the shaft beside the bucket, and the lanterns come on.</summary>
    Task RideAsync(CancellationToken token = default);

    /// <summary>The miner walks to a block, and turns to it.</summary>
    Task WalkAsync(Cell block, CancellationToken token = default);

    /// <summary>The miner digs a block until another act begins. Call it again to show the progress.</summary>
    /// <param name="done">The progress from 0 to 1, shown by the length of the crack.</param>
    void Dig(Cell block, float done);

    /// <summary>The block bursts, its gold hops into the cart, and its reward comes out.</summary>
    Task BreakAsync(Cell block, CancellationToken token = default);

    /// <summary>The miner drills for a second, and the block bursts.</summary>
    Task DrillAsync(Cell block, CancellationToken token = default);

    /// <summary>The ground gives way, and the miner falls into the next mine.</summary>
    Task LeaveAsync(MineField next, CancellationToken token = default);

    /// <summary>Ends the act that is playing.</summary>
    void Skip();
}
