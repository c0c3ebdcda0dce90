namespace Events;

static class SeasonKeys
{
    /// <summary>The name of the last season; empty when there is none.</summary>
    [StringPrefKey("AcSC")] public const string ActiveSeasonsCache = "ActiveSeasonsCache";

    /// <summary>When it ends.</summary>
    [StringPrefKey("SsnEnd")] public const string SeasonEnd = "SeasonEnd";
}
