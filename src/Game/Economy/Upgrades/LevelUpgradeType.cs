namespace Game;

/// <summary>What an upgrade does. Balance documents hold these names and numbers.</summary>
public enum LevelUpgradeType
{
    accel_empoyees = 0,
    add_visitor = 1,
    mult_all_profit = 2,
    unlock_road_segment = 3,
    buy_station_employee = 4,
    change_st_profit = 5,
    change_st_speed = 6,
    st_autocollect = 7,
}
