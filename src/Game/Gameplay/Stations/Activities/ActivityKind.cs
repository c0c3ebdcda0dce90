namespace Game;

/// <summary>What cars do on the track of a business that has one. The track takes the place of the neighbouring lot.</summary>
public enum ActivityKind
{
    None,
    /// <summary>Before the service: over a pit, and broken from there on.</summary>
    Jump,
    /// <summary>After the service, like all that follow: just a rough ride.</summary>
    Ride,
    Bridge,
    Drift,
    ShootingRange,
    LongShootingRange,
}
