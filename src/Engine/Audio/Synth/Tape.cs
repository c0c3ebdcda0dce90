using System.IO.MemoryMappedFiles;

namespace Engine;

/// <summary>
/// Samples of a recording in the making. They lie beside the game's own memory, and go back to the system at once: tidying up after a song
/// would cost frames.
/// </summary>
sealed unsafe class Tape : IDisposable
{
    readonly MemoryMappedFile _memory;
    readonly MemoryMappedViewAccessor _view;
    readonly float* _samples;

    public Tape(int length)
    {
        Length = length;
        _memory = MemoryMappedFile.CreateNew(null, Math.Max(1, length) * (long)sizeof(float));
        _view = _memory.CreateViewAccessor();
        byte* start = null;
        _view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        _samples = (float*)start;
    }

    public int Length { get; }

    public Span<float> Samples => _view.SafeMemoryMappedViewHandle.IsClosed ? throw new ObjectDisposedException(nameof(Tape)) : new(_samples, Length);

    public void Dispose()
    {
        _view.SafeMemoryMappedViewHandle.ReleasePointer();
        _view.Dispose();
        _memory.Dispose();
    }
}
