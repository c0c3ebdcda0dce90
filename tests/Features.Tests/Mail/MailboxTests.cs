using LiveOps;
using Robot;
using static Game.Tests.OwnBackend;

namespace Features.Tests;

/// <summary>Whatever lies in a letter arrives once.</summary>
public class MailboxTests
{
    static readonly Reward Gems = new(RewardId.CurrencyGem, RewardType.Currency, 7), Cards = new(RewardId.ManagerRareRefuel, RewardType.Manager, 3);

    [Fact]
    public void The_first_letter_opens_by_itself_and_says_later_that_it_is_done()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open();
        WaitForClient(player.Game);
        Assert.Empty(Letters(player));
        var gems = GemsOf(player);
        player.Get<FeatureGates>().Of("mailbox").Open();
        Assert.Equal(("welcome", "Rusty"), player.WaitFor<RegularMailBoxLetterScreen>().Model is var letter ? (letter.ReasonId, letter.Sender) : default);
        player.TapTwice(player.Open<RegularMailBoxLetterScreen>()!.Node.All<Label>().Single(label => label.Text == "CLAIM").Node);
        player.Game.Play(3);
        player.Tap("BACK TO WORK");
        Assert.Equal(gems + 25, GemsOf(player));

        player.Game.Restart();
        player.Game.EnterLevel();
        WaitForClient(player.Game);
        PlayUntil(player.Game, () => Letters(player) is [{ IsClaimed: true }]);
        player.Ui.ShowWindow<SettingsPopup>();
        player.Game.Play(1);
        player.Tap("MAIL");
        player.Tap("TOSS THE OLD ONES");
        Assert.Empty(Letters(player));
        Assert.Null(player.Open<RegularMailBoxLetterScreen>());
    }

    [Fact]
    public void A_gift_that_only_a_newer_game_knows_waits_for_that_one()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open();
        Receive("INSERT INTO letter (content, created, expires, usr_id, reason_id) VALUES ({0}, {1}, {2}, 1, 'frame')", (FrameType)9999);
        // Rusty's first letter opens by itself.
        player.Open<RegularMailBoxLetterScreen>()!.Close();
        player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Frame());
        player.Game.Play(3);
        player.Tap("BACK TO WORK");
        Play(player.Game, 5);

        Receive("UPDATE letter SET content = {0} WHERE reason_id = 'frame'", FrameType.Military);
        Assert.Equal((MailboxItemStatus.Viewed, 1), (Frame().Status, Frame().Rewards.Count));

        MailBoxLetter Frame() => Letters(player).Single(letter => letter.ReasonId == "frame");

        void Receive(string change, FrameType frame)
        {
            WaitForClient(player.Game);
            var now = player.Game.Runtime.Clock.UtcNow;
            var letter = new MailboxItemDto
            {
                ReasonId = "frame", Type = MailboxItemType.Reward, ExpiredDateTime = now.AddDays(9), Reward = LiveOps.Reward.Of(new FrameRewardItem { FrameType = frame, Count = 1 }),
            };
            backend.Read(string.Format(change, $"X'{Convert.ToHexString(BalanceSerializer.Serialize(letter))}'", now.Ticks, now.AddDays(9).Ticks));
            player.Game.Restart();
            player.Game.EnterLevel();
            WaitForClient(player.Game);
            player.Get<FeatureGates>().Of("mailbox").Open();
            Play(player.Game, 5);
        }
    }

    [Fact]
    public void In_the_lesson_it_writes_itself_and_pays_when_it_is_read_and_then_June_shows_the_way_to_the_next_stop()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(null, new Lesson());
        var gems = GemsOf(player);
        var pupil = FindFirst(player);
        Patience.Until(() => player.Open<LevelUpPopup>() is not null, pupil.Step, 60);
        Assert.Equal((gems + 25, true), (GemsOf(player), Letters(player).Single().IsClaimed));
    }

    [Fact]
    public void Who_claims_the_first_letter_again_before_the_backend_has_answered_gets_it_once_and_hears_of_no_other_machine()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(null, new Lesson());
        var gems = GemsOf(player);
        FindFirst(player);
        backend.IsAway = true;
        player.HearTheNews();
        player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Letters(player).Single());
        player.Game.Play(2);
        player.Tap("CLAIM");
        backend.IsAway = false;
        Play(player.Game, 10);
        player.Tap("BACK TO WORK");
        Assert.Equal(gems + 25, GemsOf(player));
    }

    [Fact]
    public void Who_is_done_with_the_level_can_leave_it_from_the_lesson_about_the_road()
    {
        using var player = new Newcomer(features: new Lesson());
        foreach (var station in player.Level.Stations.Keys)
            player.Level.SetStationLevel(station, 100);
        player.HearTheNews();
        player.CollectQuests();
        player.HearTheNews();
        player.Get<RoadTutorial>().DebugForcePlay();
        // Two explanations, and the button itself.
        foreach (var _ in "123")
        {
            player.Game.Play(2);
            player.Tap("LEVEL UP");
        }
        Assert.Equal(1, player.Get<GameStats>().LevelNumber);
    }

    /// <summary>Only where a server names a page for it.</summary>
    [Theory]
    [InlineData("https://example.com", true)]
    [InlineData("", false)]
    public void Whoever_has_seen_the_way_on_is_asked_for_a_rating(string page, bool isAsked)
    {
        using var player = new Newcomer(features: new Lesson());
        player.Serve(("store_url", page));
        player.HearTheNews();
        player.Get<RoadTutorial>().DebugForcePlay();
        foreach (var _ in "12")
        {
            player.Game.Play(2);
            player.Tap("LEVEL UP");
        }
        player.Close<LevelUpPopup>();
        player.Game.Play(2);
        Assert.Equal(isAsked, player.Open<RateUsPopup>() is not null);
        if (isAsked)
            player.Close<RateUsPopup>();
        Assert.Null(player.Open<RateUsPopup>());
    }

    [Fact]
    public void What_the_game_wrote_pays_once_wherever_the_game_is_killed()
    {
        var disk = new CrashingDisk();
        int gems;
        using (var player = Reader(disk))
        {
            gems = GemsOf(player);
            Assert.True(player.Get<ILocalLetters>().TryAdd(new("gift", "mail_rusty_header", "mail_rusty_text", [Gems, Gems, Cards])));
            PrefsManager.ForceSave();
            disk.States.RemoveRange(0, disk.States.Count - 1);
            player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Letters(player).Single());
            player.Game.Play(2);
            player.Tap("CLAIM");
            player.Tap(player.WaitFor<ManagerGivenCardsScreen>().Node);
            PrefsManager.ForceSave();
        }
        Assert.InRange(disk.States.Count, 3, 30);
        foreach (var state in disk.States)
        {
            using var player = Reader(new CrashingDisk(state));
            Claim(player);
            Assert.Equal((gems + 14, 2), (GemsOf(player), player.Get<MManagersInventory>().Cards.Single().Duplicates));
        }
    }

    /// <summary>Some letters hold more than the shelf in the cellar does. A collector of cars gets gems for hammers and cards, and finds all his gems on one stamp.</summary>
    [Theory, InlineData(CollectionKind.Cards), InlineData(CollectionKind.Cars)]
    public void A_letter_shows_all_its_gifts_and_none_of_them_is_lost(CollectionKind kind)
    {
        using var player = Reader(new());
        player.Get<CollectionChoice>().Decide(kind);
        player.Get<ILocalLetters>().TryAdd(new("gifts", "mail_rusty_header", "mail_rusty_text", MailExhibits.ManyGifts));
        // The game's window changes its shape while the letter flies.
        player.Game.Runtime.Screen.Resize(1280, 720);
        var letter = player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Letters(player).Single());
        player.Game.Play(.5);
        player.Game.Runtime.Screen.Resize(600, 1000);
        player.Game.Play(3);
        var stamps = letter.Node.All<RewardStamp>().ToArray();
        Assert.Equal(player.Get<RewardService>().ReplaceAll(MailExhibits.ManyGifts).DistinctBy(gift => gift.ID).Count(), stamps.Length);
        Assert.All(stamps, stamp => Assert.InRange(Hand.PlaceOf(stamp.Rect).X, 50, player.Game.Runtime.Screen.Size.X - 50));
        // The button below them hides no amount.
        var button = Hand.PlaceOf(letter.Node.All<Label>().Single(label => label.Text == "CLAIM").Rect);
        Assert.All(stamps, stamp => Assert.InRange(Hand.PlaceOf(stamp.Rect).Y - button.Y, 90, 1000));
        Claim(player);
        Assert.All(Reagents.All, item => Assert.Equal(40, player.Get<OrdersStorage>().GetAmount(item)));
    }

    [Fact]
    public void What_is_for_an_event_that_isnt_running_has_no_counter_above_the_letter()
    {
        using var player = Reader(new());
        player.Get<ILocalLetters>().TryAdd(new("prizes", "mail_rusty_header", "mail_rusty_text", [new(RewardId.CurrencyBurning, RewardType.Currency, 2), Gems]));
        var letter = player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Letters(player).Single());
        player.Game.Play(2);
        player.Tap("CLAIM");
        player.Game.Play(3);
        Assert.Equal($"{GemsOf(player)}", letter.Node.All<CurrencyPanel>().Single().Text);
    }

    /// <summary>With the player's save, the backend is put back to each moment too.</summary>
    [Fact]
    public void What_the_backend_wrote_pays_once_wherever_the_game_is_killed()
    {
        var disk = new CrashingDisk();
        List<(IReadOnlyDictionary<string, object> Save, OwnBackend Backend)> moments = [];
        using var online = new OwnBackend();
        int gems;
        using (var player = Reader(disk, online))
        {
            gems = GemsOf(player);
            PrefsManager.ForceSave();
            Note();
            disk.Saved += Note;
            online.LosesAnswer = path =>
            {
                if (!path.Contains("Mailbox"))
                    return false;
                // As if a batch of the save had just gone out.
                disk.Save();
                return false;
            };
            Claim(player);
            Play(player.Game, 5);
            disk.Saved -= Note;
        }
        Assert.InRange(moments.Count, 4, 30);
        foreach (var moment in moments)
        {
            using var backend = moment.Backend;
            using var player = Reader(new CrashingDisk(moment.Save), backend);
            Claim(player);
            Play(player.Game, 5);
            Assert.Equal((gems + 25, true), (GemsOf(player), Letters(player).Single().IsClaimed));
        }

        void Note() => moments.Add((disk.States[^1], online.CopyFiles()));
    }

    [Fact]
    public void Without_an_answer_the_letter_keeps_its_gift()
    {
        using var backend = new OwnBackend();
        using var player = Reader(new(), backend);
        var gems = GemsOf(player);
        backend.IsAway = true;
        player.Ui.ShowModeledWindowByFade<RegularMailBoxLetterScreen, MailBoxLetter>(Letters(player).Single());
        player.Game.Play(2);
        player.Tap("CLAIM");
        player.WaitFor<ConnectionPopup>();
        player.Close<ConnectionPopup>();
        backend.IsAway = false;
        player.Tap("CLAIM");
        PlayUntil(player.Game, () => GemsOf(player) == gems + 25);
    }

    /// <summary>Earlier versions saved only who had written a letter, and what it was about.</summary>
    [Fact]
    public void Letters_in_the_save_of_an_earlier_version_have_their_texts_and_pay_what_lay_in_them()
    {
        const string unknown = """{"SourceType":6,"Icon":9,"Status":0,"AdditionalData":"pack","GeneratedTime":"03/05/2026 08:00:00 AM +00"}""";
        var disk = new CrashingDisk();
        disk.SetString("LocalMailsData", $$"""
            {"List":[{"SourceType":5,"Icon":9,"Status":0,"AdditionalData":"30","GeneratedTime":"03/05/2026 08:00:00 AM +00"},
            {"SourceType":0,"Icon":6,"Status":10,"AdditionalData":"0.6.0","GeneratedTime":"03/04/2026 08:00:00 AM +00"},
            {"SourceType":0,"Icon":6,"Status":20,"AdditionalData":"0.6.0","GeneratedTime":"03/04/2026 08:00:00 AM +00"},{{unknown}}]}
            """);
        using var player = Reader(disk);
        Assert.Equal(["Expeditions have closed", "The road has changed"], Letters(player).Select(letter => letter.HeaderText));
        Assert.Equal([false, true], Letters(player).Select(letter => letter.IsClaimed));
        var gems = GemsOf(player);
        player.Get<MailBoxController>().MarkAsClaimed(Letters(player)[0]).Detach();
        player.Get<MailBoxController>().DeleteAllClaimed();
        player.Reload();
        Assert.Equal(gems + 30, GemsOf(player));
        Assert.Empty(Letters(player));
        Assert.Contains("\"AdditionalData\":\"pack\"", PrefsManager.GetString("LocalMailsData"));
    }

    [Fact]
    public void Unread_letters_come_first_and_each_reason_has_one()
    {
        using var player = Reader(new());
        var mailbox = player.Get<LocalLetters>();
        foreach (var id in new[] { "old", "done", "new", "done" })
        {
            mailbox.TryAdd(new(id, "", "", []));
            player.Pass(TimeSpan.FromHours(1));
        }
        mailbox.TryMark("done", MailboxItemStatus.Claimed);
        Assert.Equal(["new", "old", "done"], Letters(player).Select(letter => letter.ReasonId));
        // The game may be left open over night.
        player.Pass(TimeSpan.FromDays(1));
        Assert.Equal("yesterday", Letters(player)[0].DateText(player.Get<FairClock>()));
    }

    [Fact]
    public void Whoever_taps_twice_to_throw_letters_away_opens_none()
    {
        using var player = Reader(new());
        var mailbox = player.Get<LocalLetters>();
        foreach (var number in Enumerable.Range(0, 12))
            mailbox.TryAdd(new($"{number}", "", "", []));
        mailbox.TryMark("0", MailboxItemStatus.Claimed);
        player.Get<MailTab>().Open();
        player.Game.Play(1);
        player.TapTwice(player.Open<SettingsPopup>()!.Node.All<Label>().Single(label => label.Text == "TOSS THE OLD ONES").Node);
        player.Game.Play(1);
        Assert.Equal((11, null), (Letters(player).Count, player.Open<RegularMailBoxLetterScreen>()));
    }

    [Fact]
    public void Letters_greet_the_player_by_the_name_that_he_has_chosen()
    {
        using var backend = new OwnBackend();
        using var player = Reader(new(), backend);
        Assert.StartsWith("Dear June,", Letters(player).Single().BodyText);
        player.Get<UserProfileService>().ChangeNickAsync("Whiskey7").Detach();
        PlayUntil(player.Game, () => Letters(player).Single().BodyText.StartsWith("Dear Whiskey7,"));
    }

    [Fact]
    public void Expedition_keys_come_back_in_a_letter()
    {
        using var player = Reader(new());
        player.Get<GameStats>().Get(RewardId.CurrencyKey).Add(4);
        player.Reload();
        Assert.Equal((0, "60"), (player.Get<GameStats>().Get(RewardId.CurrencyKey).CurrentAmount, Letters(player).Single().Rewards.Single().Amount));
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => new LetterLessonModule().Core(services);
    }

    /// <summary>Follows the lesson until the first letter lies open. Nobody can read it before June has found it.</summary>
    static Pupil FindFirst(Newcomer player)
    {
        WaitForClient(player.Game);
        var pupil = new Pupil(player.Game);
        player.Get<FeatureGates>().Of("mailbox").Open();
        Play(player.Game, 5);
        Assert.Empty(Letters(player));
        Patience.Until(() => player.Open<MailScreen>() is not null, pupil.Step, 200);
        return pupil;
    }

    static Newcomer Reader(CrashingDisk disk, OwnBackend? backend = null)
    {
        var player = backend?.Open(disk) ?? new Newcomer(disk);
        if (backend is not null)
            WaitForClient(player.Game);
        player.Get<FeatureGates>().Of("mailbox").Open();
        if (backend is not null)
            PlayUntil(player.Game, () => Letters(player).Count > 0);
        player.Game.Play(2);
        player.Open<RegularMailBoxLetterScreen>()?.Close();
        return player;
    }

    static void Claim(Newcomer player)
    {
        player.Get<MailBoxController>().MarkAsClaimed(Letters(player).Single()).Detach();
        Play(player.Game, 5);
        // What was promised and not shown is given at the next start.
        player.Reload();
    }

    static IReadOnlyList<MailBoxLetter> Letters(Newcomer player) => player.Get<MailBoxController>().Letters.CurrentValue;
    static int GemsOf(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
