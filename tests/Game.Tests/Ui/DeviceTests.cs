namespace Game.Tests;

public sealed class DeviceTests : IDisposable
{
    readonly UiStage _stage = new();
    readonly MemoryStore _save = new();

    public DeviceTests() => PrefsManager.Open(_save, _stage.Game.Clock);

    public void Dispose()
    {
        PrefsManager.Dispose();
        _stage.Dispose();
    }

    [Fact]
    public void Quick_shakes_merge_into_one_and_the_player_can_turn_them_off()
    {
        var shaken = new Shaken();
        _stage.Game.Host = shaken;
        var vibration = new MVibration(_stage.Game);
        _stage.Game.Play(.2);
        vibration.PlayVibro(VibroEvent.Tap);
        _stage.Game.Play(.05);
        vibration.PlayVibro(VibroEvent.Tap);
        Assert.Equal(1, shaken.Times);
        vibration.PlayVibro(VibroEvent.NewStarLevel, force: true);
        Assert.Equal(2, shaken.Times);

        vibration.HapticEnabled = false;
        vibration.PlayVibro(VibroEvent.NewStarLevel, force: true);
        vibration.VibrateHaptic(HapticType.Success);
        Assert.Equal(2, shaken.Times);
    }

    [Fact]
    public void Quality_and_frame_rate_are_kept()
    {
        var quality = new MQuality(_stage.Game);
        quality.OnAwake();
        Assert.Equal((Quality.Normal, 60), (quality.CurrentQuality, quality.CurrentFps));
        quality.SetQuality(Quality.Low);
        quality.ChangeFps();

        _stage.Game.Display.FrameRate = 60;
        _stage.Game.Display.SetQuality("Normal");
        var later = new MQuality(_stage.Game);
        later.OnAwake();
        Assert.Equal((Quality.Low, 30), (later.CurrentQuality, _stage.Game.Display.FrameRate));
        Assert.Equal("Low", _stage.Game.Display.Quality.Name);
    }

    [Theory]
    [InlineData(Key.F11)]
    [InlineData(Key.Alt, Key.Enter)]
    public void The_screen_key_fills_the_screen_and_the_machine_remembers_it(params Key[] keys)
    {
        Question.Buttons = ["ok"];
        var question = _stage.Ui.ShowWindow<Question>();
        using (var screen = new FullScreen(_stage.Game))
        {
            screen.OnAwake();
            foreach (var key in keys)
                _stage.Hand.State.Keys[key] = true;
            _stage.Game.Play(.1);
            _stage.Hand.State.Keys[Key.Alt] = false;
            _stage.Game.Play(.1);
            Assert.Equal((true, 0), (_stage.Game.Display.IsFullScreen.Value, question.Clicks));
        }
        _stage.Game.Display.IsFullScreen.Value = false;
        using var later = new FullScreen(_stage.Game);
        later.OnAwake();
        Assert.True(_stage.Game.Display.IsFullScreen.Value);
    }

    [Fact]
    public void The_back_key_closes_the_topmost_window_only()
    {
        var below = _stage.Ui.ShowWindow<AlertPopup>();
        _stage.Ui.ShowWindow<FadeScreen>();
        PressBack();
        Assert.True(below.IsOpened.CurrentValue);
        _stage.Ui.CloseWindow<FadeScreen>();
        PressBack();
        Assert.False(below.IsOpened.CurrentValue);
    }

    [Theory]
    [InlineData("ok", 1)]
    [InlineData("ok ad", 1)]
    [InlineData("ok ok", 0)]
    [InlineData("price", 0)]
    [InlineData("purchase", 0)]
    [InlineData("ad", 0)]
    [InlineData("gift", 1)]
    [InlineData("ad later", 0)]
    public void Enter_presses_the_main_button_and_never_chooses_or_pays(string buttons, int clicks)
    {
        Question.Buttons = buttons.Split(' ');
        var question = _stage.Ui.ShowWindow<Question>();
        Press(Key.Enter);
        Assert.Equal((clicks, true), (question.Clicks, question.IsOpened.CurrentValue));
    }

    void PressBack() => Press(Key.Escape);

    void Press(Key key)
    {
        _stage.Hand.State.Keys[key] = true;
        _stage.Game.Step();
        _stage.Hand.State.Keys[key] = false;
        _stage.Game.Play(1);
    }

    sealed class Question : Window
    {
        public static string[] Buttons { get; set; }
        public int Clicks { get; private set; }

        protected override Node Build(Kit kit)
        {
            KitButton[] buttons = [.. Buttons.Select(kind => kind switch
            {
                "price" => kit.PriceButton(Look.Green, Icon.Bourbon, "5"),
                "purchase" => kit.PurchaseButton(Look.Green).Button,
                "ad" => kit.AdButton().Button,
                "gift" => Gift(kit),
                _ => kit.Button(Look.Green, "ok"),
            })];
            foreach (var button in buttons)
                button.Clicked += () => Clicks++;
            // It pops up after the others.
            foreach (var late in buttons.Where((_, place) => Buttons[place] == "later"))
                late.Rect.LocalScale = default;
            return kit.Popup("question", [.. buttons.Select(button => button.Node)]);
        }

        /// <summary>A button that usually asks for a commercial, but is free here.</summary>
        static KitButton Gift(Kit kit)
        {
            var gift = kit.AdButton();
            gift.Initialize(RewardedPlacement.InvestorMoney, "claim", isFree: true);
            return gift.Button;
        }
    }

    sealed class Shaken : Host
    {
        public int Times { get; private set; }
        public override void Rumble(float heavy, float light, float seconds) => Times++;
    }
}
