namespace Engine;

/// <summary>Gives a bare list a name, so that it can be saved as a record.</summary>
public sealed class ListWrapper<T>
{
    public List<T> List;

    public ListWrapper() => List = [];

    public ListWrapper(List<T> list) => List = list;
}
