using System.Reflection;

namespace Game;

/// <summary>Finds what the game is made of.</summary>
public static class GameModules
{
    /// <summary>The campaign, and those of its plug-ins that the running program has brought along.</summary>
    public static IReadOnlyList<Assembly> Assemblies => field ??=
    [
        typeof(GameModules).Assembly,
        .. typeof(GameModules).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Where(entry => entry.Value == "plug-in" && File.Exists(Path.Combine(AppContext.BaseDirectory, entry.Key + ".dll")))
            .Select(entry => Assembly.Load(entry.Key)),
    ];

    /// <summary>The modules of the campaign and of all that plugs into it, in the order of their names. One that has to be told something isn't among them.</summary>
    public static IReadOnlyList<IGameModule> In() =>
    [
        .. Assemblies
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IGameModule)) && type.GetConstructor([]) is not null)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IGameModule)Activator.CreateInstance(type, nonPublic: true)!),
    ];
}
