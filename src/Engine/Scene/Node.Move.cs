namespace Engine;

partial class Node
{
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    List<Node>? Siblings => Parent?._children ?? Scene?.Nodes;

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Moves the tree under another parent, or to the roots of its scene.</summary>
    public void SetParent(Node? parent, Keep keep = Keep.World) => Move(parent, parent is null ? Scene : parent.Scene, keep);

    /// <summary>Brings the tree to life as a root of the scene.</summary>
    internal void Join(Scene scene) => Move(null, scene, Keep.World);

    void Move(Node? parent, Scene? scene, Keep keep)
    {
        if (parent == Parent && scene == Scene)
            return;
        for (var ancestor = parent; ancestor is not null; ancestor = ancestor.Parent)
            if (ancestor == this)
                throw new InvalidOperationException($"{Name} can't become a child of itself.");

        var isNewParent = parent != Parent;
        var (position, rotation, scale) = (Transform.Position, Transform.Rotation, Transform.Scale);
        Siblings?.Remove(this);
        Parent = parent;
        (parent?._children ?? scene?.Nodes)?.Add(this);
        Transform.Invalidate();
        if (isNewParent && keep == Keep.World)
            Transform.SetPose(position, rotation, scale);
        EnterScene(scene);
        Lifecycle.Refresh(this);
    }

    internal void Leave()
    {
        Siblings?.Remove(this);
        Parent = null;
        Scene = null;
    }

    /// <summary>Cuts the links of a destroyed node.</summary>
    internal void LetGo()
    {
        (Parent, Deactivated) = (null, null);
        _children.Clear();
        _components.Clear();
    }

    void EnterScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        foreach (var node in SelfAndDescendants())
            node.Scene = scene;
        if (scene is not null)
            Lifecycle.Construct(this, scene);
    }
}

/// <summary>What a node keeps when it changes its parent.</summary>
public enum Keep { World, Local }
