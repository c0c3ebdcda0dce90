using Engine;

namespace Game;

/// <summary>A window that stands at a building. Opening one closes the others.</summary>
public abstract class PoolableWindow : Window
{
    /// <summary>A tap while it fades must not pay again.</summary>
    protected override void OnClosing()
    {
        Node.GetOrAdd<Group>().Interactable = false;
        base.OnClosing();
    }
}
