using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Zeroed room for a large piece of work. Unlike an array, it goes back to the system as soon as the work is done.</summary>
sealed unsafe class Scratch<T>(int length) : IDisposable where T : unmanaged
{
    readonly void* _start = NativeMemory.AllocZeroed((nuint)length, (nuint)sizeof(T));

    public Span<T> Span => new(_start, length);

    public void Dispose() => NativeMemory.Free(_start);
}
