namespace Art;

/// <summary>Puts a node in its place within its parent, in the middle of a tree of them.</summary>
static class Placing
{
    public static Node At(this Node node, float x, float y, float z = 0)
    {
        node.Transform.LocalPosition = new(x, y, z);
        return node;
    }

    /// <summary>Degrees as in <see cref="Rotations"/>.</summary>
    public static Node Turned(this Node node, float yaw, float pitch = 0)
    {
        node.Transform.LocalRotation = Rotations.Euler(pitch, yaw);
        return node;
    }

    public static Node Scaled(this Node node, float scale)
    {
        node.Transform.LocalScale = new(scale);
        return node;
    }
}
