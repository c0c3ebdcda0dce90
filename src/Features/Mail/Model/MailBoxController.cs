using LiveOps;
using R3;

namespace Features;

/// <summary>The player's mailbox. It holds the letters of the backend and those of the game itself, and is there from his first letter on.</summary>
sealed class MailBoxController(
    LocalLetters local, LiveOpsService liveOps, UserProfileService profile, RewardService rewards, FeatureGates gates, FairClock clock, MAnalytics analytics,
    Linker level)
{
    readonly ReactiveProperty<IReadOnlyList<MailBoxLetter>> _letters = new([]);
    readonly HashSet<string> _received = [], _paid = [];
    bool _isUnfound;

    /// <summary>Unclaimed letters first, and the latest on top.</summary>
    public ReadOnlyReactiveProperty<IReadOnlyList<MailBoxLetter>> Letters => _letters;

    /// <summary>The new letter to begin with: Rusty's, whatever else has come with it.</summary>
    public MailBoxLetter? First => _letters.Value.Where(letter => letter.IsNew).MaxBy(letter => letter.ReasonId == "welcome");

    /// <summary>Somebody is about to find the first letter. Until then, the mailbox shows none.</summary>
    public bool IsUnfound
    {
        set
        {
            _isUnfound = value;
            Update();
        }
    }

    public void OnAwake()
    {
        local.Changed += Update;
        level.Own(gates.Of("mailbox").State.CombineLatest(profile.IsNickChosen, (_, _) => Unit.Default).Subscribe(_ => Update()));
        if (Backend is { } backend)
            Follow(backend);
        level.Own(liveOps.Initialized.Subscribe(client => Follow(client.Mailbox)));
    }

    public void SetAsViewed(MailBoxLetter letter)
    {
        if (!letter.IsNew)
            return;
        if (!local.TryMark(letter.ReasonId, MailboxItemStatus.Viewed))
            Backend?.SetViewed(letter.ReasonId);
        Tell(letter, "viewed");
        Update();
    }

    /// <summary>On success, the letter's gifts are saved as promised to the player, and the letter as claimed, in one step.</summary>
    public async Task<ResponseError> MarkAsClaimed(MailBoxLetter letter)
    {
        var error = ResponseError.None;
        if (local.All.FirstOrDefault(known => known.ReasonId == letter.ReasonId) is { } written)
        {
            if (written.IsClaimed)
                return ResponseError.Duplicate;
            PrefsManager.Together(() =>
            {
                local.TryMark(letter.ReasonId, MailboxItemStatus.Claimed);
                rewards.Promise(letter.Rewards);
            });
        }
        else
            error = Backend is { } backend ? await backend.ClaimAsync(letter.ReasonId, () => rewards.Promise(letter.Rewards), level.Token) : ResponseError.NotAvailable;
        if (error == ResponseError.None)
        {
            _paid.Add(letter.ReasonId);
            Tell(letter, "claimed");
        }
        Update();
        return error;
    }

    /// <summary>The letter was claimed here, and not on another machine: the lesson about the first one may have asked before the player did.</summary>
    public bool HasPaid(MailBoxLetter letter) => _paid.Contains(letter.ReasonId);

    /// <summary>Notes in the log of events that the player has what was in the letter.</summary>
    public void TellRewarded(MailBoxLetter letter) => Tell(letter, "rewarded");

    public void DeleteAllClaimed()
    {
        local.DeleteAllClaimed();
        Backend?.DeleteAllClaimed();
        Tell("all", "all", "deleted_claimed");
        Update();
    }

    MailboxService? Backend => liveOps.IsActive ? liveOps.Provider.Mailbox : null;

    void Follow(MailboxService backend)
    {
        level.Own(Observable.FromEvent(on => backend.Changed += on, off => backend.Changed -= off).Subscribe(_ => Update()));
        Update();
    }

    void Update()
    {
        if (!gates.Of("mailbox").IsOpen)
            return;
        if (_isUnfound)
        {
            _letters.Value = [];
            return;
        }
        var now = clock.Now;
        var written = Backend?.GetRegularItems().Select(item => Open(item, now)) ?? [];
        var name = profile.IsNickChosen.CurrentValue ? profile.Nick.CurrentValue : "mail_june".Localized();
        _letters.Value = [.. written.Concat(local.All).Select(letter => letter.To(name)).OrderBy(letter => letter.IsClaimed).ThenByDescending(letter => letter.Received)];
        foreach (var letter in _letters.Value.Where(letter => letter.IsNew && _received.Add(letter.ReasonId)))
            Tell(letter, "received");
    }

    static MailBoxLetter Open(RegularMailboxItemState state, DateTime now)
    {
        var gifts = ParseRewardService.ParseIReward(state.Item.Reward, MailBoxLetter.SourceOf(state.ReasonId));
        return new(state.ReasonId, "liveops", state.Status, now - state.TimeSinceReceived)
        {
            HeaderText = state.Item.HeaderText ?? "", BodyText = state.Item.BodyText ?? "", Greets = true, Sender = state.Item.AdditionalInfo ?? "",
            Icon = state.Item.Icon, Rewards = gifts, IsAheadOfTime = gifts.Count == 0 && state.Item.Reward?.Items is { Count: > 0 },
        };
    }

    void Tell(MailBoxLetter letter, string action) => Tell(letter.ReasonId, letter.Kind, action);

    void Tell(string reasonId, string kind, string action) =>
        analytics.Send("liveops_mailbox_interaction", ("reason_id", reasonId), ("type", kind), ("interaction_type", action));
}
