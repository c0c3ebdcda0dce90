namespace LiveOps;

/// <summary>The cars of the Autopark.</summary>
public enum CarType
{
    None, Trailbrick4x4, Rusty67, Pappy, Hailstorm, Haulgator, Growler, Dunesaur, Sirenator, Strongbox,
    Burnie, HighRoller, Overdrive,
}
