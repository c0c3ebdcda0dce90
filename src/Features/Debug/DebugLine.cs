using System.Globalization;

namespace Features;

/// <summary>A command of the menu, with a field for its value if it takes one.</summary>
sealed class DebugLine : Component
{
    public static readonly Tones Ground = new(0x4C62A4, 0x40548F);

    static readonly Logger Log = Logger.For<DebugLine>();

    DebugCommand _command;
    Label _label;
    Slider? _slider;

    public TextInput? Field { get; private set; }

    public bool IsChosen { set => Node.Require<Image>().Sprite = Surfaces.Plate(value ? new(0x6E88D6, 0x5C76C4) : Ground, 22); }

    public void Run() => RunAsync().Detach(_command.Label);

    async Task RunAsync()
    {
        try
        {
            if (!TryRead(_command.Takes, Field?.Text ?? "", out var entered))
            {
                Answer("a number, please");
                return;
            }
            var result = _command.Run(entered);
            _slider?.Value = _command.Range!.Get();
            if (result is Task task)
            {
                Answer("");
                await task;
                result = (task as Task<string>)?.Result;
            }
            Answer(Convert.ToString(result, CultureInfo.InvariantCulture) ?? "");
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error(exception, _command.Label);
            Answer(exception.Message);
        }
    }

    void Answer(string text) => _label.Text = text is "" ? _command.Label : $"{_command.Label}: {text}";

    static bool TryRead(Type? type, string text, out object? value)
    {
        var isNumber = double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number);
        var isWhole = int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole);
        (value, var isRight) = type switch
        {
            null => ((object?)null, true),
            _ when type == typeof(int) => (whole, isWhole),
            _ when type == typeof(double) => (number, isNumber),
            _ => (text, true),
        };
        return isRight;
    }

    /// <param name="page">The page that the command stands on, for lists from several pages.</param>
    /// <param name="back">The field that gets the keyboard back when the command has run.</param>
    public static Node Of(DebugCommand command, string page, float width, TextInput back)
    {
        const float fieldWidth = 260, sliderWidth = 380, padding = 22;
        var kit = new Kit();
        var style = Letters.Value(40, 0xFFFFFF) with { Align = TextAlign.Left, Wrap = true };
        var room = width - 2 * padding - (command.Range is not null ? sliderWidth + 2 * Gap : command.Takes is null ? 0 : fieldWidth + Gap);
        var texts = kit.Column(4, Text(command.Label, style));
        if (page.Length + command.ToolTip.Length > 0)
            texts.With(Text(page.Length == 0 ? command.ToolTip : $"{page}. {command.ToolTip}", style with { Size = 30, Color = Color.Hex(0xC4D0F4) }));

        var line = new DebugLine { _command = command, _label = texts.Node.All<Label>().First() };
        var button = Make(command.Label, new Button());
        button.Node.Add(new Image());
        button.Node.Add(new RowLayout { Gap = Gap, Padding = new(padding, 16) });
        button.Node.Add(new LayoutItem { Stretch = true });
        button.Node.Add(line);
        button.Clicked += () =>
        {
            if (line.Field is { Text: "" } empty)
                empty.IsFocused = true;
            else
                line.Run();
        };
        button.With(texts);
        if (command.Takes is not null)
        {
            line.Field = kit.TextField(maxLength: 200, width: fieldWidth).Sized(fieldWidth, 77);
            line.Field.Label.Style = Letters.Value(40) with { Align = TextAlign.Left };
            line.Field.Label.Fill(new(padding, 0));
            line.Field.Entered += _ =>
            {
                line.Run();
                back.IsFocused = true;
            };
            button.With(line.Field);
        }
        if (command.Range is { } range)
        {
            line._slider = kit.Slider(range.Get(), range.Min, range.Max, width: sliderWidth);
            line._slider.Changed += value =>
            {
                range.Set(value);
                line.Answer($"{value:0.##}");
            };
            button.With(line._slider);
        }
        return button;

        Label Text(string text, TextStyle look)
        {
            var label = Make("text", new Label(text, look), room);
            label.Node.Add(new LayoutItem { Width = room });
            return label;
        }
    }
}
