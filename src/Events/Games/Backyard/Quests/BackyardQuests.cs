using R3;

namespace Events;

/// <summary>Work on the highway that pays in shovels, over and over, for as long as the garden is open.</summary>
sealed class BackyardQuests(LteEventQuestRemotes remotes, QuestData data, QuestProgressAnnounceSystem cards, RewardService rewards, Linker level) : IDisposable
{
    static readonly QuestKeys Keys = new(PrefKeys.VictorBackyardEventMainQuestKey, PrefKeys.VictorBackyardEventAllQuestKey);

    readonly ReactiveProperty<int> _ready = new();
    MQuest? _quests;

    /// <summary>None while the garden is closed.</summary>
    public IReadOnlyList<Quest> All => _quests?.CurrentQuests ?? [];

    /// <summary>How many have shovels for the player now.</summary>
    public ReadOnlyReactiveProperty<int> Ready => _ready;

    public void Follow(LiveEvent live) => level.Own(live.State.Subscribe(state =>
    {
        Dispose();
        if (state == CalendarEventState.Active)
            Begin(live.Run!.BalanceKeys);
    }));

    /// <summary>The shovels fly from there. Then it begins anew, unless it was the last time.</summary>
    public void Claim(Quest quest, Node from)
    {
        if (!quest.IsReady || !All.Contains(quest))
            return;
        PrefsManager.Together(() =>
        {
            rewards.ApplyReward(quest.Reward, from, sourceType: quest.Name).Detach();
            quest.GetReward();
        });
        Count();
    }

    public void Dispose()
    {
        _quests?.Disable();
        (_quests, _ready.Value) = (null, 0);
    }

    /// <param name="balanceKeys">Of the run.</param>
    internal void Begin(IReadOnlyList<string> balanceKeys)
    {
        _quests = new(Keys, remotes.GetQuestConfig(ConcreteCalendarEventType.VictorBackyard, balanceKeys), data);
        _quests.Enable();
        foreach (var quest in All)
        {
            var before = quest.GainedAmount;
            quest.Updated += _ =>
            {
                // A card for each car would be a card too many.
                if (quest.IsReady && before < quest.RequiredAmount)
                    cards.AddElement(quest, before);
                before = quest.GainedAmount;
                Count();
            };
            quest.StartQuest();
        }
        Count();
    }

    void Count() => _ready.Value = All.Count(quest => quest.IsReady);
}
