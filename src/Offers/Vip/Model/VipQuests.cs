using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>Quests pay a VIP more, and ask him for fewer commercials.</summary>
sealed class VipQuests(BigBossController vip, LevelQuestPayer quests, MDailyChallengeEvent challenge) : IDisposable
{
    public void OnAwake()
    {
        vip.Changed += Refresh;
        Refresh();
    }

    public void Dispose() => vip.Changed -= Refresh;

    void Refresh()
    {
        if (vip.Find(QuestRewardMultiplier) is { } factor)
            quests.SetBigBossMode(factor);
        if (vip.Find(ChallengeEventMultiplier) is not null)
            challenge.SetBigBossMode();
    }
}
