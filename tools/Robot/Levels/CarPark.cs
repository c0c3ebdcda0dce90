using Engine;
using Game;

namespace Robot;

/// <summary>The cars that a player who never pays has in the middle of each level, if he collects cars. They drive and pay by themselves.</summary>
static class CarPark
{
    /// <summary>The cars in the order in which players find them, on average.</summary>
    static readonly string[] Found =
    [
        "rusty_67", "burnie", "pappy", "haulgator", "high_roller", "hailstorm", "trailbrick_4x4", "strongbox", "dunesaur", "growler", "sirenator", "overdrive",
    ];

    static readonly (int Cars, int MeanLevel)[] ByLevel =
        [(0, 0), (2, 3), (4, 4), (5, 4), (6, 4), (7, 5), (8, 5), (8, 6), (9, 7), (9, 7), (10, 8), (10, 9), (11, 10), (11, 12), (11, 13), (12, 14), (12, 16), (12, 18)];

    /// <summary>Writes the cars into a save whose player has chosen to collect them, and knows all about them.</summary>
    public static void Fill(IKeyValueStore save, int level)
    {
        var (cars, mean) = ByLevel[Math.Min(level, ByLevel.Length - 1)];
        save.SetInt(PrefKeys.AutoparkVariant, (int)CollectionKind.Cars);
        save.SetString("AutoparkSave", $$"""{"_ob":4,"_tw":true,"_c":[{{string.Join(",", Found.Take(cars).Select(car => $$"""{"_id":"{{car}}","_lv":{{mean}},"_st":2}"""))}}]}""");
    }
}
