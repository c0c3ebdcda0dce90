using static Game.PlayerDialogueConfig;

namespace Game.Tests;

public sealed class DialogueTests : IDisposable
{
    const string Seventy = "Seventy characters, not one more and not one less, take two seconds...";

    readonly Newcomer _player = new();
    readonly CancellationTokenSource _scene = new();

    PlayerDialogueScreen Screen => _player.Ui.GetWindow<PlayerDialogueScreen>();
    DialogueBubbleController Bubbles => _player.Get<DialogueBubbleController>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_tap_completes_the_line_and_the_next_one_moves_on()
    {
        var talk = Play(new(HeroLeft, Seventy), new(Visitor, Seventy + "!"));

        // This tap does nothing, because the speakers aren't there yet.
        Tap();
        Assert.Equal((Seventy, true), (Screen.CurrentLine!.Text, Screen.IsPrintingNow));
        Tap();
        Assert.Equal((Seventy, false), (Screen.CurrentLine!.Text, Screen.IsPrintingNow));
        Tap();
        _player.Game.Play(1.2);
        Assert.Equal((Visitor, true), (Screen.CurrentLine!.Speaker, Screen.IsPrintingNow));
        _player.Game.Play(.2);
        Assert.False(Screen.IsPrintingNow || talk.IsCompleted);
        Tap();
        Assert.True(talk.IsCompletedSuccessfully);
        Assert.Null(_player.Open<PlayerDialogueScreen>());
    }

    [Fact]
    public void Whoever_speaks_stays_in_the_window_when_it_is_made_narrow()
    {
        var screen = _player.Game.Runtime.Screen;
        screen.Resize(1600, 900);
        Play(new DialogueLine(HeroLeft, Seventy)).Detach();
        _player.Game.Play(2);

        screen.Resize(720, 1280);
        _player.Game.Play(1);
        Assert.InRange(Screen.Node.All<CharacterView>().Single().Rect.AnchoredPosition.X, -_player.Ui.Canvas.Width / 2, 0);
    }

    [Fact]
    public void The_window_of_a_business_makes_room_for_whoever_speaks()
    {
        _player.Get<UIBuildingWindowProvider>().Toggle(_player.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation));
        Play(new DialogueLine(HeroLeft, Seventy)).Detach();
        _player.Game.Play(2);
        Assert.Equal([_player.Ui.GetWindow<GameScreen>(), Screen], _player.Ui.OpenedWindows);
    }

    /// <summary>Keys are for the dialogue, even though the button that skips the scene lies in front of it.</summary>
    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    public void A_key_goes_on_as_a_tap_does(Key key)
    {
        _player.Ui.ShowWindow<SkipTutorialWindow>();
        var talk = Play(new(HeroLeft, "Hi"), new(Visitor, Seventy));
        _player.Game.Play(2);

        _player.Press(key);
        Assert.Equal((Seventy, true), (Screen.CurrentLine!.Text, Screen.IsPrintingNow));
        _player.Press(key);
        _player.Press(key);
        Assert.True(talk.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData("ends")]
    [InlineData("fails")]
    [InlineData("is skipped")]
    public void An_interlude_after_the_last_line_never_leaves_the_player_behind_the_screen(string fate)
    {
        using var errors = new ErrorLog();
        var talk = Play(new DialogueLine(HeroLeft, "Hi") { Interlude = Interlude });
        _player.Game.Play(1);
        Tap();
        Assert.False(talk.IsCompleted);

        if (fate == "is skipped")
            _scene.Cancel();
        _player.Game.Play(3);

        Assert.True(talk.IsCompleted);
        Assert.Null(_player.Open<PlayerDialogueScreen>());
        Assert.Equal(fate == "fails" ? 1 : 0, errors.Errors.Count);

        async Task Interlude(CancellationToken token)
        {
            await Wait.Seconds(fate == "is skipped" ? 100 : 2, token);
            if (fate == "fails")
                throw new InvalidOperationException();
        }
    }

    [Fact]
    public void Who_stands_in_the_level_acts_his_own_lines()
    {
        var (hero, girl) = (Place(Hero.Make()), Place(Game.Girl.Make()));
        var poses = new[] { hero, (SceneCharacter)girl }.Select(actor => actor.Node.Require<Animator>()).ToList();
        poses.ForEach(animator => animator.Enabled = true);
        _player.Get<DialogueService>()
            .PlayAsync(new("", new DialogueLine(HeroLeft, "Hm", Mood.Sad, PlayerDialogueAnimation.Thinking)), _scene.Token, hero, girl).Detach();

        _player.Game.Play(2);
        Assert.Equal(["Thinking", "idle"], poses.Select(animator => animator.StateOf()));
        Tap();
        Assert.Equal(["idle", "idle"], poses.Select(animator => animator.StateOf()));
    }

    [Fact]
    public void A_bubble_gives_way_to_what_matters_as_much_and_a_late_return_hides_nobody_else()
    {
        var (june, lily) = (Place(Hero.Make()).DialoguePoint, Place(Game.Girl.Make()).DialoguePoint);
        var first = Bubbles.Show(june, new("first") { Priority = 1 })!;

        Assert.Null(Bubbles.Show(june, new("less")));
        Assert.Null(Bubbles.Show(lily, new("small talk") { Type = DialogueBubbleType.RandomDialogue }));
        Bubbles.Show(june, new("second") { Priority = 1 });
        _player.Game.Play(1);
        Bubbles.Show(lily, new("other"));
        first.Dispose();
        _player.Game.Play(1);

        Assert.Equal(["second", "other"], Bubbles.Shown.Select(bubble => bubble.Content.Text));
    }

    [Theory]
    [InlineData(.1f)]
    [InlineData(.9f)]
    public void A_bubble_stays_on_the_screen(float across)
    {
        var speaker = Place(Hero.Make());
        speaker.Transform.Position = _player.Get<MCamera>().WorldCamera.View.Through(new(across, .5f)).At(100);
        var body = Bubbles.Show(speaker.DialoguePoint, new("HeroBubbleText5"))!.Body;
        _player.Game.Play(1);

        Assert.InRange(body.Width, 400, 900);
        Assert.True(Math.Abs(body.Position.X) + body.Width / 2 <= _player.Ui.Canvas.Width / 2);
    }

    Task Play(params DialogueLine[] lines) => _player.Get<DialogueService>().PlayAsync(new("test", lines), _scene.Token);
    void Tap() => _player.Tap(Screen.Node.Find("tap_to_continue")!);

    T Place<T>(T actor) where T : SceneCharacter
    {
        _player.Get<ICurrentLevel>().Level.Node.Add(actor.Node);
        actor.TeleportTo(new(default, System.Numerics.Quaternion.Identity));
        return actor;
    }
}
