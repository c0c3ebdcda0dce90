using System.Reflection;

namespace Game.Tests;

public sealed class RemoteConfigTests : IDisposable
{
    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_value_that_the_game_names_has_a_default()
    {
        using var log = new ErrorLog();
        var remote = RemoteValues.With();
        foreach (var name in typeof(RemoteConfigNames).GetFields(BindingFlags.Public | BindingFlags.Static))
            remote.GetStringValue((string)name.GetRawConstantValue()!);
        remote.GetInvestorSettings();

        Assert.True(remote.ConfigUpdated.CurrentValue);
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_server_changes_values_and_sends_documents_and_its_mistakes_are_reported()
    {
        using var log = new ErrorLog();
        var remote = RemoteValues.With(
            (RemoteConfigNames.InvestorShowDuration, 7), (RemoteConfigNames.FirstInvestorIsFree, "perhaps"), ("document", new { List = new[] { 1.5 } }));

        Assert.Equal(7, remote.GetInvestorSettings().ShowDuration);
        Assert.Equal("""{"List":[1.5]}""", remote.GetStringValue("document"));
        Assert.Equal("", remote.GetFeatureFlagString("nothing"));
        Assert.Equal(0, remote.GetIntValue("nothing"));
        Assert.Equal(2, log.Errors.Count);
        Assert.Equal("Key not found! nothing", log.Errors[1]);
    }
}
