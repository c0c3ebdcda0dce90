namespace Engine;

/// <summary>
/// Finds where a line of Chinese may end: nearly anywhere, but not within a foreign name, a quoted word or a number and what
/// it counts, and not so that one letter alone is left for the last line.
/// </summary>
static class ChineseWords
{
    const string NeverFirst = JapaneseWords.NeverFirst + "’.,!?;:";
    const string NeverLast = JapaneseWords.NeverLast + "‘$+";
    const string Quotes = "“‘《「『";
    const string QuoteEnds = "”’》」』";

    /// <summary>These only ever end a word or a sentence.</summary>
    const string Endings = "们吗呢吧";

    /// <summary>Names are written by their sound, with letters that seldom stand side by side for anything else.</summary>
    const string NameLetters = "茱恩莉维克托兰薇安拉斯蒂康德萨布丽娜杰里特纳达洛蕾塔贝茜阿尔文嘉林亚历温顿乔梅格齐吉莱罗伊凯马诺西唐尼巴奥哈珀"
        + "华俄勒冈利福易盖约瑟芬姆伏戈迪普雷佐芙艾娅法茨瓦厄芮帕欧泊露比皮戴葛莎佩沃" + LightLetters;

    /// <summary>These belong to a name only where it goes on behind them: 加 to 加利福尼亚, but not to 克兰加油.</summary>
    const string LightLetters = "加内路那多";

    /// <param name="last">The letter before, which a tag may stand behind.</param>
    public static bool BeginAt(string text, int letter, int last)
    {
        var (before, first) = (text[last], text[letter]);
        return !NeverFirst.Contains(first) && !Endings.Contains(first) && !NeverLast.Contains(before) && first != '*' && before != '*'
            && !(IsAlphabetic(before) && IsAlphabetic(first)) && !(char.IsDigit(before) && first != ' ')
            && !IsWithinName(text, letter, before) && !IsQuoted(text, last) && !IsAlone(text, letter);
    }

    static bool IsAlphabetic(char letter) => char.IsLetterOrDigit(letter) && letter is < '\u2E80' or > '\u9FFF';

    static bool IsWithinName(string text, int letter, char before) => NameLetters.Contains(before) && NameLetters.Contains(text[letter])
        && (!LightLetters.Contains(text[letter]) || (letter + 1 < text.Length && NameLetters.Contains(text[letter + 1])));

    /// <summary>Longer quotations may break after their punctuation.</summary>
    static bool IsQuoted(string text, int last)
    {
        if (NeverFirst.Contains(text[last]))
            return false;
        while (last >= 0 && !Quotes.Contains(text[last]) && !QuoteEnds.Contains(text[last]))
            last--;
        return last >= 0 && Quotes.Contains(text[last]);
    }

    /// <summary>Whether only punctuation and tags follow in this paragraph.</summary>
    static bool IsAlone(string text, int letter)
    {
        for (var i = letter + 1; i < text.Length && text[i] != '\n'; i++)
            if (text[i] == '<' && text.IndexOf('>', i) is var end and >= 0)
                i = end;
            else if (!NeverFirst.Contains(text[i]))
                return false;
        return true;
    }
}
