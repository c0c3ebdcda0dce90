using System.Globalization;

namespace OldSaves;

/// <summary>The fields of a reward of an old class, as texts. Where one is missing, the class's own default holds.</summary>
readonly struct OldFields(IReadOnlyDictionary<string, string> fields)
{
    public int Amount => checked((int)Math.Round(Number("_amount", 0)));
    public string PrettyAmount => Number("_amount", 0).ToPrettyString(showSmallWhenHundred: true);

    public string Text(string name, string usual) => fields.GetValueOrDefault(name, usual);
    public double Number(string name, int usual) => double.Parse(Text(name, $"{usual}"), CultureInfo.InvariantCulture);
    public bool Flag(string name, bool usual) => Text(name, $"{usual}") switch { "1" => true, "0" => false, var word => bool.Parse(word) };

    /// <summary>A member of an enumeration, by its name or its number.</summary>
    public T Member<T>(string name, T usual) where T : struct, Enum => Enum.Parse<T>(Text(name, $"{usual}"));

    /// <summary>The same for an enumeration that the game doesn't have any more.</summary>
    /// <param name="members">In the order of their numbers, from 0; the first is the usual one.</param>
    public RewardId Choice(string name, params (string Name, RewardId Id)[] members)
    {
        var text = Text(name, "0");
        return (int.TryParse(text, out var number) ? members[number] : members.Single(member => member.Name == text)).Id;
    }

    /// <summary>The source of a reward. As a number it means the usual source, because each class had numbers of its own, and those lists are lost.</summary>
    public RewardSource Source(string usual, string name = "_source") => Text(name, usual) switch
    {
        "" => RewardSource.None,
        var text => new(int.TryParse(text, out _) ? usual : text),
    };
}
