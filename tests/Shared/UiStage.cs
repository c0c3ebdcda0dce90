namespace Game.Tests;

/// <summary>The windows of a level without the level.</summary>
sealed class UiStage : IDisposable
{
    readonly Scene _scene = new("level");

    public UiStage(Action<ScopeBuilder>? register = null)
    {
        Game.Input.Source = Hand;
        Services = Scope.Create(new(), services =>
        {
            services.Instance(Game).Instance(_scene).Single<MUI>();
            register?.Invoke(services);
        });
        _scene.Injector = Services;
        Game.Scenes.Add(_scene);
        Ui.Setup();
        Ui.UnlockClicks();
    }

    public Runtime Game { get; } = new();
    public Hand Hand { get; } = new();
    public Scope Services { get; }
    public MUI Ui => Services.Get<MUI>();

    public void Tap(Node node)
    {
        Hand.Press(Hand.PlaceOf(node.Rect));
        Game.Step();
        Hand.Release();
        Game.Step();
    }

    public void Dispose()
    {
        Services.Dispose();
        Game.Dispose();
    }
}
