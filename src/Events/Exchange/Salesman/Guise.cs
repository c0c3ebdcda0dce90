using SkiaSharp;

namespace Events;

/// <summary>What the salesman wears in an event, and says there.</summary>
/// <param name="Word">What he takes, as it stands on his sign.</param>
/// <param name="Line">The key of his only line.</param>
/// <param name="Lining">Paints the inside of his coat, 340 wide and 1090 high.</param>
/// <param name="Dress">His hat, and what is under his nose.</param>
/// <param name="Heaven">The evening behind him, from above.</param>
public sealed record Guise(string Word, string Line, Finish Coat, Finish Cuffs, Finish Trim, Finish Back, Action<SKCanvas> Lining, Action<MeshBuilder> Dress, params IReadOnlyList<uint> Heaven);
