namespace Game;

/// <summary>How the icons of a reward fly to their counter.</summary>
public enum RewardAnimationSpeed
{
    Default,
    Piggy,
    Quest,
    OfflineAutoCollection,
    Digging,
    VaultComplexUpgrade,
    SlotMachineReward,
    HUD,
    Crowbar,
    Reagents,
    QuestMoney,
}
