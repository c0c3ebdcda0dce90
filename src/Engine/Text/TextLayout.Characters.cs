using System.Numerics;

namespace Engine;

partial class TextLayout
{
    int _shown = int.MaxValue;

    /// <summary>How many characters are drawn. The others keep their places, so that a text can be typed without moving.</summary>
    public int ShownCharacters
    {
        get => _shown;
        set
        {
            _quadsAreOld |= _shown != value;
            _shown = value;
        }
    }

    public TextCharacter Character(int index)
    {
        var glyph = FindGlyph(index);
        if (glyph.Face is null || (glyph.Character != index && char.IsWhiteSpace(_styled.Characters[index])))
            return new(glyph.Position, glyph.Position, glyph.Line, false);
        var ink = glyph.Face.Ink(glyph.Id);
        return new(
            glyph.Position + new Vector2(ink.Left, ink.Top) * glyph.Size,
            glyph.Position + new Vector2(ink.Right, ink.Bottom) * glyph.Size,
            glyph.Line, !ink.IsEmpty && index < ShownCharacters);
    }

    /// <summary>The glyph of a character, or that of the letters it was joined with.</summary>
    TextGlyph FindGlyph(int character)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)character, (uint)CharacterCount, nameof(character));
        TextGlyph best = default;
        foreach (var glyph in _glyphs)
            if (glyph.Character <= character && (glyph.Character > best.Character || best.Face is null))
                best = glyph;
        return best;
    }
}
