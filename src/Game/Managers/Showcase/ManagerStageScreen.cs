namespace Game;

/// <summary>A window that is all <see cref="ManagerStage"/>.</summary>
public abstract class ManagerStageScreen<TModel> : ModeledWindow<TModel>
{
    const float FadeTime = .2f;

    Group _whole;

    public override bool IsFullScreen => true;
    public override float CoverDelay => FadeTime;
    public override bool Temporary => true;

    protected ManagerStage Stage { get; private set; }

    private protected override Button Anywhere => Stage.Tap;

    /// <summary>The stage with its headline, from which screens build their view.</summary>
    protected Node Frame(Kit kit, string title, params ReadOnlySpan<Node> parts)
    {
        Stage = kit.ManagerStage(title, parts);
        Stage.Tap.Clicked += OnTapped;
        _whole = Stage.Node.Add<Group>();
        return Stage;
    }

    protected virtual void OnTapped() => CloseByFade();

    protected override Tween FadeIn() => _whole.FadeTo(1, FadeTime).From(0).Unscaled();

    protected override Tween FadeOut()
    {
        Stage.CanContinue = false;
        return _whole.FadeTo(0, FadeTime).Unscaled();
    }
}
