using System.Security.Cryptography;
using System.Text;
using LiveOps;

namespace Game;

/// <summary>
/// Remembers the game that the backend has last got from this machine, or given to it. A save that is still the same at the next start has
/// nothing to lose: what was played on another machine may take its place unasked.
/// </summary>
public sealed class SentGame(Runtime game)
{
    /// <summary>On this machine only, and for each backend by itself.</summary>
    string _key = "SentGame";

    /// <summary>Times that change whenever anything is saved. A difference in them is no progress.</summary>
    public static readonly string[] Clocks = [PrefKeys.AllGameTime, PrefKeys.ExitFromLevelTime];

    double? _noted;

    /// <summary>Nothing was played here between that save and the start of this run.</summary>
    public bool IsUntouched { get; private set; }

    /// <summary>The player has touched nothing since that save. What businesses earn by themselves doesn't count: they earn it in his other game, too.</summary>
    public bool IsResting => Now - game.Pointers.Rest <= _noted;

    internal double Now => game.Clock.UnscaledTime;

    /// <summary>To be called before the start of a run writes anything.</summary>
    internal void Compare(IReadOnlyDictionary<string, string> saved, BackendAddress backend)
    {
        _key += backend.Mark;
        // The newest game there may be the one that doesn't open here. It mustn't come again unasked.
        if (FormerGame.IsBack)
            PrefsManager.Device.Delete(_key);
        IsUntouched = PrefsManager.Device.GetString(_key) == Describe(saved);
        _noted = IsUntouched ? Now : null;
    }

    /// <param name="moment">When these values were read.</param>
    internal void Note(IReadOnlyDictionary<string, string> saved, double moment)
    {
        _noted = moment;
        PrefsManager.Device.SetString(_key, Describe(saved));
        PrefsManager.Device.SaveInBackground();
    }

    static string Describe(IReadOnlyDictionary<string, string> saved)
    {
        var values = saved.Where(value => !Clocks.Contains(value.Key)).OrderBy(value => value.Key, StringComparer.Ordinal);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', values.Select(value => $"{value.Key}={value.Value}")))));
    }
}
