using R3;

namespace Game;

/// <summary>What the first level has shown of managers so far.</summary>
public sealed class ManagerOnboardingState
{
    readonly ReactiveProperty<bool> _slotRevealed = new(PrefsManager.GetInt(PrefKeys.ManagerOnboardingSlotRevealed) == 1);
    readonly ReactiveProperty<bool> _buttonUnlocked = new(PrefsManager.GetInt(PrefKeys.ManagerOnboardingButtonUnlocked) == 1);

    /// <summary>Stations show the place of their manager.</summary>
    public ReadOnlyReactiveProperty<bool> SlotRevealed => _slotRevealed;

    public ReadOnlyReactiveProperty<bool> ManagersButtonUnlocked => _buttonUnlocked;

    public void RevealSlot()
    {
        PrefsManager.SetInt(PrefKeys.ManagerOnboardingSlotRevealed, 1);
        _slotRevealed.Value = true;
    }

    public void UnlockManagersButton()
    {
        PrefsManager.SetInt(PrefKeys.ManagerOnboardingButtonUnlocked, 1);
        _buttonUnlocked.Value = true;
    }
}
