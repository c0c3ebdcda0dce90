using System.Text;
using System.Text.RegularExpressions;

namespace Game;

/// <summary>Turns names and values into words.</summary>
public static partial class Wording
{
    /// <summary>Characters in a line of languages without spaces.</summary>
    const int AsianLine = 15;

    /// <summary>"GasStation" becomes "gas_station".</summary>
    public static string ToLowerCaseWithSeparator(this object name, char separator = '_')
    {
        var text = name.ToString() ?? "";
        var result = new StringBuilder(text.Length + 4);
        var isFirst = true;
        foreach (var letter in text)
        {
            if (char.IsUpper(letter) && !isFirst)
                result.Append(separator);
            isFirst &= !char.IsUpper(letter);
            result.Append(char.ToLowerInvariant(letter));
        }
        return result.ToString();
    }

    /// <summary>The multiplier of a manager: whole from a hundred on, with a decimal below, for "x5" would promise more than 4.5 pays.</summary>
    public static string AsManagerProfitStr(this float value) => value.AmountText(value < 100 ? 1 : 0);

    /// <summary>The short form of counts and factors: "3", "2.5", "1.5K".</summary>
    public static string AmountText(this double value, int decimals = 2) =>
        Math.Round(value, decimals, MidpointRounding.AwayFromZero) is var rounded && rounded >= 1000 ? rounded.ToPrettyString() : $"{rounded:0.#########}";

    /// <inheritdoc cref="AmountText(double, int)"/>
    public static string AmountText(this float value, int decimals = 2) => ((double)value).AmountText(decimals);

    /// <summary>Breaks a text into lines of about equal length, so that it fills a bubble well.</summary>
    public static string WrapString(this string text, int preferredLength = 20)
    {
        if (text.Length <= (Texts.Language is "ja" or "zh-CN" ? AsianLine : preferredLength))
            return text;
        var lineLength = text.Length / (text.Length / preferredLength + 1);
        var result = new StringBuilder(text.Length);
        var length = 0;
        foreach (var word in BlankOutsideTags().Split(text))
        {
            if (result.Length > 0)
            {
                var isFull = ++length > lineLength;
                result.Append(isFull ? '\n' : ' ');
                length = isFull ? 0 : length;
            }
            result.Append(word);
            length += Tag().Replace(word, "").Length;
        }
        var lines = result.ToString();
        return lines.Contains('\n') ? lines : Texts.Language switch
        {
            ['j', 'a', ..] => AsianLanguagesWrapper.WrapJapanese(lines, AsianLine),
            ['z', 'h', ..] => AsianLanguagesWrapper.WrapChinese(lines, AsianLine),
            _ => lines,
        };
    }

    [GeneratedRegex(" +(?![^<]*>)")]
    private static partial Regex BlankOutsideTags();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
