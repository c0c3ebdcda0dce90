namespace Robot;

/// <summary><c>events [NAME...]</c>: plays a whole run of each event with a level of its own, and says at which hours its businesses opened.</summary>
public static class EventsCommand
{
    public static int Run(string[] names)
    {
        var targets = EventTarget.All.Where(target => names.Length == 0 || names.Contains(target.Name)).ToList();
        var failures = targets.Count == 0 ? 1 : 0;
        Console.WriteLine(EventRecord.Header);
        foreach (var record in targets.Select(EventRun.Play))
        {
            Console.WriteLine(record);
            failures += record.IsOnTime ? 0 : 1;
        }
        return failures == 0 ? 0 : 1;
    }
}
