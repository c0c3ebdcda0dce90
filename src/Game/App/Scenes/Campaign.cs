namespace Game;

/// <summary>The levels of the game in their order. After the last, they begin again.</summary>
public static class Campaign
{
    public const int LevelsInState = 6;

    public static readonly IReadOnlyList<LevelPlan> Levels =
    [
        LonelyPump.Plan, RedCanyon.Plan, SaltFlat.Plan, DryLakeRange.Plan, SilverValley.Plan, NeonStrip.Plan,
        SunnySide.Plan, OceanView.Plan, PrivateBeach.Plan, WhisperingPines.Plan, QuietLane.Plan, PriceOnRequest.Plan,
        HelloThere.Plan, MindTheCliff.Plan, NothingToSee.Plan, AfterYou.Plan, DoComeIn.Plan, BringTheHat.Plan,
    ];

    /// <param name="number">The player's level, counted from 0 through all rounds.</param>
    public static LevelPlan Level(int number) => Levels[number % Levels.Count];

    /// <inheritdoc cref="Level"/>
    public static StateName State(int number) => (StateName)(number % Levels.Count / LevelsInState);
}
