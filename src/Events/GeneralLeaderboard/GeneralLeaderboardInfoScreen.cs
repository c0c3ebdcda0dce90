namespace Events;

/// <summary>What counts in the race, and what it brings.</summary>
public sealed class GeneralLeaderboardInfoScreen : Window
{
    GeneralRace _race;

    void Construct(GeneralRace race) => _race = race;

    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("general_leaderboard_title",
        kit.Tip(Icon.Pump, "general_leaderboard_info_orders".Localized(_race.Numbers.OrderTokens)),
        kit.Tip(Icon.Star, "general_leaderboard_info_steps".Localized(_race.Numbers.EventStepTokens)),
        kit.Tip(Icon.Road, "general_leaderboard_info_levels".Localized(_race.Numbers.LevelTokens)),
        kit.Tip(Icon.Chest, "general_leaderboard_info_prizes"));
}
