namespace Robot;

/// <summary>What was new to a player, and when. Nothing counts twice.</summary>
public sealed class Diary
{
    readonly OrderedDictionary<string, double> _news = [];

    public void Note(double minute, string news) => _news.TryAdd(news, minute);

    /// <summary>Its minute; infinite for what never happened.</summary>
    public double When(string news) => _news.GetValueOrDefault(news, double.PositiveInfinity);

    /// <summary>A line for each of the first minutes.</summary>
    public IEnumerable<string> Read(int minutes) =>
        Enumerable.Range(0, minutes).Select(minute => $"{minute,5} min  {string.Join(", ", _news.Where(news => (int)news.Value == minute).Select(news => $"{news.Key} :{(int)(news.Value % 1 * 60):00}"))}");

    /// <summary>The most minutes without anything new, within the first ones.</summary>
    public double LongestLull(int minutes)
    {
        double[] moments = [0, .. _news.Values.Where(minute => minute < minutes), minutes];
        return moments.Zip(moments.Skip(1), (from, to) => to - from).Max();
    }
}
