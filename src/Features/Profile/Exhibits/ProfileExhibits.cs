using Gallery;

namespace Features;

sealed class ProfileExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<ProfileScreen>((window, level) =>
        {
            Earn(level);
            window.OpenByFade();
        });
        yield return WindowExhibit.Of<ProfileScreen>(name: "profile-empty");
        yield return new WindowExhibit(typeof(ProfileScreen), "profile-other", level => level.Get<IPlayerPages>().Show(new("Whiskey_Wolf7",
            new() { _lvl = 8, _avt = "un17", _frm = "gems", _ctr = "BR" }, new() { _ids = [1, 2, 3, 4, 5, 11, 12, 21, 22, 23, 71, 81, 82], _fav = [12, 0, 23] })));
        yield return OverWallet<NicknamePopup>(nameof(NicknamePopup));
        yield return OverWallet<ProfileCustomizationPopup>(nameof(ProfileCustomizationPopup));
        yield return OverWallet<ProfileCustomizationPopup>("photo-booth-frames", popup =>
        {
            popup.Node.All<Tabs>().Single().Node.All<Button>().ElementAt(1).Click();
            popup.Node.All<Choice>(includeInactive: false).ElementAt(3).Click();
        });
        yield return OverWallet<ProfileCustomizationPopup>("photo-booth-prizes", popup =>
        {
            popup.Node.All<Tabs>().Single().Node.All<Button>().ElementAt(1).Click();
            Runtime.Current.Ui.LayOut(popup.Rect);
            var frames = popup.Node.All<ScrollView>(includeInactive: false).Single();
            frames.Offset = frames.Range;
            popup.Node.All<Choice>(includeInactive: false).Last().Click();
        });
        yield return WindowExhibit.Of<RateUsPopup>();
        yield return WindowExhibit.Of<MovingPopup>();
        yield return WindowExhibit.Of<MovingPopup>((popup, _) =>
        {
            popup.OpenByFade();
            popup.ExpectTruck();
        }, "moving-back");
        yield return WindowExhibit.Of<SpareKeyPopup>();
        yield return WindowExhibit.Of<LeavingPopup>();
        yield return WindowExhibit.Of<MovingPopup>((popup, _) =>
        {
            popup.OpenByFade();
            popup.Offer(new() { Nick = "Whiskey_Wolf7", PublicProfile = "{\"_lvl\":8,\"_avt\":\"un17\",\"_frm\":\"gems\"}"u8.ToArray() });
        }, "moving-in");
        yield return new WindowExhibit(typeof(CloudSelectPopup), nameof(CloudSelectPopup), level =>
            level.Get<MUI>().ShowModeledWindowByFade<CloudSelectPopup, GameSummary>(new(Runtime.Current.Clock.Now.AddHours(-26), 8, 4.21e12, 1480)));
        yield return Of("badge-earned", Badges.All[0], 6);
        yield return Of("badge-missing", Badges.All[8], 0);
        yield return new WindowExhibit(typeof(SettingsPopup), "settings-with-profile", level =>
        {
            level.Get<FeatureGates>().Of("profile").Open();
            level.Get<MUI>().ShowWindowByFade<SettingsPopup>();
        });
    }

    static Exhibit OverWallet<T>(string name, Action<T>? use = null) where T : Window => new WindowExhibit(typeof(T), name, level =>
    {
        foreach (var frame in new[] { "space", "swamp" })
            level.Get<Wardrobe>().Frames.Add(frame);
        foreach (var face in Avatars.All.Skip(1).Take(7))
            level.Get<Wardrobe>().Faces.Add(face.Id);
        level.Get<MUI>().ShowWindowByFade<ProfileScreen>();
        var window = level.Get<MUI>().ShowWindowByFade<T>();
        use?.Invoke(window);
    });

    static Exhibit Of(string name, Badge badge, int tier) => new WindowExhibit(typeof(BadgePopup), name, level =>
    {
        level.Get<GameAchievementService>().Give(badge, tier);
        level.Get<MUI>().ShowModeledWindowByFade<BadgePopup, BadgeCard>(new(badge, tier, true));
    });

    /// <summary>Earns some tiers of many badges, and shows three of them off.</summary>
    static void Earn(Scope level)
    {
        var achievements = level.Get<GameAchievementService>();
        int[] tiers = [9, 7, 10, 5, 4, 8, 1, 3, 0, 0];
        foreach (var (badge, tier) in Badges.All.Zip(tiers))
            achievements.Give(badge, tier);
        achievements.Give(Badges.All[16], 6);
        foreach (var badge in new[] { 1, 16, 2 })
            achievements.ShowOff(Badges.All[badge]);
        foreach (var badge in Badges.All.Where(badge => badge.Id != "hire_managers"))
            achievements.OnSeen(badge);
    }
}
