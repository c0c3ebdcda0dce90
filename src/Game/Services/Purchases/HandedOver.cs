namespace Game;

/// <summary>The transactions whose goods are in a save, the newest last.</summary>
sealed class HandedOver
{
    /// <summary>So many tell which purchases only one of two games has.</summary>
    const int Remembered = 50;

    public List<string> List = [];

    /// <summary>Drops the oldest, but for those that the store may still deliver.</summary>
    public bool Forget(Func<string, bool> isSettled)
    {
        var old = List.SkipLast(Remembered).Where(isSettled).ToHashSet();
        return List.RemoveAll(old.Contains) > 0;
    }

    /// <summary>What was paid for in this game only. What is older than all that the other remembers is in both.</summary>
    public IEnumerable<string> Except(HandedOver other) =>
        (other.List.Count < Remembered ? List : List.SkipWhile(id => id != other.List[0])).Except(other.List);
}
