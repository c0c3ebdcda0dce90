namespace Game;

/// <summary>A commercial on the screen: its set, its camera, and all that happens, by the second.</summary>
sealed partial class Film(Commercial commercial, SoundLibrary sounds) : Component
{
    readonly Node _set = new("set");
    readonly AudioSource _sound = new();
    Sequence _story;
    Shot _shot;
    double _seconds;

    /// <summary>Ends with the film, or when the player closes it.</summary>
    /// <param name="isRewarded">The player would lose a reward by closing the film early, so he is asked first.</param>
    public async Task<AdResult> Watch(bool isRewarded, CancellationToken token)
    {
        var end = End();
        while (await Flow.Race(token, _ => end, _close.NextClick) == 1)
            if (!isRewarded || await IsLeft(token))
                return AdResult.ClosedEarly;
        return AdResult.Watched;

        async Task End() => await _story;
    }

    /// <summary>The film waits for the answer. The back key, which has asked, also takes the question back.</summary>
    async Task<bool> IsLeft(CancellationToken token)
    {
        var (question, stay, leave) = Ask(SecondsLeft);
        _story.Speed = 0;
        Node.Add(question);
        try
        {
            return await Flow.Race(token, stay.NextClick, leave.NextClick, _close.NextClick) == 1;
        }
        finally
        {
            question.Destroy();
            _story.Speed = 1;
        }
    }

    int SecondsLeft => (int)Math.Max(0, Math.Ceiling(Commercial.Length - _seconds));

    public Lighting Light { set => _view.Lighting = value; }

    /// <summary>Puts something on the set.</summary>
    public Node Place(Node thing, float x = 0, float z = 0, float turn = 0, float y = 0, float scale = 1)
    {
        thing.Transform.LocalPosition = new(x, y, z);
        thing.Transform.LocalRotation = Rotations.Yaw(turn);
        thing.Transform.LocalScale *= scale;
        _set.Add(thing);
        return thing;
    }

    public Node Place(Action<MeshBuilder> build)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return Place(new Node("props") { new MeshRenderer { Mesh = mesh.Build("props"), Material = SignPainter.Material } });
    }

    /// <summary>Clears the set for the next scene.</summary>
    public void Remove(double second, params IEnumerable<Node> things) => At(second, () =>
    {
        foreach (var thing in things)
            thing.ActiveSelf = false;
    });

    public void At(double second, Action action) => _story.Call(second, action);
    public void At(double second, Tween change) => _story.Insert(second, change);

    /// <summary>Changes something from 0 to 1, as long as it takes.</summary>
    public void During(double second, float seconds, Action<float> show) => At(second, Tween.Between(0, 1, seconds, show).Ease(Ease.Linear));

    /// <summary>The opening shot stands at once: a frame may be drawn before the story has made its first step.</summary>
    public void Look(double second, Shot shot)
    {
        if (second == 0)
            _shot = shot;
        At(second, () => _shot = shot);
    }

    public void Look(double second, Shot shot, float seconds)
    {
        var from = shot;
        At(second, () => from = _shot);
        At(second, Tween.Between(0, 1, seconds, t => _shot = Shot.Lerp(from, shot, t)).Ease(Ease.InOutSine));
    }

    public void Sound(double second, SoundRecipe recipe, float volume = 1) => At(second, () => Play(recipe, volume).Detach());

    async Task Play(SoundRecipe recipe, float volume)
    {
        if (Runtime.Current.Audio.IsHeard)
            _sound.PlayOnce(await sounds.GetAsync(recipe), volume);
    }

    protected override void OnCreate()
    {
        _story = new Sequence(this).Unscaled();
        Build(new());
        Node.Add(_sound);
        if (Runtime.Current.Audio.MusicVolume > 0)
            Sound(0, Songs.Jingle, .5f);
        commercial.Play(this);
        PlanSign();
        At(Commercial.Length, () => { });
    }

    /// <summary>After the story, so that a cut and its set change in the same frame.</summary>
    protected override void OnLateUpdate()
    {
        var aspect = _view.Rect.Width / _view.Rect.Height;
        (_view.Middle, _view.Yaw, _view.Pitch) = (_shot.Middle, _shot.Yaw, _shot.Pitch);
        _view.Width = _shot.Width * float.Lerp(1, Math.Max(1, aspect / Shot.Aspect), _shot.Aside);
        if (_story.Speed > 0)
            _seconds += Clock.UnscaledDelta;
        _timeLeft.Text = $"{SecondsLeft}";
    }
}
