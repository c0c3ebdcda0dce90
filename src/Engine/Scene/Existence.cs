using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Tests held references: a destroyed object is as good as none.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this Node? node) => node is { IsDestroyed: false };
    public static bool Exists([NotNullWhen(true)] this Component? component) =>
        component is { Destroyed: false } && component.Node.Exists();
}
