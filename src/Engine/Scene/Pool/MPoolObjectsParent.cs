namespace Engine;

/// <summary>Marks where free objects of a scene wait for their next use.</summary>
public sealed class MPoolObjectsParent : Component
{
    public Node ObjectsParent => Node;
}
