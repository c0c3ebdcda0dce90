namespace Engine;

partial class Tween
{
    /// <summary>Changes any value of the kinds float, double, int, vector, colour and rotation.</summary>
    /// <param name="target">Whose value it is.</param>
    public static Tween<T> To<T>(object? target, Func<T> get, Action<T> set, T end, float duration) =>
        new(target, get, set, end, duration);

    /// <summary>Calls back with a number on its way between two others.</summary>
    public static Tween<float> Between(float start, float end, float duration, Action<float> set, object? target = null) =>
        new Tween<float>(target, () => start, set, end, duration);

    /// <summary>Changes nothing, and is over after a while.</summary>
    public static Tween Timer(double seconds) => new Pause(seconds);

    public static Tween After(double seconds, Action call) => Timer(seconds).OnComplete(call);

    sealed class Pause : Tween
    {
        public Pause(double seconds) : base(null) => Round = Ticks.FromSeconds(seconds);

        private protected override void Apply(long time, bool isSilent) { }
    }
}
