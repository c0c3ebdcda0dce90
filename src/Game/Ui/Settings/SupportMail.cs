using System.Globalization;
using System.Runtime.InteropServices;
using LiveOps;

namespace Game;

/// <summary>The subjects of mails to the support.</summary>
public enum SupportButtonType { None, RecentPurchase, EventsOrTournament, IncorrectAccountData, Suggestion, GeneralBug, Other }

/// <summary>Provides an address of his own for a player with personal support.</summary>
public interface IPersonalSupport
{
    string? Address { get; }
}

/// <summary>Begins a mail to our support, with all that it would have to ask for.</summary>
public sealed class SupportMail(MRemoteConfig remote, FeatureStateRepository features, GameStats stats, IEnumerable<IPersonalSupport> personal, Runtime game)
{
    readonly IPersonalSupport? _personal = personal.Only();

    public static readonly IReadOnlyList<(SupportButtonType Type, string Label, Sprite Icon)> Subjects =
    [
        (SupportButtonType.RecentPurchase, "recent_purchase_supp", Icon.Money),
        (SupportButtonType.EventsOrTournament, "event_or_tournament_supp", Icon.Trophy),
        (SupportButtonType.IncorrectAccountData, "incorrect_account_supp", Icon.Person),
        (SupportButtonType.Suggestion, "suggestion_supp", Icon.Pencil),
        (SupportButtonType.GeneralBug, "general_bug_supp", Icon.Wrench),
        (SupportButtonType.Other, "other_issues", Icon.Mail),
    ];

    /// <summary>Facts about the player, the game and the machine. The names are keys of texts.</summary>
    /// <param name="timeInGame">In seconds. A resting game doesn't save it.</param>
    public IEnumerable<(string Name, string Value)> TellFacts(double timeInGame) => Tell(timeInGame.FormatTimeEV4Max2());

    /// <summary>The same as lines of text, with the saved time in game in seconds.</summary>
    public string PlayerInfo => string.Concat(Tell(TimeInGame.ToString("0.00", CultureInfo.InvariantCulture)).Select(fact => $"{fact.Name.Localized()} {fact.Value}\n"));

    static double TimeInGame => PrefsManager.GetFloat(PrefKeys.AllGameTime);

    IEnumerable<(string Name, string Value)> Tell(string timeInGame) =>
    [
        ("Player ID:", $"{PrefsManager.UserId}"),
        ("app_version", features.GetUserExperimentVersion(game.Host.AppVersion)),
        ("last_cloud_backup", LastBackup),
        ("time_in_game", timeInGame),
        ("levels_finished", $"{stats.LevelNumber}"),
        ("account_creation_date", PrefsManager.GetTime(PrefKeys.FirstSessionDateTime)?.ToString("yyyy.MM.dd") ?? "N/A".Localized()),
        ("game_balance_v", PrefsManager.GetString(PrefKeys.LastGameBalanceVersionKey)),
        ("level_balance_v", $"{PrefsManager.GetInt(PrefKeys.LevelBalanceVersionKey)}"),
        ("game_platform", RuntimeInformation.RuntimeIdentifier),
    ];

    /// <summary>When the player's game was last saved at the backend.</summary>
    static string LastBackup => PrefsManager.Device.GetString(PrefKeys.LastCloudTimestamp) is { Length: > 0 } time
        ? time.ParseToTime().ToString("HH:mm:ss yyyy.MM.dd", CultureInfo.InvariantCulture)
        : "N/A".Localized();

    /// <summary>Opens a mail about an error.</summary>
    public bool TryReport(string trouble) => TryOpen(SupportButtonType.GeneralBug, trouble);

    /// <returns>False if this build knows no address: then the mail is in the clipboard.</returns>
    public bool TryOpen(SupportButtonType type, string details = "")
    {
        var subject = type == SupportButtonType.Other ? "" : Subjects.Single(subject => subject.Type == type).Label.Localized();
        var body = $"{"Paste your message here.".Localized()}\n\n{PlayerInfo}{details}";
        if ((_personal?.Address ?? remote.GetStringValue(RemoteConfigNames.CompanyEmail)) is { Length: > 0 } address)
        {
            game.Host.WriteMail(address, subject, body);
            return true;
        }
        game.Host.Clipboard = $"{subject}\n\n{body}".TrimStart();
        return false;
    }
}
