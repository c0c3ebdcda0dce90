namespace Engine.Tests;

public sealed class JsonTests
{
    sealed class Offer
    {
        public DayOfWeek Day = DayOfWeek.Monday;
        public List<int> Prices = [1, 2];
        public Offer? Next = null;
        public string Title { get; set; } = "Sale";
    }

    [Fact]
    public void Documents_name_enumerations_and_replace_lists()
    {
        var offer = Json.FromText<Offer>("""{ "Day": "Friday", "Prices": [7], "Next": { "Prices": [] }, /* soon */ }""");

        Assert.Equal("""{"Title":"Sale","Day":"Friday","Prices":[7],"Next":{"Title":"Sale","Day":"Monday","Prices":[],"Next":null}}""",
            Json.ToText(offer));
    }
}
