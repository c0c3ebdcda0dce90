namespace Robot;

/// <summary>What happened to a player, and when. Each thing is only noted the first time.</summary>
public sealed class Diary
{
    readonly OrderedDictionary<string, (double Minute, bool IsNews)> _entries = [];
    readonly List<(string Name, double OwnMinute)> _lessons = [];
    readonly List<double> _cars = [];

    /// <param name="isNews">Whether it changed what the player sees or can do, and not only numbers.</param>
    public void Note(double minute, string entry, bool isNews = true) => _entries.TryAdd(entry, (minute, isNews));

    /// <summary>Notes that a lesson or a scene has ended.</summary>
    /// <param name="ownMinute">The minute, counting only the time in which the player had the screen to himself.</param>
    public void NoteLesson(double minute, double ownMinute, string name)
    {
        if (_entries.TryAdd(name, (minute, true)))
            _lessons.Add((name, ownMinute));
    }

    public void NoteCar(double minute) => _cars.Add(minute);

    /// <summary>How many cars were served between two entries.</summary>
    public int CarsBetween(string from, string to) => _cars.Count(minute => minute > When(from) && minute <= When(to));

    /// <summary>The minute of an entry; infinite if it never happened.</summary>
    public double When(string entry) => _entries.TryGetValue(entry, out var noted) ? noted.Minute : double.PositiveInfinity;

    /// <summary>A line with the news for each of the first minutes.</summary>
    public IEnumerable<string> Read(int minutes) =>
        from minute in Enumerable.Range(0, minutes)
        let news = from entry in News where (int)entry.Minute == minute select $"{entry.Name} :{(int)(entry.Minute % 1 * 60):00}"
        select $"{minute,5} min  {string.Join(", ", news)}";

    /// <summary>The most minutes without anything new, within the first ones.</summary>
    public double LongestLull(int minutes)
    {
        double[] moments = [0, .. News.Select(entry => entry.Minute).Where(minute => minute < minutes), minutes];
        return moments.Zip(moments.Skip(1), (from, to) => to - from).Max();
    }

    /// <summary>The shortest time that the player had to himself between two lessons or scenes.</summary>
    public (double Seconds, string Before) ShortestBreath =>
        _lessons.Zip(_lessons.Skip(1), (one, next) => (60 * (next.OwnMinute - one.OwnMinute), next.Name)).Min();

    IEnumerable<(string Name, double Minute)> News => from entry in _entries where entry.Value.IsNews select (entry.Key, entry.Value.Minute);
}
