namespace Game;

/// <summary>A sum on flags that jump up one after the other behind the glass of a till.</summary>
sealed class SumFlags(Kit kit) : Component
{
    const float Jump = .14f, Interval = .03f;

    /// <summary>The width of the whole sum, and the widest flag. Longer sums get smaller flags.</summary>
    const float Room = 800, Widest = 126;

    public void Show(SafeDouble sum, LocalMoney money)
    {
        var text = money.Write(sum);
        var size = Math.Min(Widest, Room / text.Length) / 1.06f;
        Node.Require<RowLayout>().Holding([.. text.Select(letter =>
            Flag(letter == '.' ? size * .6f : size, size, kit.Value($"{letter}", Letters.Value(size * 1.2f, letter == '$' ? 0x1F8A36u : Inking.Ink)).Fill()))]);
        // A currency without a sign of its own, such as "$", shows its coin instead.
        if (money.Sign.Length == 0)
            Node.Add(Flag(size * 1.4f, size, kit.Icon(money.Coin, size * 1.2f)));
        var jumps = new Sequence(this).Unscaled();
        foreach (var (i, flag) in Node.Children.Index())
            jumps.Insert(.08 + i * Interval, flag.Children[0].SlideYTo(0, Jump).From(-size * 1.6f).Ease(Ease.OutBackBy(1.2)));
    }

    Node Flag(float width, float size, Node face)
    {
        var window = Node.Ui("flag").Sized(width, size * 1.5f).With(kit.Surface(Surfaces.Flag()).Fill().With(face));
        window.Add(new Mask());
        return window;
    }
}
