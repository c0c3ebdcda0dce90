namespace Engine;

static class Roster
{
    /// <summary>Notes who is there, in the order of coming.</summary>
    public static void Switch<T>(this List<T> list, T item, bool on)
    {
        if (on)
            list.Add(item);
        else
            list.Remove(item);
    }
}
