using R3;
using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>Lets the highway's quests pay VIPs more, and asks them for fewer commercials.</summary>
sealed class VipQuests(BigBossController vip, LevelQuestPayer quests, MLevelQuest level, MDailyChallengeEvent challenge, LevelKeys keys, Linker lifetime)
{
    public void OnAwake() => lifetime.Own(vip.Changed.Prepend(default(Unit)).Subscribe(_ => Refresh()));

    void Refresh()
    {
        if (keys.IsCore && vip.Find(QuestRewardMultiplier) is { } factor)
            quests.SetBigBossMode(factor);
        if (vip.Find(ChallengeEventMultiplier) is null)
            return;
        level.SetBigBossMode();
        challenge.SetBigBossMode();
    }
}
