using Raylib_cs;

namespace Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    Button AddButton()
    {
        var button = _stage.Add(new Button(), 0, 0, 200, 100);
        button.Node.Add<Image>();
        return button;
    }

    [Fact]
    public void A_button_clicks_only_when_the_player_could()
    {
        var button = AddButton();
        var (clicks, presses) = (0, 0);
        button.Clicked += () => throw new InvalidOperationException("A failing listener doesn't stop the rest.");
        button.Clicked += () => clicks++;
        button.Pressed += () => presses++;

        var next = button.NextClick();
        _stage.Tap(button);
        Assert.True(next.IsCompletedSuccessfully);
        button.Click();
        Assert.Equal((2, 1), (clicks, presses));

        var group = _stage.Canvas.Add<Group>();
        group.Interactable = false;
        _stage.Tap(button);
        button.Click();
        group.Interactable = true;
        button.Interactable = false;
        _stage.Tap(button);
        Assert.Equal((2, 3), (clicks, presses));

        button.Interactable = true;
        button.RemoveListeners();
        _stage.Tap(button);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_held_button_clicks_faster_and_faster()
    {
        var button = AddButton();
        button.Repeat = new(First: .5f, Last: .05f, Steps: 10);
        var times = new List<double>();
        button.Clicked += () => times.Add(_stage.Game.Clock.Time);
        _stage.Hand.Press(Hand.PlaceOf(button.Rect));
        _stage.Game.Play(2);
        Assert.Equal([0, .5, .955, 1.365, 1.73], times.Take(5).Select(time => Math.Round(time - times[0], 3)), Near);

        _stage.Hand.Release();
        _stage.Game.Play(1);
        var clicks = times.Count;
        _stage.Tap(button);
        Assert.Equal(clicks + 1, times.Count);

        static bool Near(double a, double b) => Math.Abs(a - b) <= 1 / 60d + .001;
    }

    [Fact]
    public void A_toggle_leaves_the_decision_to_its_owner()
    {
        var toggle = _stage.Add(new Toggle(), 0, 0, 100, 50);
        toggle.Node.Add<Image>();
        var wanted = new List<bool>();
        toggle.Wanted += wanted.Add;
        _stage.Tap(toggle);
        Assert.False(toggle.IsOn);
        toggle.IsOn = true;
        _stage.Tap(toggle);
        Assert.Equal([true, false], wanted);
    }

    [Fact]
    public void A_slider_goes_to_the_finger_in_steps()
    {
        var slider = _stage.Add(new Slider { Min = 10, Max = 20, Step = 5 }, 0, 0, 400, 50);
        slider.Node.Add<Image>();
        slider.Knob = _stage.Box(0, 0, 40, 40, slider.Node).Rect;
        _stage.Swipe(slider, new(170, 60));
        Assert.Equal(20, slider.Value);
        Assert.Equal(200, slider.Knob.LocalPosition.X);
        _stage.Tap(slider);
        Assert.Equal(15, slider.Value);
    }

    [Fact]
    public void A_text_input_has_the_keyboard_while_it_is_focused()
    {
        var input = _stage.Add(new TextInput { MaxLength = 5 }, 0, 0, 400, 80);
        input.Node.Add<Image>();
        input.Label = _stage.Add(new Label(), 0, 0, 400, 80, input.Node);
        Type("no");
        _stage.Tap(input);
        Type("Jine");
        Strike(Key.Left, Key.Left, Key.Left, Key.Delete);
        Type("u");
        Strike(Key.End);
        Type("xyz");
        Assert.Equal("Junex", input.Text);
        Strike(Key.Backspace);
        Type("🌵");
        Strike(Key.Backspace, Key.Backspace);
        Type("🌵n");
        Strike(Key.Left, Key.Left);
        Assert.Equal("Ju🌵n", input.Text);
        Strike(Key.Delete, Key.End);
        Type("xx");
        // Twice within one slow frame.
        _stage.Hand.State.Strikes.AddRange([new(Key.Backspace), new(Key.Backspace)]);
        _stage.Game.Step();
        Type("e");
        Assert.Equal("June", input.Text);

        var entered = "";
        input.Entered += text => entered = text;
        Strike(Key.Enter);
        Type("x");
        Assert.Equal(("June", "June", false), (entered, input.Text, input.IsFocused));

        _stage.Tap(input);
        // A tap that was meant for what was there before.
        _stage.Game.Pointers.LetLook();
        _stage.Hand.Press(new(1, 1));
        _stage.Game.Step();
        Assert.True(input.IsFocused);
        _stage.Hand.Release();
        _stage.Game.Play(1);
        _stage.Hand.Press(new(1, 1));
        _stage.Game.Step();
        Assert.False(input.IsFocused);
        _stage.Hand.Release();
        _stage.Game.Play(1);

        // In a slow frame, Control is up again before the letter is heard.
        input.IsFocused = true;
        (input.Text, _stage.Game.Host.Clipboard) = ("", "June");
        _stage.Hand.State.Keys[Key.Control] = true;
        _stage.Game.Step();
        _stage.Hand.State.Keys[Key.Control] = false;
        Strike(Key.V);
        Assert.Equal("June", input.Text);

        // However quick he is, he types into one field only.
        var other = _stage.Add(new TextInput { Label = input.Label }, 0, 200, 400, 80);
        other.Node.Add<Image>();
        _stage.Tap(input);
        _stage.Tap(other);
        Assert.Equal((false, true), (input.IsFocused, other.IsFocused));

        void Type(string text)
        {
            _stage.Hand.State.Text = text;
            _stage.Game.Step();
        }

        void Strike(params Key[] keys)
        {
            foreach (var key in keys)
            {
                _stage.Hand.State.Keys[key] = true;
                _stage.Game.Step();
                _stage.Hand.State.Keys[key] = false;
                _stage.Game.Step();
            }
        }
    }

    /// <param name="keys">As they went down within one slow frame. "&lt;" takes a letter back.</param>
    [Theory]
    [InlineData("JUNX<E", "junxe", "june")]
    [InlineData("<<PUMP", "pump", "pump")]
    [InlineData("A<", "aaa", "aa")]
    [InlineData("", "ñ", "ñ")]
    public void Letters_and_keys_keep_the_order_in_which_they_were_typed(string keys, string letters, string text)
    {
        var input = _stage.Add(new TextInput { Label = _stage.Add(new Label(), 0, 0, 400, 80) }, 0, 0, 400, 80);
        input.IsFocused = true;
        Keystrokes.Tell(_stage.Hand.State, [.. keys.Select(key => key == '<' ? KeyboardKey.Backspace : (KeyboardKey)key)], [.. letters.EnumerateRunes()]);
        _stage.Game.Step();
        Assert.Equal(text, input.Text);
    }
}
