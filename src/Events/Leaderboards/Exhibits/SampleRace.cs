namespace Events;

/// <summary>A race with made-up drivers.</summary>
/// <param name="place">The player's place.</param>
/// <param name="seen">His place when he last looked.</param>
sealed class SampleRace(int drivers, int place, int seen, double factor = 1, int firstPlace = 1, string name = "June's Pumps") : ILeaderboard
{
    static readonly string[] Names =
    [
        "GasGiant", "LadyLugnut", "MabelOnWheels", "Otto_Mobile", "AnitaBrake", "Phil_R_Up", "ScenicRuth", "DetourDave", "JerryCan", "TacoTuesday", "MotelMo",
        "Flat_Tyrell", "RhondaRoute", "SirHonksalot", "Diesel_Dan", "QueenOfDiesel", "PotholePete", "TwentyLettersInAName",
    ];

    static readonly string[] Countries = ["US", "DE", "MX", "FR", "", "JP", "IT", "CA"];

    public TimeSpan? TimeLeft => TimeSpan.FromHours(62);
    public int SeenPlace { get; set; } = seen;

    public IReadOnlyList<LeaderboardPrize> Prizes { get; } = GeneralLeaderboardBalanceConfig.Read().Prizes;
    public RaceLook Look => GeneralRace.RaceLook;

    public Task<Standings?> LoadAsync()
    {
        var rows = Enumerable.Range(1, drivers).Select(i => new Driver(i == place ? 1 : -i, i == place ? name : Names[(i - 1) % Names.Length],
            firstPlace + i - 1, Math.Round(1480 * Math.Pow(.95, i) / 10) * 10 * factor,
            new() { _avt = i == place ? "un1" : $"un{i * 7 % 35 + 1}", _ctr = Countries[i % Countries.Length] }) { IsMe = i == place }).ToArray();
        return Task.FromResult<Standings?>(drivers == 0 ? null : new(rows, rows[place - 1]));
    }

    public Task<EventProfile?> LoadBadgesAsync(Driver driver) => Task.FromResult<EventProfile?>(new() { _ids = [1, 12, 23, 41, 72] });

    public void ShowRules() { }
}
