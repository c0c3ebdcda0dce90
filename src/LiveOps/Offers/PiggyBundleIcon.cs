namespace LiveOps;

/// <summary>The car that a piggy bank is.</summary>
public enum PiggyBundleIcon
{
    BlueRacing = 10, VioletRacing,
    HippyVan = 20,
    OrangeTaxi = 40, RedTaxi, YellowTaxi,
    PinkBug = 50, RedBug,
}
