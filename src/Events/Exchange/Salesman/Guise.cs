using SkiaSharp;

namespace Events;

/// <summary>What the salesman wears and says in an event.</summary>
/// <param name="Word">What he takes, as it is written on his sign.</param>
/// <param name="Line">The text key of his only line.</param>
/// <param name="Lining">Paints the inside of his coat, 340 wide and 1090 high.</param>
/// <param name="Dress">Builds his hat, and the moustache or beard under his nose.</param>
/// <param name="Heaven">The colours of the sky behind him, from above.</param>
public sealed record Guise(string Word, string Line, Finish Coat, Finish Cuffs, Finish Trim, Finish Back, Action<SKCanvas> Lining, Action<MeshBuilder> Dress, params IReadOnlyList<uint> Heaven);
