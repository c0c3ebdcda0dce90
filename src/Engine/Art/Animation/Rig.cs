namespace Engine;

/// <summary>The joints that a family of clips moves, by the names of their nodes. Figures may lack some of them.</summary>
public sealed class Rig(params string[] joints)
{
    public IReadOnlyList<string> Joints => joints;

    internal int IndexOf(string joint) =>
        Array.IndexOf(joints, joint) is >= 0 and var index ? index : throw new ArgumentException($"The rig has no joint {joint}.");
}
