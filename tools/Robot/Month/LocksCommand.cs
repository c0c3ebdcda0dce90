namespace Robot;

/// <summary><c>locks [--days 3] [--seed 1]</c>: all that takes the screen from a new player, how long it keeps it, and how long he had it before.</summary>
static class LocksCommand
{
    public static int Run(string[] options)
    {
        var days = options.Option("--days", 3);
        using var chronicle = new Chronicle { HasScreenLog = true };
        var played = 0.0;
        foreach (var level in Playthrough.InTurn(LevelTarget.All, new FoundCrew(), options.Option("--seed", 1), chronicle))
            if ((played += level.Days) >= days)
                break;
        var (log, last) = (chronicle.Log!, 0.0);
        foreach (var turn in log.Turns.TakeWhile(turn => turn.Start / 60 < days * LevelTarget.VisitsADay * LevelTarget.VisitMinutes))
        {
            Console.WriteLine($"{Chronicle.DateOf(turn.Start / 60),-24} level {turn.Level}  his for {turn.Start - last,4:F0} s, then {turn.End - turn.Start,3:F0} s of {turn.Name}");
            last = turn.End;
        }
        return 0;
    }
}
