using Engine;

namespace Game;

/// <summary>A sum on flags that jump up one after the other behind the glass of a till.</summary>
sealed class SumFlags(Kit kit) : Component
{
    const float Jump = .14f, Interval = .03f;

    /// <summary>Of the whole sum. Long ones get smaller flags.</summary>
    const float Room = 800, Widest = 126;

    public void Show(string text)
    {
        var size = Math.Min(Widest, Room / text.Length) / 1.06f;
        Node.Require<RowLayout>().Holding([.. text.Select(letter => Flag(letter, size))]);
        var jumps = new Sequence(this).Unscaled();
        foreach (var (i, flag) in Node.Children.Index())
            jumps.Insert(.08 + i * Interval, flag.Children[0].SlideYTo(0, Jump).From(-size * 1.6f).Ease(Ease.OutBackBy(1.2)));
    }

    Node Flag(char letter, float size)
    {
        var (width, height) = (letter == '.' ? size * .6f : size, size * 1.5f);
        var window = Node.Ui("flag").Sized(width, height).With(kit.Surface(Surfaces.Flag()).Fill()
            .With(kit.Value($"{letter}", Letters.Value(size * 1.2f, letter == '$' ? 0x1F8A36u : Inking.Ink)).Fill()));
        window.Add(new Mask());
        return window;
    }
}
