namespace Game;

/// <summary>Tells when its thing is tapped.</summary>
public sealed class MouseClickableObject(RaycastPriority priority) : Component, IMouseClickable
{
    public event Action? PointerDowned;
    public event Action? PointerUpped;

    public RaycastPriority Priority => priority;

    /// <summary>While set, taps do nothing. The thing still covers what lies behind it.</summary>
    public bool IsLocked { get; set; }

    public void OnPointerDown()
    {
        if (!IsLocked)
            PointerDowned?.Invoke();
    }

    public void OnPointerUp()
    {
        if (!IsLocked)
            PointerUpped?.Invoke();
    }
}
