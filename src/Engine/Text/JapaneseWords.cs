namespace Engine;

/// <summary>
/// Finds where a line of Japanese may end. Words there begin with a kanji, katakana or a bracket, and end in the hiragana
/// of their endings and particles.
/// </summary>
static class JapaneseWords
{
    public const string NeverFirst = "”、。，．！？：；…—～〜・·）」』】》〉〕〗］｝ーゝ々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%)";
    public const string NeverLast = "“（「『【《〈〔〖［｛(";
    const string Closing = "”）」』】》〉〕〗］｝)";

    /// <summary>These join two kanji to one word, as in 切り株 and 立ち寄り先.</summary>
    const string Joints = "りちみきぎびしけ";

    enum Script
    {
        Hiragana,
        Katakana,
        Kanji,
        Latin,
        Other,
    }

    /// <param name="last">The letter before, which a tag may stand behind.</param>
    public static bool BeginAt(string text, int letter, int last)
    {
        var (before, first) = (text[last], text[letter]);
        if (NeverFirst.Contains(first) || NeverLast.Contains(before) || first == '*' || before == '*')
            return false;
        if (NeverLast.Contains(first))
            return true;
        var (ending, beginning) = (ScriptOf(before), ScriptOf(first));
        if (Closing.Contains(before))
            return beginning != Script.Hiragana;
        if (ending == Script.Other || IsPolite(text, letter))
            return true;
        if (IsPolite(text, last))
            return false;
        if (ending == Script.Hiragana)
            return before == 'を' || (beginning != Script.Hiragana && !(beginning == Script.Kanji && IsJoint(text, last)));
        return beginning != Script.Hiragana && beginning != ending && !char.IsDigit(before);
    }

    /// <summary>The お of お客様 and the ご of ご注意 belong to what follows.</summary>
    static bool IsPolite(string text, int letter) =>
        text[letter] is 'お' or 'ご' && letter + 1 < text.Length && ScriptOf(text[letter + 1]) == Script.Kanji;

    static bool IsJoint(string text, int letter) => Joints.Contains(text[letter]) && letter > 0 && ScriptOf(text[letter - 1]) == Script.Kanji;

    static Script ScriptOf(char letter) => letter switch
    {
        >= 'ぁ' and <= 'ゖ' => Script.Hiragana,
        >= 'ァ' and <= 'ー' => Script.Katakana,
        (>= '一' and <= '\u9FFF') or '々' or '〆' => Script.Kanji,
        '$' or '+' or '.' or ',' => Script.Latin,
        _ => char.IsLetterOrDigit(letter) ? Script.Latin : Script.Other,
    };
}
