namespace LiveOps.Tests;

public class DocumentTests
{
    static readonly DateTime Now = new(2026, 3, 15, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public async Task The_documents_of_the_game_are_sound_and_their_events_never_run_out()
    {
        foreach (var now in new[] { Now, Now.AddYears(7) })
        {
            var documents = BalanceDocuments.Read(Folder, now);
            var events = documents.Balance.UnifiedBalance!.Event!.GetAllEvents();
            Assert.All(events.Where(item => item.HasSchedule), item => Assert.Contains(item.ScheduleItems!, run => run.StartDate > now));
            Assert.All(events, item => Assert.Equal(item.Id.GetDeterministicHashCode(), item.IdHash));

            var whole = BalanceSerializer.Deserialize<ClientBalanceRaw>(BalanceSerializer.Serialize(documents.Balance));
            var items = new ClientBalanceRaw();
            foreach (var item in ClientBalanceRaw.ItemNames) items.Load(item, (await documents.LoadAsync($"GameBalance/{item}"))!);
            Assert.Equal(BalanceSerializer.Serialize(whole), BalanceSerializer.Serialize(items));
        }
    }

    [Theory]
    [InlineData("""{ "Offers": [{ "Id": "a", "Group": "g", "OrFilters": [{}] }] }""", "a has no group")]
    [InlineData("""{ "OfferGroups": [{ "Id": "g", "MaxOffers": 1 }], "Offers": [{ "Id": "a", "Group": "g" }] }""", "a has no filter group")]
    [InlineData("""{ "OfferGroups": [{ "Id": "g", "MaxOffers": 1 }], "Offers": [{ "Id": "a", "Group": "g", "OrFilters": [{ "Integer": [{ "Type": "CountryCode" }] }] }] }""", "CountryCode cannot be asked")]
    [InlineData("""{ "Offerz": [] }""", "Offerz")]
    public void A_fault_is_named(string offers, string message)
    {
        var documents = new Dictionary<string, string> { ["VersionDetail"] = """{ "BalanceVersion": 1 }""", ["EventOffer"] = offers };
        Assert.Contains(message, Assert.Throws<InvalidDataException>(() => new BalanceDocuments(documents, Now)).Message);
    }

    static string Folder => Path.Combine(AppContext.BaseDirectory, "balance");
}
