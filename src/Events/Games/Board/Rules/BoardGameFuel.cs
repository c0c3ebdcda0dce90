using R3;

namespace Events;

/// <summary>Gives fuel: for the first quests of each day, and a little every few hours.</summary>
sealed class BoardGameFuel(EventCalendar calendar, GameStats stats, FairClock clock, ClocksService clocks, QuestEvents quests, RewardService rewards, MUI ui, Linker level)
    : ICalendarListener
{
    public const int ForQuest = 15, Refill = 30;
    const int QuestsADay = 5;

    static readonly TimeSpan Pause = TimeSpan.FromHours(8);

    readonly LiveEvent _event = calendar.Of(RoadTrip.Definition);
    Record _record = PrefsManager.GetRecord<Record>(BoardGameKeys.Fuel);

    /// <summary>The time until the next fuel that comes by itself.</summary>
    public TimeSpan Left => clock.GetLeft(_record.Begun, Pause);

    /// <summary>How many quests still pay fuel today.</summary>
    public int QuestsLeft => _record.Day == Today ? Math.Max(0, QuestsADay - _record.Quests) : QuestsADay;

    bool IsOn => _event.State.CurrentValue == CalendarEventState.Active;
    DateTime Begin => clock.Correct(_record.Begun);
    long Today => clock.LocalNow.Date.Ticks;

    public void OnAwake()
    {
        _event.Begun += _ =>
        {
            _record = new() { Begun = clock.Now.Ticks };
            Save();
        };
        _event.Returned += () =>
        {
            _record = PrefsManager.GetRecord<Record>(BoardGameKeys.Fuel);
            // By the clock that was wrong, the player would have waited for weeks.
            _record.Begun = clock.Now.Ticks;
            Save();
        };
        level.Own(clocks.Seconds.Subscribe(_ => FillUp()));
        level.Own(quests.LevelQuestRewardGot.Subscribe(_ => Pay()));
    }

    /// <summary>Gives the fuel that comes by itself, also for all the hours in which the player was away.</summary>
    void FillUp()
    {
        if (!IsOn || Left > TimeSpan.Zero)
            return;
        // An old save doesn't know since when the player waits, so he waits from now on.
        if (_record.Begun == 0)
        {
            _record.Begun = clock.Now.Ticks;
            Save();
            return;
        }
        var times = (int)((clock.Now - Begin) / Pause);
        PrefsManager.Together(() =>
        {
            _record.Begun = (Begin + times * Pause).Ticks;
            Save();
            stats.Get(RewardId.Fuel).Add(times * Refill);
        });
    }

    void Pay()
    {
        if (!IsOn || QuestsLeft == 0)
            return;
        PrefsManager.Together(() =>
        {
            (_record.Quests, _record.Day) = (QuestsADay - QuestsLeft + 1, Today);
            Save();
            rewards.ApplyReward(new(RewardId.Fuel, RewardType.Currency, ForQuest, RoadTrip.Source), ui.GetWindow<GameScreen>().LevelQuestViewContainer.Node).Detach();
        });
    }

    void Save() => PrefsManager.SetRecord(BoardGameKeys.Fuel, _record);

    sealed class Record
    {
        /// <summary>Since when the player waits for fuel; and the day on which the last quests have paid it.</summary>
        public long Begun, Day;
        public int Quests;
    }
}
