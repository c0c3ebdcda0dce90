namespace Game;

/// <summary>The part of a level's roads that opens with one section: dirt at first, asphalt once it is bought.</summary>
/// <param name="index">The section.</param>
/// <param name="locked">Shown until the section is bought.</param>
/// <param name="open">Shown from then on; the roads below it are open with it.</param>
public sealed class UnlockableRoadSegment(int index, Node locked, Node open) : Component
{
    public int Index => index;
    public bool IsOpen => open.ActiveSelf;

    /// <summary>Raised when the segment opens before the player's eyes, for dust and sparks.</summary>
    public event Action? Opened;

    public void Open(bool withEffect)
    {
        if (IsOpen)
            return;
        (locked.ActiveSelf, open.ActiveSelf) = (false, true);
        if (withEffect)
            Opened?.Invoke();
    }

    public void Disable() => (locked.ActiveSelf, open.ActiveSelf) = (true, false);
}
