namespace Events;

static class SeasonKeys
{
    /// <summary>A season's name, or nothing.</summary>
    [StringPrefKey("AcSC")] public const string ActiveSeasonsCache = "ActiveSeasonsCache";
}
