namespace Game;

/// <summary>Owns the button with which a player skips what he has seen before.</summary>
public interface ISkipButtonHolder
{
    void SetSkipButtonInteractable(bool interactable);
}
