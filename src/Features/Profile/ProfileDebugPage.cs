namespace Features;

sealed class ProfileDebugPage(FeatureGates gates, Wardrobe wardrobe, UserProfileService profile, IPlayerPages pages, GameAchievementService achievements, MUI ui) : IDebugPage
{
    public string Name => "Wallet";

    [DebugAction("Open the profile", "However far the player is")]
    public void Open()
    {
        gates.Of("profile").Open();
        ui.ShowWindowByFade<ProfileScreen>();
    }

    [DebugAction("As others see it")]
    public void ShowAsOther() => pages.Show(new(profile.Nick.CurrentValue, profile.PublicProfile.CurrentValue, achievements.Profile));

    [DebugAction("All faces")]
    public void GiveFaces()
    {
        foreach (var face in Avatars.All)
            wardrobe.Faces.Add(face.Id);
    }

    [DebugAction("All frames")]
    public void GiveFrames()
    {
        foreach (var frame in ProfileFrames.All)
            wardrobe.Frames.Add(frame.Id);
    }
}
