namespace Robot;

/// <summary>Prints the first minutes of the game, and judges whether they are well spread.</summary>
static class FirstMinutesReport
{
    /// <summary>Minutes that a new player may be left without anything new.</summary>
    const double LongestLull = 2;

    /// <summary>Seconds that the player must have to himself between two lessons.</summary>
    const double ShortestBreath = 20;

    /// <summary>How many cars a player may have to serve before his first star, with one pump and nothing else to do.</summary>
    const int MostFirstCars = 6;

    /// <summary>The minute in which each thing is due, for a player who takes no presents.</summary>
    static readonly (string Entry, int Minute)[] Milestones =
    [
        ("GasStation 10", 2), ("the investor", 3), ("CarWash opens", 5), ("GasStation 30", 8), ("GasStation 45", 13), ("GasStation 50", 15),
        ("Toilet opens", 16), ("GasStation 80", 27), ("Toilet 100", 60),
    ];

    /// <summary>Prints the report. The result isn't 0 when nothing new comes for too long, or lessons follow too closely.</summary>
    public static int Print(Diary diary, int minutes)
    {
        foreach (var minute in diary.Read(minutes))
            Console.WriteLine(minute);
        var (lull, breath) = (diary.LongestLull(minutes), diary.ShortestBreath);
        var reached = Milestones.Select(milestone => $"{milestone.Entry} {diary.When(milestone.Entry):F1} ({milestone.Minute})");
        Console.WriteLine($"Minute (due): {string.Join(", ", reached)}");
        var cars = diary.CarsBetween("StartTutorial", "GasStation 10");
        Console.WriteLine($"Nothing new for {lull:F1} minutes at most; between two lessons {breath.Seconds:F0} s at least, before {breath.Before}; "
            + $"{cars} cars from the first lesson to the first star");
        return lull > LongestLull || breath.Seconds < ShortestBreath || cars > MostFirstCars ? 1 : 0;
    }
}
