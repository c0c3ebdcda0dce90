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

    /// <summary>The modules of the campaign and of all that plugs into it. One that has to be told something isn't among them.</summary>
    public static IReadOnlyList<IGameModule> In() => [.. Make<IGameModule>()];

    /// <summary>The modules that have to be told something, and that the given ones don't include.</summary>
    internal static IEnumerable<Type> MissingIn(IEnumerable<IGameModule> modules) =>
        Of<IGameModule>().Where(type => ConstructorOf(type) is null).Except(modules.Select(module => module.GetType()));

    /// <summary>One of each class that implements something and needs nothing for it.</summary>
    public static IEnumerable<T> Make<T>() => Of<T>().Select(TryMake).OfType<T>();

    internal static object? TryMake(Type type) =>
        ConstructorOf(type) is { } make ? make.Invoke([.. make.GetParameters().Select(parameter => parameter.DefaultValue)]) : null;

    static IEnumerable<Type> Of<T>() => Types
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
        .OrderBy(type => type.Name, StringComparer.Ordinal);

    /// <summary>The one that can do without being told anything.</summary>
    static ConstructorInfo? ConstructorOf(Type type) =>
        type.GetConstructors().FirstOrDefault(make => make.GetParameters().All(parameter => parameter.HasDefaultValue));
}
