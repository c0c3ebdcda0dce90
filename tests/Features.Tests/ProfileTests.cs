using Offers;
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
            // Whoever taps SIGN HERE before he has written anything can write at once.
            player.Tap("SIGN HERE");
            Assert.True(player.Open<NicknamePopup>()!.Node.All<TextInput>().Single().IsFocused);
            foreach (var (name, hint) in new[] { ("J", "fit the card"), ("June's", "has no others") })
            {
                Sign(player, name);
                Assert.Contains(player.Open<NicknamePopup>()!.Node.All<Label>(), label => label.Text.Contains(hint));
            }
            // Escape first only takes the cursor out of the field.
            player.Open<NicknamePopup>()!.Node.All<TextInput>().Single().IsFocused = true;
            player.Press(Key.Escape);
            Sign(player, "Junebug");
            Assert.Null(player.Open<NicknamePopup>());
            Assert.Equal(gems + 300 + NameGift.Gems, Gems(player));
            Assert.False(license.NameButton.Node.IsActive);

            // Of each kind, one hangs in front.
            foreach (var badge in new[] { "complete_state", "build_station", "complete_level" })
            {
                player.Open<ProfileScreen>()!.Node.Find(badge)!.All<Button>().Single().Click();
                player.Game.Play(1);
                player.Tap("SHOW IT OFF");
                player.Game.Play(1);
            }

            player.Tap(license.FaceButton);
            var booth = player.WaitFor<ProfileCustomizationPopup>();
            // Looking at a frame that costs something keeps nobody from wearing a face.
            player.Tap("FRAMES");
            player.Tap(booth.Node.All<Choice>(includeInactive: false).ElementAt(2));
            player.Tap("FACES");
            player.Tap(booth.Node.All<Choice>(includeInactive: false).ElementAt(1));
            player.Tap("SMILE!");
            Play(player.Game, 2);
            player.Tap("FRAMES");
            player.Tap(booth.Node.All<Choice>(includeInactive: false).ElementAt(1));
            player.Tap("BUY THE FRAME");
            player.Tap("SMILE!");
            Play(player.Game, 2);
            Assert.Equal(gems + 300 + NameGift.Gems - 40, Gems(player));
        }
        using var later = Open();
        Assert.Equal(["complete_level", null, "build_station"], later.Get<GameAchievementService>().Favorites.Select(badge => badge?.Id));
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
        PlayUntil(player.Game, () => player.Open<ConnectionPopup>()?.Node.All<Label>().Any(label => label.Text == "check_internet".Localized()) == true);
        Assert.Equal("", player.Get<UserProfileService>().PublicProfile.CurrentValue._frm);
        player.Close<ConnectionPopup>();

        _backend.IsAway = false;
        player.Tap("SMILE!");
        PlayUntil(player.Game, () => player.Get<UserProfileService>().PublicProfile.CurrentValue._frm == "space");
    }

    [Fact]
    public void A_frame_that_is_won_says_how_until_the_player_has_it()
    {
        using var player = Open();
        Assert.Equal("For VIPs. The rope is velvet, the rule isn't.", PickVip());
        player.Get<BigBossController>().ApplyBonus(1);
        player.Get<FeatureGates>().Of("mailbox").Open();
        var letter = player.Get<MailBoxController>().Letters.CurrentValue.Single(letter => letter.ReasonId == "vip_manager_frame");
        player.Get<MailBoxController>().MarkAsClaimed(letter).Detach();
        player.Reload();
        PlayUntil(player.Game, () => player.Get<UserProfileService>().IsActive);
        PickVip();
        player.Tap("SMILE!");
        PlayUntil(player.Game, () => player.Get<UserProfileService>().PublicProfile.CurrentValue._frm == "vip");

        string PickVip()
        {
            player.Ui.ShowWindowByFade<ProfileCustomizationPopup>();
            player.Game.Play(1);
            player.Tap("FRAMES");
            player.Open<ProfileCustomizationPopup>()!.Node.All<Choice>(includeInactive: false).First(choice => choice.Frame.Id == "vip").Click();
            return player.Ui.Overlay.All<SpammedTip>(includeInactive: false).FirstOrDefault()?.Node.All<Label>().Single().Text.Replace('\n', ' ') ?? "";
        }
    }

    [Fact]
    public void A_stranger_who_claims_an_impossible_level_can_be_looked_at()
    {
        using var player = Open();
        player.Get<IPlayerPages>().Show(new("Stranger", PublicProfile.From("""{"_lvl":-1}"""u8.ToArray()), new()));
        Assert.NotNull(player.Open<ProfileScreen>());
    }

    /// <summary>Without a clip for the gesture, there is a line in the log, and the person stands still.</summary>
    [Fact]
    public void Whoever_asks_the_player_for_something_moves()
    {
        var lines = new List<string>();
        using var player = _backend.Open(_save);
        Logger.Written += Keep;
        foreach (var window in new Window[] { player.Ui.ShowWindow<NicknamePopup>(), player.Ui.ShowWindow<SpareKeyPopup>(), player.Ui.ShowWindow<RateUsPopup>() })
            Assert.NotEmpty(window.Node.All<ModelView>());
        player.Game.Play(1);
        Logger.Written -= Keep;
        Assert.DoesNotContain(lines, line => line.Contains("has no parameter"));

        void Keep(LogEntry entry) => lines.Add(entry.Message);
    }

    [Fact]
    public void Whoever_cuts_a_spare_key_gets_a_frame_and_a_face_once()
    {
        using var backend = new OwnBackend(isHosted: true);
        using var player = backend.Open(_save);
        WaitForClient(player.Game);
        player.HearTheNews();
        var wardrobe = player.Get<Wardrobe>();
        var rusty = Avatars.All.Single(face => face.Reward == RewardId.AvatarGameService);
        Assert.Equal((false, "For careful people: cut a spare key in the settings"), (wardrobe.Has(rusty), wardrobe.HintFor(rusty)));
        for (var key = 0; key < 2; key++)
        {
            player.Ui.ShowWindowByFade<SpareKeyPopup>();
            player.Game.Play(1);
            player.Tap("CUT A KEY");
            PlayUntil(player.Game, () => player.Game.Runtime.Host.Clipboard.Length > 0);
            Play(player.Game, 2);
            Assert.Equal(key == 0, player.Open<RewardsScreen>() is not null);
            player.HearTheNews();
        }
        Assert.True(wardrobe.Has(rusty) && wardrobe.Frames.Has("game_service"));
        Assert.Equal(2, backend.Count("ConfirmLastingCodeAsync"));
    }

    [Fact]
    public void A_name_is_paid_once_also_when_the_game_ended_before()
    {
        int gems;
        using (var player = Open())
        {
            gems = Gems(player);
            WaitForClient(player.Game).Profile.ChangeNickAsync("Junebug").Detach();
            // The backend has saved the name, but its answer hasn't reached the game.
            Assert.True(SpinWait.SpinUntil(() => _backend.Count("ChangeNickAsync") == 1, 10_000));
        }
        for (var start = 0; start < 2; start++)
        {
            using var player = Open();
            Play(player.Game, 3);
            Assert.Equal(gems + NameGift.Gems, Gems(player));
        }
    }

    [Fact]
    public void A_game_moves_to_another_machine()
    {
        string code;
        using (var desktop = Open())
        {
            desktop.Level.SetStationLevel(StationType.GasStation, 30);
            desktop.Ui.ShowWindowByFade<MovingPopup>();
            desktop.Game.Play(1);
            desktop.Tap("PACK");
            PlayUntil(desktop.Game, () => desktop.Game.Runtime.Host.Clipboard.Length > 0);
            code = desktop.Game.Runtime.Host.Clipboard;
        }
        using var laptop = _backend.Open(Newcomer.SaveOn(1));
        PlayUntil(laptop.Game, () => laptop.Get<UserProfileService>().IsActive);
        var popup = laptop.Ui.ShowWindowByFade<MovingPopup>();
        laptop.Game.Play(1);
        var field = popup.Node.All<TextInput>().Single();
        field.Text = "MISTYPED";
        laptop.Tap("OPEN THE TRUCK");
        // He can correct it without tapping the field again.
        PlayUntil(laptop.Game, () => field.IsFocused);
        laptop.Game.Play(1);
        field.Text = code;
        laptop.Tap("OPEN THE TRUCK");
        PlayUntil(laptop.Game, () => popup.Node.All<Label>(includeInactive: false).Any(label => label.Text.EndsWith("level 7")));
        laptop.Tap("MOVE IN");
        PlayUntil(laptop.Game, () => PrefsManager.GetInt(PrefKeys.LevelNumber) == 6);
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
