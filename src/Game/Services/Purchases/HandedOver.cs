namespace Game;

/// <summary>The transactions whose goods are in a save, the newest last.</summary>
sealed class HandedOver
{
    /// <summary>Enough to tell which purchases only one of two saved games has.</summary>
    const int Remembered = 50;

    public List<string> List = [];

    /// <summary>Drops the oldest, but for those that the store may still deliver.</summary>
    public bool Forget(Func<string, bool> isSettled)
    {
        var old = List.SkipLast(Remembered).Where(isSettled).ToHashSet();
        return List.RemoveAll(old.Contains) > 0;
    }

    /// <summary>Transactions that only this game has. Those older than all that the other remembers count as being in both.</summary>
    public IEnumerable<string> Except(HandedOver other) =>
        (other.List.Count < Remembered ? List : List.SkipWhile(id => id != other.List[0])).Except(other.List);
}
