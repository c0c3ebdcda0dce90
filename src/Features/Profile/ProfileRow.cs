using R3;

namespace Features;

/// <summary>Leads from the settings to the player's profile, and says that a name is worth something.</summary>
sealed class ProfileRow(UserProfileService profile, NameGift gift, FeatureGates gates, MUI ui, Linker level) : ISettingsRow
{
    public ReadOnlyReactiveProperty<int> News => field ??= level.Own(
        Gate.State.CombineLatest(gift.IsWaiting, (state, isWaiting) => state == GateState.Open && isWaiting ? 1 : 0).ToReadOnlyReactiveProperty());

    FeatureGate Gate => gates.Of("profile");

    public Node? Build(Kit kit)
    {
        if (!Gate.IsOpen)
            return null;
        var (face, name, button) = (kit.Avatar(132), kit.Value("", Letters.Value(60) with { Align = TextAlign.Left }), kit.Button(Look.Green, "profile_open").Sized(290, 120));
        button.Clicked += () => ui.ShowWindowByFade<ProfileScreen>();
        var gift = kit.Chip(Icon.Gem, $"+{NameGift.Gems}");
        var row = kit.Card(196, face, name.Grow(), gift, button).Grow(0);
        row.Node.Add(new Follower(profile.PublicProfile.CombineLatest(profile.Nick, News, (player, _, _) => player), player =>
        {
            face.Show(player);
            name.Text = profile.Nick.CurrentValue;
            gift.Node.ActiveSelf = News.CurrentValue > 0;
        }));
        return row;
    }

    /// <summary>The player may change himself while the settings are open.</summary>
    sealed class Follower(Observable<PublicProfile> player, Action<PublicProfile> show) : Component
    {
        protected override void OnCreate() => Own(player.Subscribe(show));
    }
}
