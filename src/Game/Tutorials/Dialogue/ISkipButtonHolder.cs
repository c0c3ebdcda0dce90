namespace Game;

/// <summary>Owns the button that skips a scene.</summary>
public interface ISkipButtonHolder
{
    void SetSkipButtonInteractable(bool interactable);
}
