namespace Game;

partial class GameScreenScroll
{
    const float ButtonSize = 136, Gap = 51, Step = ButtonSize + Gap, RollSize = 92, RollGap = 44;

    /// <summary>The distance from the upper edge of the screen.</summary>
    const float Top = 340;

    Rect _window;
    ScrollView _scroll;
    ColumnLayout _list;
    RoundButton _rollButton;

    /// <summary>The space above the lower edge, where the quests stand. In a window that lies, they are at its other side.</summary>
    static float Bottom => Lying.IsNow ? 40 : 420;

    /// <summary>The greatest height of an unrolled column. The button that rolls it up stands below.</summary>
    float Room => Node.Parent!.Rect.Height + Node.Rect.AnchoredPosition.Y - Bottom - RollGap - RollSize;

    internal static GameScreenScroll Create(Kit kit, GameScreenScrollData data)
    {
        var list = kit.Column(Gap).At(Corner.Top);
        list.Node.Add(new SizeFitter());
        var scroll = new ScrollView { Content = list.Rect };
        var window = Node.Ui("window").Sized(ButtonSize, 0);
        window.Add(scroll);
        // Badges and captions reach beyond their buttons, long words to the middle of the screen.
        window.Add(new Mask { Reach = data.IsLeft ? new(44, 26, 110, 33) : new(110, 26, 44, 33) });
        var button = kit.RoundButton(Icon.Unroll, RollSize);

        var column = new GameScreenScroll(data) { _window = window.Rect, _scroll = scroll, _list = list, _rollButton = button };
        var root = kit.Column(RollGap, window.With(list), button).Aligned(Corner.Top);
        root.Node.Add(new SizeFitter());
        root.Node.Add(column);
        return column.At(data.IsLeft ? Corner.TopLeft : Corner.TopRight, data.IsLeft ? 27 : -27, -Top)
            .Lies(column => column.At(Corner.TopRight, data.IsLeft ? -230 : -36, -200));
    }
}
