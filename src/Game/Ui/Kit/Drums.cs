using System.Globalization;

namespace Game;

/// <summary>A number on drums, as pumps have it. What changes in it rolls into place.</summary>
public sealed class Drums : Component
{
    /// <summary>The size of a drum. Long numbers get smaller ones.</summary>
    const float Width = 72, Height = 140;

    const float Rolling = .18f;

    readonly List<Drum> _drums = [];

    /// <summary>The greatest width of the whole number.</summary>
    internal float Room { get; init; }

    public string Text
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Show();
        }
    } = "";

    void Show()
    {
        var letters = Letters(Text.Replace(" ", "").Replace("\u00A0", ""));
        while (_drums.Count < letters.Length)
        {
            _drums.Add(new Kit().Drum(Width - 5, Height));
            Node.Add(_drums[^1].Node);
        }
        var size = Math.Min(1, Room / (letters.Length * Width));
        for (var i = 0; i < _drums.Count; i++)
        {
            var drum = _drums[i];
            drum.Node.ActiveSelf = i < letters.Length;
            if (i >= letters.Length)
                continue;
            drum.At(Corner.Left, i * Width * size, 0);
            drum.Rect.LocalScale = new(size, size, 1);
            drum.Turn(letters[i], Rolling + i * .02f);
        }
        Rect.Size = new(letters.Length * Width * size, Height);
    }

    /// <summary>Splits the text into letters. Marks that combine with a letter stay with it.</summary>
    static string[] Letters(string text) =>
        [.. StringInfo.ParseCombiningCharacters(text).Select(start => StringInfo.GetNextTextElement(text, start))];
}

/// <summary>One letter of the number.</summary>
sealed class Drum(Label now, Label before) : Component
{
    string _shown = "";

    public void Turn(string to, float duration)
    {
        if (_shown == to)
            return;
        var isNew = _shown == "";
        (before.Text, now.Text, _shown) = (now.Text, to, to);
        now.Style = now.Style with { Color = Color.Hex(char.IsLetterOrDigit(to[0]) || to == "." ? Inking.Ink : 0x1F8A36) };
        this.KillTweens();
        if (isNew)
            Roll(1);
        else
            _ = Tween.Between(0, 1, duration, Roll, this).Ease(Ease.OutBackBy(.6f)).Unscaled();
    }

    void Roll(float share)
    {
        (now.Rect.AnchoredPosition, before.Rect.AnchoredPosition) = (new(0, (share - 1) * Rect.Height), new(0, share * Rect.Height));
        before.Node.ActiveSelf = share < 1;
    }
}

partial class Kit
{
    public Drums Drums(float room) => Make("drums", new Drums { Room = room });

    internal Drum Drum(float width, float height)
    {
        var letters = Letters.Value(112, Inking.Ink);
        var (now, before) = (Value("", letters).Sized(width, height).At(Corner.Center), Value("", letters).Sized(width, height).At(Corner.Center));
        var window = Node.Ui("numbers").Fill().With(now, before);
        window.Add(new Mask());
        var drum = Make("drum", new Drum(now, before), width, height);
        drum.Node.Add(new Image(Surfaces.Drum()) { TakesTaps = false });
        return drum.With(window, Surface(Surfaces.DrumShade(height)).Fill());
    }
}
