using R3;

namespace Game;

/// <summary>Every worker has a thing or two on his mind, which a tap brings out while he stands still.</summary>
sealed class SPhrasesBubble : BaseSystem
{
    const int PhrasesCount = 18;
    const double Seconds = 4;

    readonly DialogueBubbleController _bubbles;
    readonly Queue<int> _phrases = [];
    IDisposable? _bubble;

    public SPhrasesBubble(Infos infos, Linker lifetime, DialogueBubbleController bubbles) : base(infos, lifetime)
    {
        _bubbles = bubbles;
        Follow<PushableCharacterInfo>(worker => worker.Pushing
            .Where(_ => worker.CharacterInfo.State.CurrentValue != CharacterState.Walking)
            .Subscribe(_ => Say(worker.CharacterInfo).Detach()).AddTo(worker.LifetimeDisposables));
    }

    /// <summary>Lets a worker say a phrase. Whoever spoke before falls silent.</summary>
    async Task Say(CharacterInfo worker)
    {
        _bubble?.Dispose();
        using var bubble = _bubble = _bubbles.Show(worker.DialoguePoint, new($"FunnyPhrase{NextPhrase()}") { Type = DialogueBubbleType.RandomDialogue });
        await Wait.Seconds(Seconds, Lifetime.Token);
    }

    /// <summary>The next phrase. None comes again before all others were heard.</summary>
    int NextPhrase()
    {
        if (_phrases.Count == 0)
        {
            var all = Enumerable.Range(0, PhrasesCount).ToList();
            all.Shuffle();
            all.ForEach(_phrases.Enqueue);
        }
        return _phrases.Dequeue();
    }
}
