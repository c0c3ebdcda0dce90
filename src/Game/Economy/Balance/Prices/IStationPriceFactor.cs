namespace Game;

/// <summary>Makes stations dearer: where managers earn more, the next level costs more.</summary>
public interface IStationPriceFactor
{
    /// <param name="station">The station's place in build order.</param>
    /// <param name="level">The level that the station has; 0 when it is about to open.</param>
    double GetFactor(int station, int level);
}
