namespace Game;

/// <summary>The finished quests of a feature and the progress of those that run.</summary>
public sealed class AllQuestsSavedDataOptimized
{
    public List<string> _cmp = [];
    public List<SerializedQuestDataOptimizedNoRw> _prg = [];
}

public sealed class SerializedQuestDataOptimizedNoRw
{
    /// <summary>The progress, as text because it can be an amount of money.</summary>
    public string Prc = "0";
    public string Key = "";
    public int Lps;
}
