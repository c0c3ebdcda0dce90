using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Talks to the objects of macOS about what the window library doesn't.</summary>
static unsafe partial class Cocoa
{
    const string Library = "/usr/lib/libobjc.dylib";

    /// <param name="argument">Only for messages that take one.</param>
    public static nint Send(nint to, string message, nint argument = 0) => Send(to, Name(message), argument);

    public static nint Name(string message) => RegisterName(message);

    /// <summary>Puts a method in the place of a class's own, which it answers with.</summary>
    public static delegate* unmanaged<nint, nint, nint, void> Replace(nint instance, nint message, delegate* unmanaged<nint, nint, nint, void> method) =>
        ReplaceMethod(ClassOf(instance), message, method, "v@:@");

    [LibraryImport(Library, EntryPoint = "objc_msgSend")]
    private static partial nint Send(nint to, nint message, nint argument);

    [LibraryImport(Library, EntryPoint = "object_getClass")]
    private static partial nint ClassOf(nint instance);

    [LibraryImport(Library, EntryPoint = "sel_registerName", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint RegisterName(string name);

    [LibraryImport(Library, EntryPoint = "class_replaceMethod", StringMarshalling = StringMarshalling.Utf8)]
    private static partial delegate* unmanaged<nint, nint, nint, void> ReplaceMethod(
        nint type, nint name, delegate* unmanaged<nint, nint, nint, void> method, string signature);
}
