namespace Engine;

/// <summary>
/// The machine around the game. This one, for games without a window, keeps everything to itself: its clipboard is its own,
/// and links are only noted.
/// </summary>
public class Host
{
    readonly List<string> _opened = [];

    /// <summary>What was to be opened in other programs, the latest last.</summary>
    public IReadOnlyList<string> Opened => _opened;

    public virtual string Clipboard { get; set; } = "";

    /// <summary>A random name for this machine, which tells nothing about it.</summary>
    public virtual string DeviceId { get; } = Guid.NewGuid().ToString("N");

    /// <summary>Keeps the player's files; none if the game is to leave no trace.</summary>
    public virtual DataFolder? Data => null;

    /// <summary>Keeps what takes long to make and can be made anew; none if there is no such place.</summary>
    public virtual DataFolder? Cache => null;

    /// <summary>Whether other machines can be reached at all.</summary>
    public virtual bool HasNetwork => true;

    /// <summary>None where the desktop has no notifications.</summary>
    public virtual INotifier? Notifier => null;

    /// <summary>The code of the language that the player's system speaks, such as "de" or "zh-CN".</summary>
    public virtual string Language => "en";

    /// <summary>The code of the language in which the system writes numbers and dates. Some players read in another.</summary>
    protected virtual string Region => Language;

    /// <summary>The two letters of the country that the system is set to; empty when it doesn't tell.</summary>
    public string Country => Region.Split('-') is [_, .., { Length: 2 } country] ? country : "";

    /// <summary>The game's version, of three numbers.</summary>
    public string AppVersion { get; } = typeof(Host).Assembly.GetName().Version!.ToString(3);

    /// <summary>
    /// Opens a web address in the player's browser. Nothing else is opened: addresses come from servers, and the system would also start a
    /// program.
    /// </summary>
    /// <param name="arguments">Appended to the address, encoded.</param>
    public void OpenLink(string address, params ReadOnlySpan<(string Name, string Value)> arguments)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "https" or "http")
            Open(address + Query(arguments, address.Contains('?') ? '&' : '?'));
        else
            Logger.For<Host>().Error($"{address} is no page of the web");
    }

    /// <summary>Begins a mail in the player's mail program.</summary>
    public void WriteMail(string recipient, string subject = "", string body = "") =>
        Open("mailto:" + Uri.EscapeDataString(recipient).Replace("%40", "@") + Query([("subject", subject), ("body", body)], '?'));

    /// <summary>Not on the desktop: the window library reads gamepads, but can't drive their motors.</summary>
    public virtual bool CanRumble => false;

    /// <summary>Shakes the player's gamepad, where that can be done.</summary>
    /// <param name="heavy">Strength of the slow motor, from 0 to 1.</param>
    /// <param name="light">Of the quick one.</param>
    public virtual void Rumble(float heavy, float light, float seconds) { }

    protected virtual void Open(string link) => _opened.Add(link);

    static string Query(ReadOnlySpan<(string Name, string Value)> arguments, char separator)
    {
        var query = "";
        foreach (var (name, value) in arguments)
        {
            if (value == "")
                continue;
            query += $"{separator}{Uri.EscapeDataString(name)}={Uri.EscapeDataString(value)}";
            separator = '&';
        }
        return query;
    }
}
