namespace Game;

/// <param name="Number">Of the weeks that the player has begun, from 1.</param>
/// <param name="OfYear">In the calendar.</param>
public readonly record struct DailyChallengeWeek(int Number, int OfYear);

public sealed partial class MAnalytics
{
    public void OnChallengeStarted(DailyChallengeWeek week) => Send("gem_rush_event_started", ("user_event_number", week.Number), ("id_event", week.OfYear));

    public void OnChallengeQuest(DailyChallengeWeek week, string action, string quest) =>
        Send("gem_rush_event_quest_reward_claimed", ("quest_name", quest), ("id_event", week.OfYear), ("action", action));

    /// <param name="milestone">From 0.</param>
    public void OnChallengeMilestone(DailyChallengeWeek week, string action, string track, int milestone) => Send("gem_rush_event_main_reward_claimed",
        ("user_event_number", week.Number), ("id_event", week.OfYear), ("action", action), ("reward_type", track), ("reward_index", milestone + 1));
}
