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

    /// <summary>The factor by which a commercial multiplies the money of a star level.</summary>
    public static int StarMoneyFactor => Packaged._starMoneyFactor;

    /// <summary>The factor by which a commercial multiplies the gems of a star level.</summary>
    public static int StarGemsFactor => Packaged._starGemsFactor;

    /// <summary>For the last star level of a place.</summary>
    public static int LastStarGems => Packaged._lastStarGems;

    /// <summary>The factor by which a commercial multiplies the income for an absence.</summary>
    public static int OfflineIncomeFactor => Packaged._offlineIncomeFactor;

    /// <summary>Gems for a finished level. Players without managers get them in place of the chest.</summary>
    public static int LevelUpGems => Packaged._levelUpGems;

    /// <summary>Gems for the first visit to each of the community's pages.</summary>
    public static int VisitGems => Packaged._visitGems;

    /// <summary>The shop's free gems, which come again after <see cref="FreeGemsTime"/>.</summary>
    public static int FreeGems => Packaged._freeGems;

    public static TimeSpan FreeGemsTime => TimeSpan.FromHours(Packaged._freeGemsHours);

    /// <summary>How long one commercial doubles the income.</summary>
    public static TimeSpan DoubledIncomeTime => TimeSpan.FromMinutes(Packaged._doubledIncomeMinutes);

    /// <summary>How long the income can be doubled at most, with several commercials in a row.</summary>
    public static TimeSpan LongestDoubledIncomeTime => TimeSpan.FromMinutes(Packaged._longestDoubledIncomeMinutes);

    /// <summary>Chests that the shop gives away each day.</summary>
    public static int FreeChests => Packaged._freeChests;

    /// <summary>Chests that can be had for commercials within <see cref="SponsoredChestsTime"/>.</summary>
    public static int SponsoredChests => Packaged._sponsoredChests;

    public static TimeSpan SponsoredChestsTime => TimeSpan.FromHours(Packaged._sponsoredChestsHours);

    /// <summary>The pause between two chests for commercials.</summary>
    public static TimeSpan SponsoredChestsPause => TimeSpan.FromMinutes(Packaged._sponsoredChestsPauseMinutes);

    public static int GemBoosterFactor => Packaged._gemBoosterFactor;
    public static TimeSpan GemBoosterTime => TimeSpan.FromMinutes(Packaged._gemBoosterMinutes);
}
