using System.Reflection;

namespace Game;

/// <summary>Finds what the game is made of.</summary>
public static class GameModules
{
    /// <summary>The modules of the campaign and of all that plugs into it, in the order of their names. One that has to be told something isn't among them.</summary>
    public static IReadOnlyList<IGameModule> In(params IEnumerable<Assembly> plugIns) =>
    [
        .. plugIns.Prepend(typeof(GameModules).Assembly)
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IGameModule)) && type.GetConstructor([]) is not null)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IGameModule)Activator.CreateInstance(type, nonPublic: true)!),
    ];
}
