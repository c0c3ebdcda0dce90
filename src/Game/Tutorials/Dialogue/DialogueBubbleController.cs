namespace Game;

/// <summary>Puts bubbles over the heads of those who speak in the level, one for each speaker.</summary>
public sealed class DialogueBubbleController(MUI ui, MCamera camera)
{
    readonly List<DialogueBubble> _bubbles = [];
    Node? _layer;

    public IEnumerable<DialogueBubble> Shown => _bubbles.Where(bubble => bubble.IsShown);

    public bool CanShowBubble(DialogueBubbleType type) =>
        type != DialogueBubbleType.RandomDialogue || Shown.All(bubble => bubble.Content.Type != DialogueBubbleType.Tutorial);

    /// <summary>The bubble stays until it is disposed, or until the speaker says something else.</summary>
    /// <param name="speaker">What the bubble's tip stands on.</param>
    /// <returns>Null if something that matters more is being said.</returns>
    public DialogueBubble? Show(Transform speaker, BubbleContent content)
    {
        _bubbles.RemoveAll(bubble => !bubble.IsShown);
        var current = _bubbles.Find(bubble => bubble.Speaker == speaker);
        if (current?.Content.Priority > content.Priority || !CanShowBubble(content.Type))
            return null;
        current?.Dispose();
        var bubble = DialogueBubble.Over(speaker, camera.WorldCamera, content);
        _bubbles.Add(bubble);
        (_layer ??= Layer()).Add(bubble.Node);
        return bubble;
    }

    /// <summary>Says the text of a key for some seconds. Cancelling takes the bubble away.</summary>
    public async Task SayAsync(Transform speaker, string key, double seconds, CancellationToken token)
    {
        using var bubble = Show(speaker, new(key));
        await Wait.Seconds(seconds, token);
    }

    /// <summary>Says the text of a key for as long as it takes to read it, in any language.</summary>
    public Task SayAsync(Transform speaker, string key, CancellationToken token) => SayAsync(speaker, key, key.Localized().ReadingTime(), token);

    public void FreeAll()
    {
        foreach (var bubble in _bubbles)
            bubble.Dispose();
    }

    /// <summary>The layer for bubbles, over the level and below all windows.</summary>
    Node Layer()
    {
        var layer = Node.Ui("bubbles").Fill();
        ui.Canvas.Node.Add(layer);
        layer.SiblingIndex = ui.WorldZone.Node.SiblingIndex + 1;
        return layer;
    }
}
