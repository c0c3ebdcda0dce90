namespace Game;

/// <summary>What an upgrade looks like, whoever sells it or gives it away.</summary>
static class UpgradeLooks
{
    static readonly Tones Amber = new(0xFFF4C4, 0xFFB63E), Blue = new(0xD4FBFF, 0x35B4E4), Orange = new(0xFFE6CC, 0xEE8A4A), Pink = new(0xFFDCE8, 0xF2709E), Green = new(0xE4FFD0, 0x6CC850);

    /// <summary>A picture of the upgrade. For a worker it is his portrait.</summary>
    /// <param name="workers">Finds the people who work in a business of this colour.</param>
    public static Image Ware(this Kit kit, LevelUpgrade upgrade, Portraits portraits, Func<Color, IReadOnlyList<PersonLook>> workers, float size)
    {
        if (upgrade.Info.Type != LevelUpgradeType.buy_station_employee)
            return kit.Photo(ThingOf(upgrade), size);
        var crew = workers(Business.Model(upgrade.Info.Station.Type).Accent);
        return kit.Surface(portraits.Of(crew[upgrade.Index % Math.Min(4, crew.Count)])).Sized(size, size);
    }

    public static Tones LightOf(LevelUpgrade upgrade) => upgrade.Info.Type switch
    {
        LevelUpgradeType.add_visitor => Blue,
        LevelUpgradeType.change_st_speed or LevelUpgradeType.accel_empoyees => Orange,
        LevelUpgradeType.mult_all_profit or LevelUpgradeType.change_st_profit => Pink,
        LevelUpgradeType.st_autocollect => Green,
        _ => Amber,
    };

    static Trinket ThingOf(LevelUpgrade upgrade) => upgrade.Info.Type switch
    {
        LevelUpgradeType.add_visitor => Wares.Lure(upgrade.Index),
        LevelUpgradeType.accel_empoyees => Wares.Sneakers,
        LevelUpgradeType.mult_all_profit => Wares.Fame,
        LevelUpgradeType.unlock_road_segment => Wares.Cone,
        LevelUpgradeType.change_st_profit => Wares.PriceTag,
        LevelUpgradeType.change_st_speed => upgrade.Info.UseAsOffset ? Wares.Stopwatch : Wares.Coffee,
        _ => Wares.Till,
    };
}
