using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A text without its tags, and what the tags say about its characters.</summary>
sealed class StyledText
{
    readonly List<char> _characters = [];
    readonly List<TextRun> _runs = [];
    readonly List<TextTag> _open = [];
    TextStyle _style = new();
    float _lead;
    bool _changed;

    public ReadOnlySpan<char> Characters => CollectionsMarshal.AsSpan(_characters);
    public IReadOnlyList<TextRun> Runs => _runs;

    public void Read(string text, TextStyle style)
    {
        _characters.Clear();
        _runs.Clear();
        _open.Clear();
        _style = style;
        _lead = 0;
        _changed = true;

        for (var i = 0; i < text.Length; i++)
            if (text[i] == '<' && !style.Plain && ReadTag(text, i) is var end and > 0)
                i = end;
            else if (text[i] == '\\' && !style.Plain && ReadEscape(text, i, out var escaped) is var length and > 0)
            {
                Add(escaped);
                i += length;
            }
            else if (text[i] != '\r')
                Add(text[i]);
    }

    /// <summary>Answers with the place of the closing bracket, or with 0 when this is no tag, and therefore a part of the text.</summary>
    int ReadTag(string text, int start)
    {
        var end = text.IndexOf('>', start);
        if (end < 0)
            return 0;
        var content = text.AsSpan(start + 1, end - start - 1);
        // The game's icons stand beside a text, never in it. A letter from a backend can name one all the same, and is read without it.
        if (content.StartsWith("sprite"))
            return end;
        if (content.StartsWith("/"))
            return Close(content[1..]) ? end : 0;
        if (TextTag.Read(content, _style, Current(TextTagKind.Size)?.Value ?? 1) is not { } tag)
            return 0;
        if (tag.Kind == TextTagKind.Space)
            _lead += tag.Value;
        else
            _open.Add(tag);
        _changed = true;
        return end;
    }

    /// <summary>Ends the latest open tag of its kind, even if others were opened after it: tags may cross.</summary>
    bool Close(ReadOnlySpan<char> name)
    {
        if (TextTag.KindOf(name) is not { } kind)
            return false;
        var open = _open.FindLastIndex(tag => tag.Kind == kind);
        if (open >= 0)
            _open.RemoveAt(open);
        _changed = true;
        return true;
    }

    static int ReadEscape(string text, int start, out char escaped)
    {
        escaped = start + 1 < text.Length ? text[start + 1] : ' ';
        switch (escaped)
        {
            case 'n':
                escaped = '\n';
                return 1;
            case 't':
                escaped = '\t';
                return 1;
            case 'u' when start + 6 <= text.Length
                && ushort.TryParse(text.AsSpan(start + 2, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var code):
                escaped = (char)code;
                return 5;
            default:
                return 0;
        }
    }

    void Add(char character)
    {
        if (_changed)
        {
            _runs.Add(new(_characters.Count,
                Current(TextTagKind.Bold) is null ? _style.Font : _style.Font.Bolder,
                Current(TextTagKind.Size)?.Value ?? 1,
                Current(TextTagKind.Color)?.Color,
                Current(TextTagKind.Raise)?.Value ?? 0,
                Current(TextTagKind.Spacing)?.Value ?? 0,
                _lead,
                Current(TextTagKind.LineHeight)?.Value ?? _style.LineHeight));
            _lead = 0;
            _changed = false;
        }
        _characters.Add(Current(TextTagKind.Uppercase) is null ? character : Capitals.Of(character));
    }

    TextTag? Current(TextTagKind kind)
    {
        for (var i = _open.Count - 1; i >= 0; i--)
            if (_open[i].Kind == kind)
                return _open[i];
        return null;
    }
}
