namespace Game;

/// <summary>The levels of the game in their order. After the last, they begin again.</summary>
public static class Campaign
{
    public static readonly IReadOnlyList<LevelPlan> Levels = [LonelyPump.Plan, RedCanyon.Plan, SaltFlat.Plan, DryLakeRange.Plan, SilverValley.Plan, NeonStrip.Plan];

    public static LevelPlan Level(int number) => Levels[number % Levels.Count];
}
