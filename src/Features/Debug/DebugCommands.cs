using System.Reflection;

namespace Features;

/// <summary>Finds the commands that a page offers.</summary>
static class DebugCommands
{
    /// <summary>In the order in which its class names them.</summary>
    public static IEnumerable<DebugCommand> On(IDebugPage page) => page.GetType()
        .GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        .Where(method => method.IsDefined(typeof(DebugActionAttribute)))
        .OrderBy(method => method.MetadataToken)
        .SelectMany(method => Of(page, method))
        .Concat(page.More);

    static IEnumerable<DebugCommand> Of(IDebugPage page, MethodInfo method)
    {
        var action = method.GetCustomAttribute<DebugActionAttribute>()!;
        var takes = method.GetParameters() switch
        {
            [] => null,
            [var only] => only.ParameterType,
            _ => throw new NotSupportedException($"{page.Name}: {method.Name} takes more than one value."),
        };
        if (takes != typeof(bool))
            return [new(action.Label, action.ToolTip, takes, entered => Call(takes is null ? [] : [entered]))];
        return [new($"{action.Label}: on", action.ToolTip, null, _ => Call(true)), new($"{action.Label}: off", action.ToolTip, null, _ => Call(false))];

        object? Call(params object?[] values) => method.Invoke(page, BindingFlags.DoNotWrapExceptions, null, values, null);
    }
}
