using System.Reflection;
using System.Runtime.CompilerServices;

namespace Game.Tests;

/// <summary>
/// Counts all listeners in a game by the methods that would be called: handlers of events, subscribers of streams, callbacks of the frame, and waiting
/// tasks. It follows every reference from the game, so no list of them is needed.
/// </summary>
sealed class Listeners : IGameModule
{
    const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Assembly[] Ours = [typeof(Runtime).Assembly, .. GameModules.Assemblies];

    Action? _betweenLevels;

    public void Root(ScopeBuilder services) => services.Wake(SwitchStep.LiveOpsTexts, (Scope _) => _betweenLevels?.Invoke());

    /// <summary>Changes the level, and counts while there is none, because the listeners of a level change all the time.</summary>
    public string[] CountBetweenLevels(GameHost game)
    {
        string[] counts = [];
        _betweenLevels = () => counts = [.. Find(game).CountBy(name => name).Select(count => $"{count.Key}: {count.Value}").Order()];
        game.Root!.Get<MSceneLoader>().ReloadLevel();
        game.EnterLevel();
        _betweenLevels = null;
        Assert.NotEmpty(counts);
        return counts;
    }

    static IEnumerable<string> Find(GameHost game)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Stack<object?>([game, .. StaticListeners()]);
        while (open.TryPop(out var item))
        {
            // Plans and drawings contain functions that make their art, and the runtime would lead to everything else.
            if (item is null or string or LevelPlan or Sprite or MemberInfo or Assembly or Thread or ExecutionContext or SynchronizationContext)
                continue;
            if (item is Delegate call)
                foreach (var listener in call.GetInvocationList())
                {
                    if (Ours.Contains(listener.Method.Module.Assembly))
                        yield return $"{listener.Method.DeclaringType}.{listener.Method.Name}";
                    open.Push(listener.Target);
                }
            else if (seen.Add(item))
                foreach (var part in Parts(item))
                    open.Push(part);
        }
    }

    /// <summary>Static events and streams, and those of the save. Lambdas that the compiler keeps for later use don't listen to anything.</summary>
    static IEnumerable<object?> StaticListeners() => Ours.SelectMany(assembly => assembly.GetTypes())
        .Where(type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
        .SelectMany(type => type.GetFields(Declared | BindingFlags.Static))
        .Where(field => field.FieldType.IsAssignableTo(typeof(Delegate)) || field.FieldType.Namespace == nameof(R3) || field.DeclaringType == typeof(PrefsManager))
        .Select(field => field.GetValue(null));

    static IEnumerable<object?> Parts(object item)
    {
        if (item is Array array)
            return array.GetType().GetElementType()!.IsPrimitive ? [] : array.Cast<object?>();
        List<object?> parts = [];
        for (var type = item.GetType(); type is not null; type = type.BaseType)
            parts.AddRange(type.GetFields(Declared | BindingFlags.Instance)
                .Where(field => field.FieldType is { IsPrimitive: false, IsEnum: false, IsPointer: false, IsFunctionPointer: false })
                .Select(field => field.GetValue(item)));
        return parts;
    }
}
