using System.Reflection;
using System.Security;
using Tmds.DBus.Protocol;

namespace Engine;

/// <summary>The notifications of Linux desktops.</summary>
sealed class SessionBusNotifier(string address) : INotifier
{
    const string Service = "org.freedesktop.Notifications";

    /// <summary>None where there is no session bus.</summary>
    public static INotifier? Find() => OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DBUS_SESSION_BUS_ADDRESS") is { Length: > 0 } address
        ? new SessionBusNotifier(address)
        : null;

    public async Task Show(string title, string body)
    {
        using var bus = new DBusConnection(address);
        await bus.ConnectAsync();
        await bus.CallMethodAsync(Notify(bus, title, body));
    }

    static MessageBuffer Notify(DBusConnection bus, string title, string body)
    {
        const uint replacesNone = 0;
        const int asLongAsUsual = -1;
        using var writer = bus.GetMessageWriter();
        writer.WriteMethodCallHeader(Service, "/org/freedesktop/Notifications", Service, "Notify", "susssasa{sv}i");
        writer.WriteString(typeof(Host).Assembly.GetCustomAttribute<AssemblyProductAttribute>()!.Product);
        writer.WriteUInt32(replacesNone);
        writer.WriteString("");
        writer.WriteString(title);
        // The desktop reads markup in the body.
        writer.WriteString(SecurityElement.Escape(body));
        writer.WriteArray(Array.Empty<string>());
        writer.WriteDictionary(new Dictionary<string, VariantValue>());
        writer.WriteInt32(asLongAsUsual);
        return writer.CreateMessage();
    }
}
