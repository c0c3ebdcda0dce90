using System.Numerics;
using System.Text.Json;
using R3;

namespace Engine.Tests;

public sealed class RecordsTests
{
    enum Mood { Calm, Angry = 7 }

    class Saved
    {
        readonly int _visits = 3;
        public long Ticks = long.MaxValue;
        public int Visits => _visits;
    }

    sealed class Station : Saved
    {
        public int Level { get; private set; }
        readonly List<string> _managers = [];
        public Dictionary<Mood, int> Moods = new() { [Mood.Angry] = 1, [Mood.Calm] = 2 };
        public bool Renovated = true;
        public double Money = .1 + .2;
        public Vector3 Place = new(1, -2.5f, 0);
        public ReactiveProperty<float> Speed = new(1.5f);
        public ListWrapper<int[]> Grid = new([[1, 2], []]);
        [NotSaved] public int Cache = 9;
        [NotSaved] public int Runtime { get; set; } = 9;
        public event Action? Changed;

        public Station With(int level, params string[] managers)
        {
            Level = level;
            _managers.AddRange(managers);
            Changed?.Invoke();
            return this;
        }
    }

    const string StationText =
        """{"_visits":3,"Ticks":9223372036854775807,"Level":4,"_managers":["Bo \"\u00C9\" \\\n","\uD83D\uDE97 <b>&'+"]""" +
        ""","Moods":{"_keyValues":[7,0],"_keys":[7,0],"_values":[1,2]},"Renovated":true,"Money":0.30000000000000004""" +
        ""","Place":{"x":1,"y":-2.5,"z":0},"Speed":{"value":1.5},"Grid":{"List":[[1,2],[]]}}""";

    [Fact]
    public void Text_is_exact_and_reads_back()
    {
        var station = new Station().With(4, "Bo \"É\" \\\n", "🚗 <b>&'+");
        Assert.Equal(StationText, Records.ToText(station));

        var read = Records.FromText<Station>(StationText);
        Assert.Equal(StationText, Records.ToText(read));
        Assert.Equal(station.Money, read.Money);
    }

    [Fact]
    public void Filling_keeps_what_the_text_lacks_and_replaces_lists()
    {
        var station = new Station().With(4, "Bo");
        var speeds = new List<float>();
        station.Speed.Subscribe(speeds.Add);

        Records.Fill(station, """{"_managers":["Al"],"Unknown":{"a":[1]},"Speed":{"value":2},"Moods":{"_keys":[7,0,7],"_values":[5]},"Grid":null}""");

        Assert.Equal(StationText
            .Replace("""["Bo \"\u00C9\" \\\n","\uD83D\uDE97 <b>&'+"]""", """["Al"]""")
            .Replace("""[7,0],"_values":[1,2]""", """[7,0],"_values":[0,0]""")
            .Replace("""{"value":1.5}""", """{"value":2}"""), Records.ToText(station));
        Assert.Equal([1.5f, 2], speeds);
    }

    sealed class Chain
    {
        public string Name { get; init; }
        public List<int> Numbers { get; init; }
        public Saved Part { get; init; }
        public Chain? Next { get; init; }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("""{"Name":null,"Numbers":null,"Part":null}""")]
    public void Nothing_is_null_but_the_end_of_a_chain(string text)
    {
        const string blank = """{"Name":"","Numbers":[],"Part":{"_visits":3,"Ticks":9223372036854775807},"Next":null}""";
        Assert.Equal(blank, Records.ToText(new Chain()));

        var chain = Records.FromText<Chain>(text);
        Assert.Equal(("", 0, long.MaxValue, null), (chain.Name, chain.Numbers.Count, chain.Part.Ticks, chain.Next));
    }

    [RecordKind("boost", typeof(Boost))]
    [RecordKind("unlock", typeof(Unlock))]
    abstract class Upgrade
    {
        public int Price = 1;
    }

    sealed class Boost : Upgrade
    {
        public float By = 2;
    }

    sealed class Unlock : Upgrade;

    sealed class Stranger : Upgrade;

    [Fact]
    public void Kinds_carry_a_tag_and_unknown_ones_are_dropped()
    {
        const string text = """{"List":[{"_kind":"unlock","Price":1},{"_kind":"boost","Price":1,"By":2}]}""";
        Assert.Equal(text, Records.ToText(new ListWrapper<Upgrade>([new Unlock(), new Boost()])));
        Assert.Throws<NotSupportedException>(() => Records.ToText(new ListWrapper<Upgrade>([new Stranger()])));

        var upgrades = Records.FromText<ListWrapper<Upgrade>>(text.Replace("unlock", "renamed")).List;
        Assert.Equal(2, Assert.IsType<Boost>(Assert.Single(upgrades)).By);
    }

    [Theory]
    [InlineData("{\"Level\":4")]
    [InlineData("garbage")]
    [InlineData("[1]")]
    [InlineData("""{"Level":"four"}""")]
    [InlineData("""{"Level":4.5}""")]
    [InlineData("""{"Level":5000000000}""")]
    public void Unreadable_text_is_an_error(string text) =>
        Assert.ThrowsAny<JsonException>(() => Records.FromText<Station>(text));

    [Fact]
    public void A_number_beyond_all_others_can_be_saved_again() =>
        Assert.Equal(double.MaxValue, Records.FromText<Station>(Records.ToText(Records.FromText<Station>("""{"Money":1e999}"""))).Money);

    [Theory]
    [InlineData(double.NaN)]
    [InlineData(double.PositiveInfinity)]
    public void Only_finite_numbers_are_saved(double money) =>
        Assert.Throws<ArgumentException>(() => Records.ToText(new Station { Money = money }));
}
