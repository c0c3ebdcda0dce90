namespace Engine;

static class Roster
{
    /// <summary>Adds or removes an item. The others keep the order in which they came.</summary>
    public static void Switch<T>(this List<T> list, T item, bool on)
    {
        if (on)
            list.Add(item);
        else
            list.Remove(item);
    }
}
