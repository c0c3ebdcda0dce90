using System.Reflection;

namespace Game;

/// <summary>Finds what the game is made of.</summary>
public static class GameModules
{
    /// <summary>The campaign, and those of its plug-ins that the running program has brought along.</summary>
    public static IReadOnlyList<Assembly> Assemblies { get; } =
    [
        typeof(GameModules).Assembly,
        .. typeof(GameModules).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .Where(entry => entry.Value == "plug-in" && File.Exists(Path.Combine(AppContext.BaseDirectory, entry.Key + ".dll")))
            .Select(entry => Assembly.Load(entry.Key)),
    ];

    /// <summary>All classes of the game.</summary>
    internal static IReadOnlyList<Type> Types { get; } = [.. Assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsClass)];

    /// <summary>The modules of the campaign and of all that plugs into it, except for those whose constructors need arguments.</summary>
    public static IReadOnlyList<IGameModule> In() => [.. Make<IGameModule>()];

    /// <summary>The modules whose constructors need arguments, and that aren't among the given ones, though a game needs them.</summary>
    internal static IEnumerable<Type> MissingIn(IEnumerable<IGameModule> modules) => Of<IGameModule>()
        .Where(type => ConstructorOf(type) is null && !type.IsAssignableTo(typeof(IOptionalModule)))
        .Except(modules.Select(module => module.GetType()));

    /// <summary>Makes one of each class that implements something, where the constructor needs no arguments.</summary>
    public static IEnumerable<T> Make<T>() => Of<T>().Select(TryMake).OfType<T>();

    internal static object? TryMake(Type type) =>
        ConstructorOf(type) is { } make ? make.Invoke([.. make.GetParameters().Select(parameter => parameter.DefaultValue)]) : null;

    static IEnumerable<Type> Of<T>() => Types
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
        .OrderBy(type => type.Name, StringComparer.Ordinal);

    /// <summary>The constructor that needs no arguments, if there is one.</summary>
    static ConstructorInfo? ConstructorOf(Type type) =>
        type.GetConstructors().FirstOrDefault(make => make.GetParameters().All(parameter => parameter.HasDefaultValue));
}
