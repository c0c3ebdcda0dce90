namespace Events.Tests;

/// <summary>A desktop that has notifications.</summary>
sealed class Desk : Host, INotifier
{
    public override INotifier Notifier => this;
    Task INotifier.Show(string title, string body) => Task.CompletedTask;
}
