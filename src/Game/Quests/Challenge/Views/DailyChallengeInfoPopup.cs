namespace Game;

/// <summary>How the daily challenge works.</summary>
public sealed class DailyChallengeInfoPopup : Window
{
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => kit.Explanation("daily_challenge_title",
        kit.Tip(Icon.Quest, "daily_challenge_info_quests"),
        kit.Tip(Icon.Medal, "daily_challenge_info_tokens"),
        kit.Tip(Icon.Calendar, "daily_challenge_info_week"));
}
