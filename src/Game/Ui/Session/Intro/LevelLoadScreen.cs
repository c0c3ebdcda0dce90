namespace Game;

/// <summary>A road sign that comes down and names the place where the player has arrived.</summary>
sealed partial class LevelLoadScreen : ModeledWindow<LevelPlan>
{
    /// <summary>Seconds until the sign begins to fade, and those that the fading takes.</summary>
    public const float ReadingTime = 2.4f, FadeOutDur = .4f;

    public override bool Temporary => true;

    /// <summary>Lets the sign come down. Ends when the player has had time to read it.</summary>
    public Task PlayAsync(CancellationToken token) => new Sequence(_sign)
        .Join(_shade.FadeTo(Shade, .3f).From(0))
        .Join(_sign.SlideYTo(-Hook, .55f).From(0).Ease(Ease.OutBackBy(1.1)))
        .Join(_hook.TurnTo(default, 1.6f).From(new(0, 0, 3)).Ease(Ease.OutElasticBy(1, .55)))
        .Insert(.45, _shield.ScaleTo(1, .35f).From(default).Ease(Ease.OutBack))
        .Interval(.9)
        .Wait(token);

    protected override void OnOpened()
    {
        base.OnOpened();
        _state.SetText($"state_{Model.Land.Name}");
        _name.SetText(Model.Id);
        _line.SetText(Model.Id + "_line");
        _group.Alpha = 1;
    }

    protected override Tween FadeOut() => _group.FadeTo(0, FadeOutDur).Ease(Ease.Linear);
}
