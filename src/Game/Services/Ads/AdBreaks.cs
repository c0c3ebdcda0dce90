using static Game.RemoteConfigNames;

namespace Game;

/// <summary>Decides after which moments an interstitial comes. Features only report the moments.</summary>
public sealed class AdBreaks(MRemoteConfig remote, MAds ads)
{
    static readonly Dictionary<AdMoment, Break> Breaks = new()
    {
        [AdMoment.SceneEnded] = new("after_narrative", AdsAfterNarrative),
        [AdMoment.StarEarned] = new("after_star_gain", AdsAfterStarGain),
        [AdMoment.StarScreenComes] = new("before_zone_unlocked", AdsBeforeStarScreen),
        [AdMoment.StarScreenClosed] = new("zone_unlocked", AdsAfterStarScreen),
        [AdMoment.FirstStarScreenClosed] = new("zone_unlocked", AdsAfterStarScreen, AdsAfterFirstStarScreen),
        [AdMoment.BusinessBuilt] = new("after_station_buying", AdsAfterStationBuying),
        [AdMoment.UpgradesBought] = new("after_upgrade_buying", AdsAfterUpgradeBuying),
        [AdMoment.LevelBegun] = new("after_new_level", AdsAfterNewLevel),
        [AdMoment.QuestRewarded] = new("after_level_quest_core", AdsAfterQuestCore) { Delay = 1 },
        [AdMoment.EventQuestRewarded] = new("after_level_quest_lte", AdsAfterQuestInEvent),
        [AdMoment.ChapterBegun] = new("new_progress_bar", AdsNewProgressBar),
        [AdMoment.CardsBought] = new("after_card_gain", AdsAfterCardGain),
        [AdMoment.CardUpgraded] = new("after_card_upgrade", AdsAfterCardUpgrade),
        [AdMoment.InvestorIgnored] = new("after_investor_skip", AdsAfterInvestorSkip),
    };

    /// <summary>There are moments after which commercials come unasked.</summary>
    public bool AreOn => Breaks.Values.Any(due => due.Switches.All(remote.GetBooleanValue));

    /// <summary>Ends when the player can go on: at once, if nothing is to be shown.</summary>
    public Task After(AdMoment moment)
    {
        var due = Breaks[moment];
        return due.Switches.All(remote.GetBooleanValue) ? ads.ShowInterstitialWithDelay(due.Placement, due.Delay) : Task.CompletedTask;
    }

    /// <param name="Switches">The remote values that must all be on.</param>
    sealed record Break(string Placement, params string[] Switches)
    {
        public double Delay { get; init; }
    }
}

/// <summary>Natural pauses of the game.</summary>
public enum AdMoment
{
    SceneEnded, StarEarned, StarScreenComes, StarScreenClosed, FirstStarScreenClosed, BusinessBuilt, UpgradesBought, LevelBegun, QuestRewarded, EventQuestRewarded, ChapterBegun,
    InvestorIgnored, CardsBought, CardUpgraded,
}
