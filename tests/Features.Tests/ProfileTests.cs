using static Game.Tests.OwnBackend;

namespace Features.Tests;

public sealed class ProfileTests : IDisposable
{
    readonly OwnBackend _backend = new();
    readonly MemoryStore _save = Newcomer.SaveOn(6);

    public void Dispose() => _backend.Dispose();

    [Fact]
    public void Name_face_and_frame_are_the_players_for_good()
    {
        using (var player = Open())
        {
            var gems = Gems(player);
            player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(300);
            player.Get<RewardService>().ApplyReward(new(RewardIdHelper.Managers[ManagersConfig.LilyCardID], RewardType.Manager, 1, RewardSource.Free)).Detach();
            player.HearTheNews();

            player.Tap(player.Ui.GetWindow<GameScreen>().SettingsButton);
            player.Tap("PROFILE");
            var license = player.WaitFor<ProfileScreen>().Node.All<License>().Single();
            player.Tap(license.NameButton);
            foreach (var (name, hint) in new[] { ("J", "fit the card"), ("June's", "has no others") })
            {
                Sign(player, name);
                Assert.Contains(player.Open<NicknamePopup>()!.Node.All<Label>(), label => label.Text.Contains(hint));
            }
            Sign(player, "Junebug");
            Assert.Null(player.Open<NicknamePopup>());
            Assert.Equal(gems + 300 + NameGift.Gems, Gems(player));
            Assert.False(license.NameButton.Node.IsActive);

            player.Tap(player.Open<ProfileScreen>()!.Node.Find("complete_level")!);
            player.Tap("SHOW IT OFF");

            player.Tap(license.FaceButton);
            var booth = player.WaitFor<ProfileCustomizationPopup>();
            player.Tap(booth.Node.All<Choice>(includeInactive: false).ElementAt(1));
            player.Tap("FRAMES");
            player.Tap(booth.Node.All<Choice>(includeInactive: false).ElementAt(1));
            player.Tap("BUY THE FRAME");
            player.Tap("SMILE!");
            Play(player.Game, 2);
            Assert.Equal(gems + 300 + NameGift.Gems - 40, Gems(player));
        }
        using var later = Open();
        Assert.Equal(["complete_level"], later.Get<GameAchievementService>().Favorites.Select(badge => badge.Id));
        var profile = later.Get<UserProfileService>();
        var lily = Avatars.All.Single(face => face.Manager?.ID == ManagersConfig.LilyCardID);
        Assert.Equal(("Junebug", lily.Id, "blue"), (profile.Nick.CurrentValue, profile.PublicProfile.CurrentValue._avt, profile.PublicProfile.CurrentValue._frm));
    }

    [Fact]
    public void What_the_backend_does_not_take_is_not_worn()
    {
        using var player = Open();
        player.Get<Wardrobe>().Frames.Add("space");
        player.Ui.ShowWindowByFade<ProfileCustomizationPopup>();
        player.Game.Play(1);
        player.Tap("FRAMES");
        player.Tap(player.Open<ProfileCustomizationPopup>()!.Node.All<Choice>(includeInactive: false).First(choice => choice.Frame.Id == "space"));
        _backend.IsAway = true;
        player.Tap("SMILE!");
        PlayUntil(player.Game, () => player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Any());
        Assert.Equal("not_connected".Localized(), player.Tip.ReplaceLineEndings(" "));
        Assert.Equal("", player.Get<UserProfileService>().PublicProfile.CurrentValue._frm);

        _backend.IsAway = false;
        player.Tap("SMILE!");
        PlayUntil(player.Game, () => player.Get<UserProfileService>().PublicProfile.CurrentValue._frm == "space");
    }

    [Fact]
    public void A_name_is_paid_once_also_when_the_game_ended_before()
    {
        int gems;
        using (var player = Open())
        {
            gems = Gems(player);
            WaitForClient(player.Game).Profile.ChangeNickAsync("Junebug").Detach();
            // The backend has heard of it, the game hasn't.
            Assert.True(SpinWait.SpinUntil(() => _backend.Count("ChangeNickAsync") == 1, 10_000));
        }
        for (var start = 0; start < 2; start++)
        {
            using var player = Open();
            Play(player.Game, 3);
            Assert.Equal(gems + NameGift.Gems, Gems(player));
        }
    }

    static void Sign(Newcomer player, string name)
    {
        player.Open<NicknamePopup>()!.Node.All<TextInput>().Single().Text = name;
        player.Tap("SIGN HERE");
        Play(player.Game, 2);
    }

    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    Newcomer Open()
    {
        var player = _backend.Open(_save);
        WaitForClient(player.Game);
        PlayUntil(player.Game, () => player.Get<UserProfileService>().Nick.CurrentValue.Length > 0);
        player.HearTheNews();
        return player;
    }
}
