using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What an event leaves, and who is told.</summary>
public sealed class FarewellTests
{
    const string Kind = "BBQ Season";

    /// <summary>The player is on the highway when the event ends, or the game is closed.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void Whoever_took_part_is_told_once_that_it_is_over(bool isAway, bool tookPart)
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = backend.Open(save);
        PrefsManager.SetBool(FestivalKeys.LessonEnded, true);
        player.Begin(Kind);
        var festival = player.Get<Barbecue>();
        if (tookPart)
        {
            festival.Event.JoinAsync().Detach();
            PlayUntil(player.Game, () => festival.Event.IsJoined.CurrentValue);
        }
        if (isAway)
            // The next run hasn't begun yet.
            Reopen(TimeSpan.FromDays(12));
        else
            player.Pass(TimeSpan.FromSeconds(festival.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 5);
        // The player may be invited to another event first, since the backend needs a moment to say what is over.
        if (player.Open<LevelEventMainScreen>() is not null)
            player.Close<LevelEventMainScreen>();
        if (tookPart)
        {
            player.WaitFor<BarbecueClosingPopup>();
            player.Close<BarbecueClosingPopup>();
        }

        Reopen(TimeSpan.Zero);
        Play(player.Game, 5);
        Assert.Null(player.Open<BarbecueClosingPopup>());
        player.Dispose();

        void Reopen(TimeSpan later)
        {
            player.Dispose();
            backend.Ahead += later;
            player = backend.Open(save);
            WaitForClient(player.Game);
        }
    }

    [Fact]
    public void Two_events_that_have_ended_say_so_side_by_side()
    {
        var save = Newcomer.SaveOn(2);
        using (new Newcomer(save))
            EventDiary.Note(diary => diary.Over = [Kind, GoldRushGame.Definition.ExternalId]);
        using var player = new Newcomer(save);
        player.WaitFor<BarbecueClosingPopup>().CloseByFade();
        player.Game.Play(.3);
        var (first, next) = (player.Open<BarbecueClosingPopup>()!.Rect, player.Open<GoldRushClosingPopup>()!.Rect);
        Assert.InRange(first.AnchoredPosition.X, -first.Width + 1, -1);
        Assert.Equal(first.AnchoredPosition.X + first.Width, next.AnchoredPosition.X, .1f);
    }

    /// <summary>A garden's chests hold more from stage to stage.</summary>
    [Fact]
    public void A_goodbye_counts_chests_of_one_kind_on_one_card()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var live = player.Get<Barbecue>().Event;
        for (var stage = 0; stage < 3; stage++)
            live.NoteWon([new(RewardId.ChestVictor5, RewardType.Chest, 1, args: new Dictionary<string, int> { [LootBoxProvider.OverrideGivenLevel] = stage })]);
        Assert.Equal("x3", Assert.Single(EventDiary.Saved.Won[Kind]).Description);
    }

    /// <summary>There is another letter, too.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_goodbye_leads_to_the_mailbox_for_what_was_left_there(bool hasRest)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<FeatureGates>().Of("mailbox").Open();
        // He has won more than was left.
        EventDiary.Note(diary => diary.Won[Kind] = [new(RewardId.CurrencyGem, RewardType.Currency, 45)]);
        Reward[] gems = [new(RewardId.CurrencyGem, RewardType.Currency, 34)];
        player.Get<ILocalLetters>().TryAdd(new("gossip", "mail_lily_header", "mail_lily_text", gems));
        if (hasRest)
            player.Get<ILocalLetters>().TryAdd(new("rest", "barbecue_title", "game_rest_text", gems) { Kind = Barbecue.Plan.Event.Feature });
        player.Ui.ShowWindowByFade<BarbecueClosingPopup>();
        player.Game.Play(2);
        var texts = player.Open<BarbecueClosingPopup>()!.Node.All<Label>(includeInactive: false).Select(label => label.Text).ToList();
        Assert.Equal(hasRest, texts.Contains("closing_mail".Localized()));
        Assert.Equal(hasRest ? "34" : "45", texts.Single(text => text is "34" or "45"));
    }

    /// <summary>Both chests with random contents, and those that a feature fills.</summary>
    [Theory]
    [InlineData(LootBoxType.common)]
    [InlineData(LootBoxType.victor_chest_3)]
    [InlineData(LootBoxType.tutorial_lilly)]
    public void Every_chest_holds_something_for_the_festival_that_is_on(LootBoxType type)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        Assert.DoesNotContain(RewardId.CurrencyBbq, Open());
        player.Begin(Kind);
        Assert.Contains(RewardId.CurrencyBbq, Open());

        IEnumerable<RewardId> Open() => player.Get<LootGenerator>().GenerateLootData(LootBoxDataToOpen.Of(type.GetBoxData(), RewardSource.None, player.Get<GameStats>()))
            .Select(loot => loot.Reward.ID);
    }

    /// <summary>The game was killed while a prize was shown.</summary>
    [Fact]
    public void What_came_while_nobody_was_there_is_seen_once()
    {
        var save = Newcomer.SaveOn(2);
        using (var player = new Newcomer(save))
            player.Get<RewardService>().Promise([new(RewardId.CurrencyGem, RewardType.Currency, 5)]);
        using (var player = new Newcomer(save))
        {
            // Lily hasn't come to town yet.
            Assert.Contains(player.Open<WhileAway>()!.Node.All<Label>(), label => label.Text == "WINSTON");
            // The flight of the gems tells that they were given.
            Patience.Until(() => player.Ui.Overlay.Children.Any(part => part.Name == "flight"), () => player.Game.Play(.1), 40);
            player.Game.Play(2);
            Assert.Null(player.Open<WhileAway>());
        }
        using (var player = new Newcomer(save))
            Assert.Null(player.Open<WhileAway>());
    }
}
