namespace Game.Tests;

public class RewardLookTests
{
    static readonly Reward Gems = new(RewardId.CurrencyGem, RewardType.Currency, 5);

    [Fact]
    public void Everything_that_quests_promise_can_be_shown_and_given()
    {
        using var player = new Newcomer();
        var validator = player.Get<RewardPreviewValidator>();
        for (var number = 0; number < Campaign.Levels.Count * 2; number++)
        {
            var documents = new LevelBalanceDocuments(number, number, [.. Campaign.Level(number).Plots.Select(plot => plot.Business)], player.Get<MRemoteConfig>());
            foreach (var chapter in documents.Packaged().Level.LevelQuestConfig.Chapters)
                validator.Add([.. chapter.Rewards, .. chapter.Quests.Select(quest => quest.Reward)], $"level {number}");
        }
        Assert.Empty(validator.Validate().Errors);

        validator.Add([new(RewardId.CurrencyKey, RewardType.Currency, 1)], "a dream");
        Assert.Equal(["the 'Currency/CurrencyKey' reward has no look (1 place(s): a dream)",
            "the 'Currency/CurrencyKey' reward has no grant provider (1 place(s): a dream)"],
            validator.Validate().Errors);
    }

    [Fact]
    public void Equal_rewards_share_a_card_and_what_nobody_gives_has_none()
    {
        using var player = new Newcomer();
        var popup = player.Ui.ShowModeledWindow<RewardsPreviewPopup, RewardsScreenModel>(
            new("whats_inside",
                [Gems, new(RewardId.CurrencyKey, RewardType.Currency, 1), new(RewardId.CurrencyBourbon, RewardType.Currency, 7), Gems.WithAmount(10)]));
        Assert.Equal(["15", "7"], popup.Node.All<RewardCard>(includeInactive: false).Select(card => card.Text));
    }

    [Theory]
    [InlineData(RewardId.ManagerEpicRefuel, RewardType.Manager, "Cards for your crew\nVolta")]
    [InlineData(RewardId.ManagerRandomEpic, RewardType.ManagerRandom, "Epic\nCards for your crew")]
    public void A_name_alone_does_not_tell_what_a_reward_is(RewardId id, RewardType type, string tip)
    {
        using var player = new Newcomer();
        var card = new Kit().RewardPreview(new(id, type, 1));
        player.Ui.Overlay.Add(card);
        player.Game.Play(.5);
        player.Tap(card);
        Assert.Equal(tip, player.Tip);
    }

    [Fact]
    public void Many_rewards_lie_beside_each_other_in_a_wide_window_and_all_stay_in_sight_when_it_gets_narrow()
    {
        using var player = new Newcomer();
        RewardId[] things = [RewardId.CurrencyGem, RewardId.CurrencyBourbon, RewardId.CurrencyHammer, RewardId.CurrencyAdTicket];
        var screen = player.Ui.ShowModeledWindow<RewardsScreen, RewardsScreenModel>(new("whats_inside",
            [.. things.Select(id => new Reward(id, RewardType.Currency, 5)), new(RewardId.ChestEpic, RewardType.Chest, 1)]));
        foreach (var (width, height, rows) in new[] { (1600, 900, 1), (720, 1280, 2), (1600, 900, 1) })
        {
            player.Game.Runtime.Screen.Resize(width, height);
            player.Game.Play(3);
            var places = screen.Node.All<RewardCard>(includeInactive: false).Select(card => Hand.PlaceOf(card.Rect)).ToArray();
            Assert.Equal((5, rows), (places.Length, places.Select(place => MathF.Round(place.Y)).Distinct().Count()));
            Assert.All(places, place => Assert.InRange(place.X, 0, width));
        }
    }

    [Fact]
    public void What_has_a_fixed_amount_adds_up_to_what_its_card_says()
    {
        var hammers = Reward.CreateFixedAmount(RewardId.CurrencyHammer, RewardType.Currency, 10, RewardSource.None);
        var sum = new[] { hammers, hammers }.Summed().Single();
        Assert.Equal(("20", 20), (sum.Amount, sum.GetIntAmount()));
    }

    [Fact]
    public void A_long_tip_stays_on_the_screen_and_goes_with_what_it_is_about()
    {
        using var player = new Newcomer();
        var icon = new Kit().Icon(Icon.Gem).At(Corner.TopRight, -40).Explaining(string.Join(' ', Enumerable.Repeat("shiny", 20)));
        player.Ui.Overlay.Add(icon);
        player.Tap(icon);
        var tip = player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Single();
        var (screen, body) = (player.Ui.Overlay.Rect, tip.Node.Children[0].Rect);
        Assert.InRange(body.Width, 300, player.Ui.Canvas.Width);
        // The tip has flown up since it opened.
        Assert.InRange(screen.From(body, body.Center).Y + body.Height / 2, 0, screen.Height / 2);
        icon.Node.Destroy();
        player.Game.Play(.1);
        Assert.False(tip.IsRunning);
    }

    [Fact]
    public void Won_upgrades_wait_for_an_event_and_end_with_the_last_that_there_is()
    {
        using var player = new Newcomer();
        var upgrades = player.Get<MLevelUpgrades>();
        var prize = new Reward(RewardId.GlobalUpgradeRandom, RewardType.GlobalUpgrade, 2);
        player.Get<RewardService>().ApplyRewardImmediate(prize, multiplier: 2);
        Assert.Equal(0, upgrades.CompletedAmount);
        player.Get<RewardContextService>().OnContextStarted(RewardContext.AllLevelEvents);
        Assert.Equal(4, upgrades.UncompletedUpgrades.Min(upgrade => upgrade.Index));
        player.Get<RewardService>().ApplyRewardImmediate(prize.WithAmount(1000));
        Assert.Empty(upgrades.UncompletedUpgrades);
    }

    [Theory]
    [InlineData("0.0.1", 1)]
    [InlineData(null, 0)]
    public void A_side_button_flies_only_for_who_does_not_know_it_yet(string? firstVersion, float alpha)
    {
        var save = new MemoryStore();
        if (firstVersion is not null)
            save.SetString(PrefKeys.PlayerVersionHistory, $$"""{"_versionHistory":["{{firstVersion}}"]}""");
        var feature = new SideFeature();
        using var player = new Newcomer(save, feature);
        using var flight = player.Get<PanelIconFlightService>().TryReserve(feature.Type)!;
        Assert.Equal(alpha, feature.Button.Node.Require<Group>().Alpha);
        flight.Play(default).Detach();
        player.Game.Play(2);
        Assert.Equal(1, feature.Button.Node.Require<Group>().Alpha);
    }

    sealed class SideFeature : ISideButton, IGameModule
    {
        public GameScreenScrollElementType Type => GameScreenScrollElementType.BourbonProgressOffer;
        public RoundButton Button { get; private set; }

        public RoundButton Build(Kit kit) => Button = kit.RoundEventButton(Icon.Bourbon, Tones.Gold);
        public void Gameplay(ScopeBuilder services) => services.Instance<ISideButton>(this);
    }
}
