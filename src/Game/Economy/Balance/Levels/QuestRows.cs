namespace Game;

/// <summary>A quest as a balance document has it. Events' documents use the short names.</summary>
public sealed class LevelQuestData
{
    /// <summary>The key under which the quest is saved, unique in the whole game.</summary>
    [ShortName("_pref")] public string Pref { get; init; } = "";
    [ShortName("_type")] public int Type { get; init; }

    /// <summary>The quest's chapter, from 0 to 2.</summary>
    public int ChapterIndex { get; init; }

    /// <summary>How much there is to do.</summary>
    [ShortName("_value")] public double Value { get; init; }

    /// <summary>How much there is to do for a V.I.P.; 0 when it is as much as for everybody.</summary>
    public double BigBossValue { get; init; }

    /// <summary>Details for some kinds of quests: the first names a station; the second is "True" when the quest only counts from the moment the player has seen it.</summary>
    [ShortName("_par0")] public string Par0 { get; init; } = "";
    [ShortName("_par1")] public string Par1 { get; init; } = "";
    [ShortName("_par2")] public string Par2 { get; init; } = "";
    [ShortName("_moneyStr")] public string MoneyStr { get; init; } = "";
    [ShortName("_par4")] public string Par4 { get; init; } = "";

    /// <summary>How often the quest begins anew.</summary>
    [ShortName("_par5")] public string Par5 { get; init; } = "";
}

/// <summary>Lets a quest wait for another one.</summary>
public sealed class QuestChainData
{
    public string QuestId { get; init; } = "";

    /// <summary>The quest that comes first; empty when there is none.</summary>
    public string LinkedTo { get; init; } = "";

    /// <summary>Has a place of its own on the screen.</summary>
    public bool Special { get; init; }
}
