namespace Events;

/// <summary>A sky full of stars, drawn for a portrait window. A landscape window shows three of them side by side, so that the stars stay round.</summary>
static class Firmament
{
    const int Wide = 3;

    public static Node Of(Kit kit, Sprite sky)
    {
        var whole = Node.Ui("sky").Fill().With(kit.Surface(sky).Fill());
        whole.Add(new LyingScene(() => Node.Ui("wide").With([.. Enumerable.Range(0, Wide).Select(Part)])));
        return whole;

        Node Part(int number)
        {
            var part = kit.Surface(sky);
            (part.Rect.AnchorMin, part.Rect.AnchorMax, part.Rect.Offsets) = (new((float)number / Wide, 0), new((number + 1f) / Wide, 1), default);
            return part.Node;
        }
    }
}
