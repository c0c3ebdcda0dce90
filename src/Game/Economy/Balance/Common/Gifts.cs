using Engine;

namespace Game;

/// <summary>What sponsors and the house give away, and how long a booster lasts: the document "gifts".</summary>
public sealed class Gifts
{
    /// <summary>Read once: these are the same for every player and level.</summary>
    static readonly Gifts Packaged = Records.FromText<Gifts>(BalanceDocument.Packaged("gifts"));

    readonly int _starMoneyFactor = 0, _starGemsFactor = 0, _lastStarGems = 0, _offlineIncomeFactor = 0, _levelUpGems = 0, _visitGems = 0;
    readonly int _freeGems = 0, _freeChests = 0, _sponsoredChests = 0, _gemBoosterFactor = 0;
    readonly double _freeGemsHours = 0, _sponsoredChestsHours = 0, _sponsoredChestsPauseMinutes = 0, _gemBoosterMinutes = 0;
    readonly double _doubledIncomeMinutes = 0, _longestDoubledIncomeMinutes = 0;

    /// <summary>What a commercial makes of a star level's money.</summary>
    public static int StarMoneyFactor => Packaged._starMoneyFactor;

    /// <summary>The same for its gems.</summary>
    public static int StarGemsFactor => Packaged._starGemsFactor;

    /// <summary>For the last star level of a place.</summary>
    public static int LastStarGems => Packaged._lastStarGems;

    /// <summary>What a commercial makes of the income for an absence.</summary>
    public static int OfflineIncomeFactor => Packaged._offlineIncomeFactor;

    /// <summary>For a finished level, in place of the chest, to a player who has no managers yet.</summary>
    public static int LevelUpGems => Packaged._levelUpGems;

    /// <summary>For the first visit to each of the community's pages.</summary>
    public static int VisitGems => Packaged._visitGems;

    /// <summary>The shop's, each time that their wait is over.</summary>
    public static int FreeGems => Packaged._freeGems;

    public static TimeSpan FreeGemsTime => TimeSpan.FromHours(Packaged._freeGemsHours);

    /// <summary>For a commercial,</summary>
    public static TimeSpan DoubledIncomeTime => TimeSpan.FromMinutes(Packaged._doubledIncomeMinutes);

    /// <summary>and for as many as one likes to watch.</summary>
    public static TimeSpan LongestDoubledIncomeTime => TimeSpan.FromMinutes(Packaged._longestDoubledIncomeMinutes);

    /// <summary>Each day.</summary>
    public static int FreeChests => Packaged._freeChests;

    /// <summary>For commercials, until their time is over.</summary>
    public static int SponsoredChests => Packaged._sponsoredChests;

    public static TimeSpan SponsoredChestsTime => TimeSpan.FromHours(Packaged._sponsoredChestsHours);

    /// <summary>Between two of them, in the shops of events.</summary>
    public static TimeSpan SponsoredChestsPause => TimeSpan.FromMinutes(Packaged._sponsoredChestsPauseMinutes);

    public static int GemBoosterFactor => Packaged._gemBoosterFactor;
    public static TimeSpan GemBoosterTime => TimeSpan.FromMinutes(Packaged._gemBoosterMinutes);
}
