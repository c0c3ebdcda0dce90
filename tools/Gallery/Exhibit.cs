namespace Gallery;

/// <summary>Something that can be looked at alone.</summary>
/// <param name="Group">The group in which it is listed, and can be shown with others.</param>
/// <param name="Build">Puts the exhibit into the running game.</param>
record Exhibit(string Group, string Name, Action<Runtime> Build)
{
    public bool IsCalled(string name) => name == Name || name == Group;

    public static IReadOnlyList<Exhibit> All() =>
    [
        .. typeof(Exhibit).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IExhibits)))
            .OrderBy(type => type.Name)
            .SelectMany(type => ((IExhibits)Activator.CreateInstance(type)!).List()),
    ];
}

/// <summary>One room of the gallery. Every class that implements it is found.</summary>
interface IExhibits
{
    IEnumerable<Exhibit> List();
}
