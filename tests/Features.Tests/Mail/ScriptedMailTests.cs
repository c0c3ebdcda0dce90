using R3;

namespace Features.Tests;

public class ScriptedMailTests
{
    [Theory]
    [InlineData("""[{"id":"a","trigger_ids":["x"]},{"id":"b","trigger_ids":["x","y"],"mode":"And"},{"id":"c"}]""", "x", "a", "b")]
    [InlineData("""
        {"delayed_batch_size":2,"mails":[{"id":"a","trigger_ids":["x"],"delayed_batch":true},{"id":"b","trigger_ids":["x"],"delayed_batch":true},
        {"id":"c","trigger_ids":["x"],"delayed_batch":true},{"id":"d","trigger_ids":["x"]}]}
        """, "x", "a b d", "")]
    [InlineData("""{"delayed_batch_size":-2,"mails":[{"id":"a","trigger_ids":["x"],"delayed_batch":true},{"id":"b","trigger_ids":["y","x"],"delayed_batch":true}]}""", "x", "a b", "")]
    public void Letters_come_when_their_triggers_fire_and_a_few_delayed_ones_at_each_start(string config, string fired, string atStart, string laterWithY)
    {
        var triggers = new Triggers(fired);
        using var player = new Newcomer(null, triggers);
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("scripted_mails_config", config));
        Assert.Equal(atStart, Received(player));
        triggers.Fire("y");
        Assert.Equal($"{atStart} {laterWithY}".Trim(), Received(player));

        // Each letter comes once, also to a player who has thrown it away.
        var all = player.Get<LocalLetters>();
        foreach (var letter in all.All.ToArray())
            all.TryMark(letter.ReasonId, LiveOps.MailboxItemStatus.Claimed);
        player.Get<MailBoxController>().DeleteAllClaimed();
        player.Reload();
        Assert.Equal(config.Contains("\"c\",\"trigger") ? "c" : "", Received(player));
    }

    [Theory]
    [InlineData("{", "", 1)]
    [InlineData("""{"letters":[]}""", "", 1)]
    [InlineData("""[{"id":"a","trigger_ids":["x"],"mode":"Both"},{"id":"b","trigger_ids":["x"]},{"id":"b","trigger_ids":["x"]}]""", "b", 2)]
    [InlineData("""[{"id":"a","trigger_ids":["x"],"rewards":[{"type":" gems ","amount":3},{"type":"Elephant","amount":1}]}]""", "a", 1)]
    [InlineData("""[{"id":"a","trigger_ids":null},{"id":"b","trigger_ids":["x"],"rewards":null},{"id":"c","trigger_ids":["x"],"rewards":[null,{"type":null}]}]""", "b c", 1)]
    public void What_cant_be_read_takes_nothing_else_with_it(string config, string received, int errors)
    {
        using var player = new Newcomer(null, new Triggers("x"));
        using var log = new ErrorLog();
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("scripted_mails_config", config));
        Assert.Equal((received, errors), (Received(player), log.Errors.Count));
    }

    [Fact]
    public void An_emptied_value_takes_no_letters_from_players()
    {
        using var player = new Newcomer();
        var own = player.Get<ScriptedMailsService>().AllMails.Select(mail => mail.Id).ToArray();
        player.Serve(("scripted_mails_config", ""));
        Assert.NotEmpty(own);
        Assert.Equal(own, player.Get<ScriptedMailsService>().AllMails.Select(mail => mail.Id));
    }

    [Fact]
    public void A_letter_waits_for_a_moment_that_remote_values_name()
    {
        using var player = new Newcomer();
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(
            ("triggers_config", """
                [{"$type":"AdViewTypeTrigger","id":"banner","trigger_type":"Reusable","ad_view_types":["Banner"]},
                 {"$type":"CutsceneFinishedTrigger","id":"scene","trigger_type":"Reusable"}]
                """),
            ("scripted_mails_config", """[{"id":"thanks","trigger_ids":["banner"]},{"id":"more","trigger_ids":["banner","scene"],"mode":"And"}]"""));
        Assert.Equal("", Received(player));
        player.Get<QuestEvents>().OnAdViewWatched(AdViewType.Banner);
        player.Get<QuestEvents>().OnAdViewWatched(AdViewType.Banner);
        Assert.Equal("thanks", Received(player));
        player.Get<QuestEvents>().OnCutsceneFinished("girl");
        Assert.Equal("thanks more", Received(player));
    }

    /// <summary>A letter without a place for the player's name greets him by a line of its own.</summary>
    [Theory]
    [InlineData("\"body_key\":\"Look!\"", "Dear June,\nLook!")]
    [InlineData("\"body_key\":\"Look!\",\"show_hello\":false,\"sender\":null,\"header_front_id\":null,\"header_background_id\":null", "Look!")]
    [InlineData("\"body_key\":\"Look, {0}!\",\"header_front_id\":\"Rusty\",\"header_background_id\":\"epic\"", "Look, June!")]
    public void Whoever_writes_by_remote_values_needs_no_texts_of_the_game(string mail, string text)
    {
        using var player = new Newcomer(null, new Triggers("x"));
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("scripted_mails_config", $$"""[{"id":"a","trigger_ids":["x"],"rewards":[{"type":"Autopark Car rusty_67","amount":1}],{{mail}}}]"""));
        var letter = player.Get<MailBoxController>().Letters.CurrentValue.Single(letter => letter.ReasonId == "a");
        Assert.Equal((text, RewardId.AutoparkCarRusty67), (letter.BodyText, letter.Rewards.Single().ID));
        Assert.Equal(mail.Contains("Rusty") ? Cast.Rusty : Cast.Lily, Senders.FaceOf(letter));
    }

    [Theory]
    [InlineData(CollectionKind.Cars, "")]
    [InlineData(CollectionKind.Cards, "a")]
    public void Collectors_of_cars_get_no_letters_about_the_vault(CollectionKind collection, string received)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.AutoparkVariant, (int)collection);
        using var player = new Newcomer(save, new Triggers("x"));
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("autopark_balance", """{"workshop_mail_triggers":["x"]}"""), ("scripted_mails_config", """[{"id":"a","trigger_ids":["x"]}]"""));
        Assert.Equal(received, Received(player));
    }

    [Fact]
    public void Whoever_wrote_a_letter_can_mend_it_or_take_it_back()
    {
        using var player = new Newcomer(null, new Triggers("x"));
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("scripted_mails_config", Letters("Sory", 50000, "Not for you")));
        player.Serve(("scripted_mails_config", Letters("Sorry", 50)));
        var letter = player.Get<MailBoxController>().Letters.CurrentValue.Single();
        Assert.Equal(("Sorry", "50"), (letter.HeaderText, letter.Rewards.Single().Amount));

        static string Letters(string title, int gems, params string[] others) => $"[{string.Join(',', others.Prepend(title).Index().Select(letter =>
            $$"""{"id":"{{letter.Index}}","trigger_ids":["x"],"title_key":"{{letter.Item}}","rewards":[{"type":"Gems","amount":{{gems}}}]}"""))}]";
    }

    [Fact]
    public void After_each_update_one_letter_tells_of_it()
    {
        var save = Newcomer.SaveOn(0);
        save.SetString(PrefKeys.PlayerVersionHistory, """{"_versionHistory":["0.1.0-none"]}""");
        foreach (var _ in "12")
        {
            using var player = new Newcomer(save);
            Assert.Equal("local_update-" + player.Game.Runtime.Host.AppVersion, Received(player));
        }
    }

    [Fact]
    public void A_letter_comes_on_its_day_also_while_the_player_is_there()
    {
        using var player = new Newcomer();
        player.Get<FeatureGates>().Of("mailbox").Open();
        player.Serve(("scripted_mails_config", """[{"id":"third","trigger_ids":["day_3"]}]"""));
        foreach (var received in new[] { "", "third" })
        {
            player.Pass(TimeSpan.FromDays(1));
            player.Game.Play(2);
            Assert.Equal(received, Received(player));
        }
    }

    [Fact]
    public void All_letters_of_the_story_have_their_texts_and_gifts()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var mails = player.Get<ScriptedMailsService>().AllMails;
        Assert.NotEmpty(mails);
        Assert.All(mails, mail => Assert.True(mail.TitleKey.Localized().Length * mail.BodyKey.Localized().Length > 0 && mail.Rewards.All(reward => reward.ToReward() is not null)));
    }

    static string Received(Newcomer player) => string.Join(' ', player.Get<LocalLetters>().All.Select(letter => letter.ReasonId));

    sealed class Triggers(string fired) : ITriggers, IGameModule
    {
        readonly HashSet<string> _fired = [fired];
        readonly Subject<string> _activated = new();

        public Observable<string> Activated => _activated;

        public bool IsTriggered(string id) => _fired.Contains(id);

        public void Fire(string id)
        {
            _fired.Add(id);
            _activated.OnNext(id);
        }

        public void Gameplay(ScopeBuilder services) => services.Instance<ITriggers>(this);
    }
}
