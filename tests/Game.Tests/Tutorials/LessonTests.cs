using System.Numerics;

namespace Game.Tests;

public sealed class LessonTests : IDisposable
{
    readonly Newcomer _player = new();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_lesson_that_teaches_something_gives_the_player_time_with_it(bool teaches)
    {
        Play(run => teaches ? Wait.Seconds(1, run.Token) : Task.CompletedTask);
        _player.Game.Play(2);
        Assert.Equal(teaches, PrefsManager.HasKey(PrefKeys.LastLesson));
    }

    [Fact]
    public void A_lesson_waits_until_the_hand_is_off()
    {
        var (hand, hasBegun) = ((Hand)_player.Game.Runtime.Input.Source!, false);
        hand.Press(new(100, 400));
        _player.Game.Play(.1);
        Play(_ =>
        {
            hasBegun = true;
            return Task.CompletedTask;
        });
        _player.Game.Play(3);
        Assert.False(hasBegun);

        // The finger lay on a lot, whose window is open now.
        hand.Release();
        _player.Game.Play(3);
        Assert.True(hasBegun);
    }

    [Theory]
    [InlineData(Urgency.SaveTrouble, true)]
    [InlineData(Urgency.EventEnd, true)]
    [InlineData(Urgency.Offer, true)]
    [InlineData(Urgency.Star, false)]
    [InlineData(Urgency.Page, false)]
    public void So_does_whatever_else_comes_by_itself_but_not_what_the_player_has_earned_or_asked_for(Urgency urgency, bool waits)
    {
        var (hand, hasBegun) = ((Hand)_player.Game.Runtime.Input.Source!, false);
        hand.Press(new(100, 400));
        _player.Game.Play(.1);
        _player.Get<QueuedEventsController>().AddEvent(new(urgency, _ =>
        {
            hasBegun = true;
            return Task.CompletedTask;
        }));
        _player.Game.Play(1);
        Assert.Equal(!waits, hasBegun);
        hand.Release();
        _player.Game.Play(3);
        Assert.True(hasBegun);
    }

    [Fact]
    public void A_window_that_waits_for_that_opens_at_once_for_whoever_taps_its_button()
    {
        ((Hand)_player.Game.Runtime.Input.Source!).Press(new(100, 400));
        _player.Game.Play(.1);
        _player.Ui.ShowWindowByFade<GemBoosterPopup>(WindowOpenSource.AutoTrigger);
        Assert.Null(_player.Open<GemBoosterPopup>());
        _player.Ui.ShowWindowByFade<GemBoosterPopup>(WindowOpenSource.Manual);
        Assert.NotNull(_player.Open<GemBoosterPopup>());
    }

    [Fact]
    public void On_the_road_a_lesson_leaves_him_a_moment_after_his_last_tap_however_long_he_was_busy()
    {
        var (hand, hasBegun) = ((Hand)_player.Game.Runtime.Input.Source!, false);
        hand.Press(new(360, 5));
        _player.Game.Play(200);
        Play(_ =>
        {
            hasBegun = true;
            return Task.CompletedTask;
        });
        hand.Release();
        _player.Game.Play(.4);
        Assert.False(hasBegun);
        _player.Game.Play(.4);
        Assert.True(hasBegun);
    }

    [Fact]
    public void Who_buys_upgrades_is_left_his_window_between_two_taps()
    {
        var (station, hasBegun) = (_player.Business(0), false);
        station.Unlock();
        _player.Get<UIBuildingWindowProvider>().Show<UIBuildingUpgradeWindow>(station);
        _player.Game.Play(1);
        _player.Tap(_player.WaitFor<UIBuildingUpgradeWindow>().BuyButton);
        Play(_ =>
        {
            hasBegun = true;
            return Task.CompletedTask;
        });
        _player.Game.Play(1.5);
        Assert.False(hasBegun);
        _player.Game.Play(1.5);
        Assert.True(hasBegun);
    }

    [Fact]
    public void A_lot_is_sold_while_a_lesson_waits_until_the_hand_is_off()
    {
        var station = _player.Business(0);
        _player.Tap(station.Business.Site.Center);
        var lesson = Play(run => Wait.Seconds(1, run.Token));
        _player.Tap("BUILD");
        Assert.Equal((1, true), (station.Building.CurrentLvl, lesson.IsDue));
    }

    [Fact]
    public void A_lesson_waits_until_the_player_is_back_on_the_road_and_leaves_him_his_way_there()
    {
        _player.Ui.GetWindow<LevelUpgradeScreen>().ContinueOpen();
        var lesson = Play(run => Wait.Seconds(5, run.Token));
        _player.Game.Play(3);
        Assert.False(lesson.IsPlaying);

        _player.Tap("HIGHWAY");
        _player.Game.Play(.1);
        Assert.Equal((null, true), (_player.Open<LevelUpgradeScreen>(), lesson.IsPlaying));
    }

    [Fact]
    public void The_lesson_of_a_page_waits_for_a_visit_in_which_the_player_stays()
    {
        var (gear, hasBegun) = (_player.Ui.GetWindow<GameScreen>().SettingsButton, false);
        new Lesson(_player.Get<BaseTutorialService>(), run =>
        {
            hasBegun = true;
            return Task.CompletedTask;
        }).PlayOnSettings(_player.Ui);
        _player.TapTwice(gear.Node);
        _player.Press(Key.Escape);
        _player.Game.Play(2);
        Assert.False(hasBegun);

        _player.Tap(gear.Node);
        _player.Game.Play(1);
        Assert.True(hasBegun);
    }

    [Fact]
    public void What_lies_behind_the_page_of_a_lesson_is_in_nobodys_way()
    {
        _player.Ui.ShowWindow<SettingsPopup>();
        var page = _player.Ui.GetWindow<LevelUpgradeScreen>();
        page.ContinueOpen();
        var isLed = false;
        _player.Get<BaseTutorialService>().BeginRun().Guide(typeof(LevelUpgradeScreen)).Settle().ContinueWith(_ => isLed = true, TaskContinuationOptions.ExecuteSynchronously);
        _player.Game.Play(.1);
        Assert.True(isLed);
    }

    [Fact]
    public void Whoever_has_scrolled_away_can_still_tap_what_a_lesson_points_at()
    {
        _player.Get<MLevelStats>().Stats.AddMoney(1e9.AsSafeDouble());
        var page = _player.Ui.GetWindow<LevelUpgradeScreen>();
        page.ContinueOpen();
        _player.Game.Play(1);
        var (list, isTapped) = (page.Node.All<ScrollView>().First(), false);
        var first = list.Content.Node.All<Button>().First(button => button.CanClick);
        first.Clicked += () => isTapped = true;
        list.Position = default;
        _player.Get<BaseTutorialService>().BeginRun().Guide(typeof(LevelUpgradeScreen)).Lead(() => first.Node, () => isTapped).Detach();
        _player.Game.Play(2);
        _player.Tap(first.Node);
        Assert.True(isTapped);
    }

    /// <summary>Afterwards, he pauses, or taps on until he can have read it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_explanation_cannot_be_tapped_away_by_somebody_who_is_still_busy_with_something_else(bool pauses)
    {
        var gear = _player.Ui.GetWindow<GameScreen>().SettingsButton;
        var lesson = Play(run => run.Guide().Explain(gear.Node, "hint_level_up"));
        TapOn();
        Assert.True(lesson.IsDue);

        if (pauses)
        {
            _player.Game.Play(1);
            _player.Tap(gear.Node);
        }
        else
            TapOn();
        Assert.False(lesson.IsDue);
        Assert.Null(_player.Open<SettingsPopup>());

        void TapOn()
        {
            var hand = (Hand)_player.Game.Runtime.Input.Source!;
            for (var tap = 0; tap < 20; tap++)
            {
                hand.Press(new(100, 400));
                _player.Game.Play(.1);
                hand.Release();
                _player.Game.Play(.1);
            }
        }
    }

    [Fact]
    public void An_explanation_makes_way_for_a_window_and_comes_back_after_it()
    {
        var gear = _player.Ui.GetWindow<GameScreen>().SettingsButton;
        var lesson = Play(run => run.Guide().Explain(gear.Node, "hint_level_up"));
        _player.Game.Play(2);
        _player.Ui.ShowWindow<RedeemCodePopup>();
        _player.Game.Play(1);
        _player.Close<RedeemCodePopup>();
        Assert.Null(_player.Open<RedeemCodePopup>());
        Assert.True(lesson.IsDue);

        _player.Game.Play(2);
        _player.Tap(gear.Node);
        Assert.False(lesson.IsDue);
    }

    [Fact]
    public void After_a_lesson_the_place_is_the_players_until_he_leaves()
    {
        var place = _player.Ui.GetWindow<SettingsPopup>();
        var lesson = Play(async run =>
        {
            var guide = run.Guide(typeof(SettingsPopup));
            place.Open();
            await guide.LetStay(place);
        });
        _player.Game.Play(1);
        Assert.Equal((true, true), (Arrow() is not null, _player.Get<UpgradeMenuButton>().Tab.CanClick));

        // A window that the player asks for himself needn't wait for its turn.
        _player.Ui.ShowWindowByFade<LevelUpgradeScreen>(WindowOpenSource.Manual);
        _player.Game.Play(1);
        Assert.Contains(_player.Open<LevelUpgradeScreen>()!.Node.All<Button>(), button => button.CanClick);
        Assert.Null(Arrow());
        _player.Press(Key.Escape);
        Assert.Equal((null, true, true), (_player.Open<LevelUpgradeScreen>(), Arrow() is not null, lesson.IsDue));

        _player.Tap(Arrow()!.Node);
        _player.Game.Play(1);
        Assert.Equal((null, null, false), (_player.Open<SettingsPopup>(), Arrow(), lesson.IsDue));

        Transform? Arrow() => _player.Ui.Overlay.All<UIArrow>(includeInactive: false).SingleOrDefault()?.Target;
    }

    [Fact]
    public void It_stays_dark_between_two_steps()
    {
        var gear = _player.Ui.GetWindow<GameScreen>().SettingsButton;
        var lesson = Play(async run =>
        {
            var guide = run.Guide();
            await guide.Explain(gear.Node, "hint_level_up");
            await Wait.Seconds(.2, run.Token);
            await guide.Explain(gear.Node, "hint_upgrades");
        });
        _player.Game.Play(2);
        var darkness = _player.Ui.GetWindow<FadeScreen>().Node.All<HoledCover>().First();
        var light = darkness.Node.All<Hole>().First();
        _player.Tap(gear.Node);
        for (var frame = 0; frame < 60; frame++)
        {
            Assert.InRange(darkness.Alpha, .7f, 1);
            Assert.InRange(light.Rect.Size.X, 1, 1320);
            _player.Game.Play(1 / 60d);
        }
        Assert.True(lesson.IsDue);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void What_a_lesson_is_about_stands_in_the_light_whole(int width, int height)
    {
        _player.Game.Runtime.Screen.Resize(width, height);
        var tab = _player.Get<UpgradeMenuButton>().Tab.Node.Rect;
        Play(run => run.Guide().Explain(tab.Node, "hint_upgrades"));
        _player.Game.Play(2);
        var light = _player.Ui.GetWindow<FadeScreen>().Node.All<Hole>().First().Rect;
        Assert.InRange(OnScreen(light).X, OnScreen(tab).X, OnScreen(tab).X * 1.5f);
        Assert.InRange(OnScreen(light).Y, OnScreen(tab).Y, OnScreen(tab).Y * 1.5f);

        static Vector2 OnScreen(Rect rect) => rect.Size * rect.Scale.Y;
    }

    [Fact]
    public void In_a_window_that_lies_the_inner_column_makes_room_for_an_arrow_to_the_outer_one()
    {
        _player.Game.Runtime.Screen.Resize(1280, 720);
        var screen = _player.Ui.GetWindow<GameScreen>();
        using var added = screen.ColumnOf(GameScreenScrollElementType.Mailbox).Add(new Letters());
        var isRead = false;
        Play(run => run.Guide().LeadAside(GameScreenScrollElementType.Mailbox, () => isRead));
        _player.Game.Play(3);
        Assert.Equal(0, Visibility());
        isRead = true;
        _player.Game.Play(1);
        Assert.Equal(1, Visibility());

        float Visibility() => screen.ColumnOf(GameScreenScrollElementType.LevelEvents).Node.Require<Group>().Alpha;
    }

    Lesson Play(Func<TutorialRun, Task> script)
    {
        var lesson = new Lesson(_player.Get<BaseTutorialService>(), script);
        lesson.DebugForcePlay();
        return lesson;
    }

    sealed class Lesson(BaseTutorialService tutorials, Func<TutorialRun, Task> script) : QueuedTutorial(tutorials, "TestLesson", Urgency.Lesson)
    {
        public override void Subscribe() { }
        public void PlayOnSettings(MUI ui) => PlayOn<SettingsPopup>(ui);
        protected override Task Play(CancellationToken token) => script(Run);
    }

    sealed class Letters : ISideButton
    {
        public GameScreenScrollElementType Type => GameScreenScrollElementType.Mailbox;
        public RoundButton Build(Kit kit) => kit.RoundEventButton(Icon.Gift, Tones.Gold);
    }
}
