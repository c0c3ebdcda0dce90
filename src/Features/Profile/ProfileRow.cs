using R3;

namespace Features;

/// <summary>Leads from the settings to the player's profile, and says that a name is worth something, and that there are new badges.</summary>
sealed class ProfileRow(UserProfileService profile, NameGift gift, GameAchievementService achievements, FeatureGates gates, MUI ui, Linker level) : ISettingsRow
{
    public ReadOnlyReactiveProperty<int> News => field ??= level.Own(
        Gate.State.CombineLatest(gift.IsWaiting, achievements.HasNews, (state, isWaiting, hasBadges) =>
            state != GateState.Open ? 0 : (isWaiting ? 1 : 0) + (hasBadges ? 1 : 0)).ToReadOnlyReactiveProperty());

    FeatureGate Gate => gates.Of("profile");

    public Node? Build(Kit kit)
    {
        if (!Gate.IsOpen)
            return null;
        var (face, name, button) = (kit.Avatar(132), kit.Value("", Letters.Value(60) with { Align = TextAlign.Left }), kit.Button(Look.Green, "profile_open").Sized(290, 120));
        button.Clicked += () => ui.ShowWindowByFade<ProfileScreen>();
        var (pay, badges) = (kit.Chip(Icon.Gem, $"+{NameGift.Gems}"), kit.Badge("!").At(Corner.TopRight, Corner.Center, -14, -14));
        var row = kit.Card(196, face, name.Grow(), pay, button.With(badges)).Grow(0);
        row.Node.Add(new Follower(profile.PublicProfile.CombineLatest(profile.Nick, News, (player, _, _) => player), player =>
        {
            face.Show(player);
            name.Text = profile.Nick.CurrentValue;
            (pay.Node.ActiveSelf, badges.Node.ActiveSelf) = (gift.IsWaiting.CurrentValue, achievements.HasNews.CurrentValue);
        }));
        return row;
    }

    /// <summary>Follows the player's name and face, which may change while the settings are open.</summary>
    sealed class Follower(Observable<PublicProfile> player, Action<PublicProfile> show) : Component
    {
        protected override void OnCreate() => Own(player.Subscribe(show));
    }
}
