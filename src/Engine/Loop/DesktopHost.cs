using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The player's own machine. Needs the window.</summary>
/// <param name="folder">Keeps the machine's name, apart from the save: it outlives a new start of the game.</param>
public sealed class DesktopHost(DataFolder folder) : Host
{
    const string DeviceIdFile = "device-id";

    static readonly Logger Log = Logger.For<DesktopHost>();

    public override string Clipboard
    {
        get
        {
            // The text is null when the clipboard is empty or holds a picture.
            unsafe
            {
                return Marshal.PtrToStringUTF8((nint)Raylib.GetClipboardText()) ?? "";
            }
        }
        set => Raylib.SetClipboardText(value);
    }

    public override string DeviceId { get; } = FindDeviceId(folder);
    public override DataFolder Data => folder;
    public override DataFolder Cache { get; } = folder.Folder("cache");
    public override string Language { get; } = SystemLanguage.Find();
    public override INotifier? Notifier { get; } = SessionBusNotifier.Find();

    /// <summary>A sandbox may forbid the question. Then there may be one.</summary>
    public override bool HasNetwork
    {
        get
        {
            try
            {
                return NetworkInterface.GetIsNetworkAvailable();
            }
            catch (NetworkInformationException)
            {
                return true;
            }
        }
    }

    protected override string Region { get; } = SystemLanguage.FindRegion();

    protected override void Open(string link)
    {
        base.Open(link);
        try
        {
            Process.Start(new ProcessStartInfo(link) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception exception)
        {
            Log.Error(exception, "No program opens " + link);
        }
    }

    static string FindDeviceId(DataFolder folder)
    {
        if (folder.ReadText(DeviceIdFile) is { Length: > 0 } known)
            return known;
        var made = Guid.NewGuid().ToString("N");
        folder.WriteText(DeviceIdFile, made);
        return made;
    }
}
