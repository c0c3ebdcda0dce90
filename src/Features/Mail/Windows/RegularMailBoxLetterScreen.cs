using LiveOps;

namespace Features;

/// <summary>A letter, just taken out of the mailbox. What lies in it sticks to it as stamps, and stays there under postmarks.</summary>
sealed partial class RegularMailBoxLetterScreen : ModeledWindow<MailBoxLetter>
{
    /// <summary>Seconds in which the postmarks come down, before the rewards jump out.</summary>
    const double ThudTime = .25;

    MailBoxController _mailbox;
    RewardService _rewards;
    Portraits _portraits;
    FairClock _clock;
    TipController _tips;
    MAudio _audio;
    MUI _ui;
    Linker _level;

    public override string WindowType => Model?.Icon == MailboxItemIcon.Update ? "MailBoxUpdateLetter" : "MailBoxRegularLetter";
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;

    void Construct(MailBoxController mailbox, RewardService rewards, Portraits portraits, FairClock clock, TipController tips, MAudio audio, MUI ui, Linker level) =>
        (_mailbox, _rewards, _portraits, _clock, _tips, _audio, _ui, _level) = (mailbox, rewards, portraits, clock, tips, audio, ui, level);

    protected override void OnAwakeInner()
    {
        _close.Clicked += CloseByFade;
        _done.Clicked += PutAway;
        _claim.Clicked += () => Claim(Model).Detach();
    }

    internal override void GoBack() => _close.Click();

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill(Model);
        _mailbox.SetAsViewed(Model);
    }

    /// <summary>A letter without gifts is done with as soon as the player says so, and not if he only closes it.</summary>
    void PutAway()
    {
        if (Model is { Rewards.Count: 0, IsAheadOfTime: false, IsClaimed: false })
            _mailbox.MarkAsClaimed(Model).Detach();
        CloseByFade();
    }

    /// <summary>Goes on even if the letter is put away: what was claimed belongs to the player.</summary>
    async Task Claim(MailBoxLetter letter)
    {
        _claim.Interactable = false;
        var error = await _ui.Ask(_mailbox.MarkAsClaimed(letter), error => error == ResponseError.NotAvailable, _level.Token);
        if (error == ResponseError.None)
        {
            if (this.Exists())
                ShowClaiming();
            await Wait.UnscaledSeconds(ThudTime, _level.Token);
            _mailbox.TellRewarded(letter);
            await _rewards.ApplyRewardsSimultaneously(letter.Rewards, i => this.Exists() ? StampOf(letter.Rewards[i]) : null, addToCache: false);
        }
        else if (this.Exists() && _mailbox.HasPaid(letter))
            ShowClaiming();
        else if (this.Exists())
        {
            _claim.Interactable = true;
            if (error != ResponseError.NotAvailable)
                _tips.ShowTip("mail_taken", _claim.Rect);
        }
    }
}
