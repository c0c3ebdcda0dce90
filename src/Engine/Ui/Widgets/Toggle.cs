namespace Engine;

/// <summary>A switch. A click only tells what the player wants; the owner decides and sets the value.</summary>
public sealed class Toggle : Component, IClickable
{
    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed?.Invoke(value);
        }
    }

    public event Action<bool>? Wanted;
    public event Action<bool>? Changed;

    public void Click()
    {
        if (IsRunning && Group.IsInteractable(Node))
            Wanted?.Invoke(!IsOn);
    }

    void IClickable.OnClick(Pointer pointer) => Click();
}
