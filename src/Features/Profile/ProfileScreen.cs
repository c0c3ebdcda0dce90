using R3;

namespace Features;

/// <summary>A wallet, opened: the driver license above, the badges below. The player's own can be changed; those of others are only shown.</summary>
public sealed partial class ProfileScreen : ModeledWindow<PlayerCard?>
{
    UserProfileService _profile;
    GameAchievementService _achievements;
    NameGift _gift;
    CollectionChoice _collection;
    MUI _ui;
    MAudio _audio;

    public override string WindowType => "GameAchievementScreen";
    public override bool IsFullScreen => true;
    public override bool KeepsScreen => true;
    public override bool Temporary => true;

    /// <summary>The page shows the player himself. That of somebody else has no pencils.</summary>
    bool IsOwn => Model is null;

    void Construct(UserProfileService profile, GameAchievementService achievements, NameGift gift, CollectionChoice collection, MUI ui, MAudio audio) =>
        (_profile, _achievements, _gift, _collection, _ui, _audio) = (profile, achievements, gift, collection, ui, audio);

    protected override void OnAwakeInner()
    {
        _license.NameButton.Clicked += () => _ui.ShowWindowByFade<NicknamePopup>();
        _license.FaceButton.Clicked += () => _ui.ShowWindowByFade<ProfileCustomizationPopup>();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Cut(IsOwn ? Leather.Brown : Leather.Blue);
        _license.FaceButton.Node.ActiveSelf = IsOwn;
        if (Model is { } other)
        {
            _license.NameButton.Node.ActiveSelf = _license.OffersGift = false;
            _license.Show(other.Nick, other.Profile, [("license_badges", $"{Badges.All.Sum(badge => badge.TierIn(other.Badges._ids))}")]);
            ShowBadges(other.Badges);
        }
    }

    protected override void SubscribeEvents()
    {
        if (!IsOwn)
            return;
        WhileOpen(_profile.Nick.CombineLatest(_profile.IsNickChosen, _profile.PublicProfile, _gift.IsWaiting, (_, _, _, _) => Unit.Default).Subscribe(_ => ShowOwn()));
        WhileOpen(_achievements.Changed.Prepend(Unit.Default).Subscribe(_ => ShowBadges(_achievements.Profile)));
    }

    void ShowOwn()
    {
        _license.NameButton.Node.ActiveSelf = !_profile.IsNickChosen.CurrentValue;
        _license.OffersGift = _gift.IsWaiting.CurrentValue;
        _license.Show(_profile.Nick.CurrentValue, _profile.PublicProfile.CurrentValue,
        [
            ("license_since", PrefsManager.GetTime(PrefKeys.FirstSessionDateTime)?.MonthText() ?? "N/A".Localized()),
            ("license_driven", ((double)PrefsManager.GetFloat(PrefKeys.AllGameTime)).FormatTimeEV4Max2()),
        ]);
    }

    int TierOf(Badge badge) => Model is { } other ? badge.TierIn(other.Badges._ids) : _achievements.TierOf(badge);

    void Open(Badge badge)
    {
        if (IsOwn)
            _achievements.OnSeen(badge);
        _ui.ShowModeledWindowByFade<BadgePopup, BadgeCard>(new(badge, TierOf(badge), IsOwn), WindowOpenSource.Manual);
    }
}
