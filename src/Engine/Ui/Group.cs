namespace Engine;

/// <summary>Fades a whole part of the interface, or makes it deaf, in one place.</summary>
public sealed class Group : Component, IDrawn, IFadable
{
    /// <summary>Multiplies that of everything inside. What is invisible can still be tapped.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>False: buttons inside show themselves, take taps and do nothing.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>False: taps go through to what lies behind.</summary>
    public bool BlocksTaps { get; set; } = true;

    /// <summary>Answers for a node and all that it stands in.</summary>
    public static bool IsInteractable(Node node)
    {
        for (var at = node; at is not null; at = at.Parent)
            if (at.Transform is Rect { Group.Interactable: false })
                return false;
        return true;
    }

    internal override void OnSwitched(bool on) => Rect.Group = on ? this : null;
}
