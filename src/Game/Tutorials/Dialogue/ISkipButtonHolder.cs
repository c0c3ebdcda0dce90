namespace Game;

/// <summary>Owns the button with which a player skips what he has seen before.</summary>
public interface ISkipButtonHolder
{
    void SetSkipButtonActive(bool isActive);
    void SetSkipButtonInteractable(bool isInteractable);

    /// <summary>Ends with the next press.</summary>
    Task OnSkippedAsync(CancellationToken token);
}
