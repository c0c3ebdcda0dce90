using R3;

namespace Game;

/// <summary>What the first level has shown of managers so far.</summary>
public sealed class ManagerOnboardingState(FeatureGates gates)
{
    readonly ReactiveProperty<bool> _slotRevealed = new(PrefsManager.GetBool(PrefKeys.ManagerOnboardingSlotRevealed));

    /// <summary>Stations show the place of their manager.</summary>
    public ReadOnlyReactiveProperty<bool> SlotRevealed => _slotRevealed;

    /// <summary>The way to the crew. On the first level its lesson opens it.</summary>
    public FeatureGate Crew
    {
        get
        {
            var gate = gates.Of("crew");
            if (PrefsManager.GetBool(PrefKeys.ManagerOnboardingButtonUnlocked))
                gate.Open();
            return gate;
        }
    }

    public void RevealSlot()
    {
        PrefsManager.SetBool(PrefKeys.ManagerOnboardingSlotRevealed, true);
        _slotRevealed.Value = true;
    }

    public void UnlockManagersButton()
    {
        PrefsManager.SetBool(PrefKeys.ManagerOnboardingButtonUnlocked, true);
        Crew.Open();
    }
}
