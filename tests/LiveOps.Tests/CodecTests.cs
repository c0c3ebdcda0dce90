using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace LiveOps.Tests;

public class CodecTests
{
    public static readonly TheoryData<object, string> Layouts = new()
    {
        { new Arguments<int, int>(7, 3), "92 07 03" },
        { Nil.Default, "C0" },
        { new Arguments<Version, int, string?>(new(1, 0), 0, null), "93 A3 31 2E 30 00 C0" },
        { new ChestRewardItem { ChestType = ChestType.Rare, Count = 1 }, "92 0B 01" },
        { new ConstMoneyRewardItem { DoubleCount = 1 }, "91 CB 3F F0 00 00 00 00 00 00" },
        { new Vector2Byte(5, 200), "92 05 CC C8" },
        { new SpeedUpEventDto { IsForce = true }, "95 C0 00 C0 C3 C2" },
        { new EmptySettings(), "90" },
        { new Range<int>(3, 16), "92 03 10" },
        { new Range<TimeSpan>(TimeSpan.Zero, TimeSpan.FromTicks(200)), "92 00 CC C8" },
        { new UnifiedBalance(), "93 C0 C0 C0" },
        { new FilterGroup(), "9A C0 C0 C0 C0 C0 C0 C0 C0 C0 C0" },
        {
            new FloatFilter { Type = FilterType.GemBalance, Condition = FilterCondition.Less, Value = 2.5f },
            "95 28 03 CA 40 20 00 00 C0 C0"
        },
        { new StoreTransactionContainerDto(), "91 C0" },
        { new SegmentThreshold<SpendSegment>(SpendSegment.Minnow, 1), "92 0A CA 3F 80 00 00" },
        { new ClientBalanceRaw(), "DC 00 38" + string.Concat(Enumerable.Repeat(" C0", 56)) },
    };

    [Theory]
    [MemberData(nameof(Layouts))]
    public void Records_are_arrays_by_position(object record, string bytes) =>
        Assert.Equal(bytes, ToHex(MessagePackSerializer.Serialize(record.GetType(), record, BalanceSerializer.Options)));

    [Fact]
    public void A_union_writes_its_tag_in_five_bytes()
    {
        IRewardItem item = new ChestRewardItem { ChestType = ChestType.Rare, Count = 1 };
        Assert.Equal("92 D2 00 00 00 01 92 0B 01", ToHex(BalanceSerializer.Serialize(item)));
        Assert.Equal(item, BalanceSerializer.Deserialize<IRewardItem>(BalanceSerializer.Serialize(item)));
    }

    [Theory]
    [InlineData("91 92 92 01 92 0B 01 92 09 93 01 02 03", 2)]
    [InlineData("91 91 C0", 1)]
    public void An_item_of_an_unknown_kind_is_null_and_the_rest_is_read(string bytes, int count)
    {
        var reward = BalanceSerializer.Deserialize<Reward>(FromHex(bytes));
        Assert.Equal(count, reward.Items!.Count);
        Assert.Null(reward.Items[^1]);
    }

    [Fact]
    public void Records_of_older_and_newer_peers_are_read()
    {
        var shorter = BalanceSerializer.Deserialize<RewardItem>(FromHex("91 0A"));
        Assert.Equal((ItemType.Gem, 0), (shorter.Type, shorter.Count));
        var longer = BalanceSerializer.Deserialize<RewardItem>(FromHex("94 0A 05 81 01 02 A1 41"));
        Assert.Equal((ItemType.Gem, 5), (longer.Type, longer.Count));
        var empty = BalanceSerializer.Deserialize<UserExperimentContainerDto>(FromHex("92 C0 C0"));
        Assert.Empty(empty.Experiments);
        Assert.Empty(BalanceSerializer.Deserialize<ClientMailboxState>(FromHex("90")).ClaimedItems);
    }

    [Fact]
    public void Only_payloads_of_64_bytes_and_more_are_packed()
    {
        Assert.Equal(63, BalanceSerializer.Serialize(new string('a', 61)).Length);
        var packed = BalanceSerializer.Serialize(new string('a', 62));
        Assert.Equal(0xD4, packed[1]);
        Assert.Equal(98, packed[2]);
        Assert.Equal(new string('a', 62), BalanceSerializer.Deserialize<string>(packed));
    }

    public static readonly TheoryData<string, string> Hostile = new()
    {
        { "cut short", "92 0A" },
        { "a text for a number", "92 A1 41 01" },
        { "a number too large for its place", "92 CE 00 01 11 70 01" },
        { "a packed payload that claims two gigabytes", "92 C7 05 62 CE 7F FF FF FF C6 00 00 00 01 00" },
        { "nothing", "" },
    };

    [Theory]
    [MemberData(nameof(Hostile))]
    public void Broken_bytes_give_an_error(string what, string bytes)
    {
        var error = Assert.Throws<MessagePackSerializationException>(() => BalanceSerializer.Deserialize<RewardItem>(FromHex(bytes)));
        Assert.True(error.Message == "Failed to deserialize RewardItem", what);
    }

    [Theory]
    [InlineData("lists in lists", 1_000_000, 0x91, false)]
    [InlineData("as many empty letters as pass", 199_000, 0x90, true)]
    [InlineData("as many as unpack", 4_000_000, 0x90, false)]
    [InlineData("more than unpack", 20_000_000, 0x90, false)]
    public void No_message_takes_much_memory(string what, int count, byte value, bool isRead)
    {
        byte[] plain = [0xDD, .. BitConverter.GetBytes(count).Reverse(), .. Enumerable.Repeat(value, count)];
        var packed = MessagePackSerializer.Serialize(plain, BalanceSerializer.Options.WithResolver(CompositeResolver.Create(new Verbatim())));

        var before = GC.GetAllocatedBytesForCurrentThread();
        var error = Record.Exception(() => BalanceSerializer.Deserialize<List<MailboxItemDto>>(packed));
        var megabytes = (GC.GetAllocatedBytesForCurrentThread() - before) >> 20;
        Assert.True(megabytes < 32 && (isRead ? error is null : error is MessagePackSerializationException), $"{what}: {megabytes} MB, {error}");
    }

    [Fact]
    public void An_answer_without_a_time_is_never_sent()
    {
        Assert.ThrowsAny<Exception>(() => BalanceSerializer.Serialize(new ResponseDto()));
        var response = new ResponseDto
        {
            Timestamp = DateTime.UnixEpoch, Errors = [ResponseError.Duplicate], ForcedUserProfile = new() { Data = [1] },
        };
        var read = BalanceSerializer.Deserialize<ResponseDto>(BalanceSerializer.Serialize(response));
        Assert.Equal((DateTime.UnixEpoch, DateTimeKind.Utc), (read.Timestamp, read.Timestamp.Kind));
        Assert.True(read.HasError(ResponseError.Duplicate));
        Assert.Equal([1], read.ForcedUserProfile!.Data!);
    }

    [Fact]
    public void A_profile_survives_packing_and_half_of_it_is_refused()
    {
        var text = Enumerable.Range(0, 20_000).SelectMany(i => BitConverter.GetBytes(i * 7919)).ToArray();
        var packed = ProfileCompressor.Compress(text);
        Assert.Equal(text, ProfileCompressor.Decompress(packed));
        Assert.Throws<InvalidDataException>(() => ProfileCompressor.Decompress(packed.AsSpan(0, packed.Length / 2)));
        Assert.Throws<InvalidDataException>(() => ProfileCompressor.Decompress("not packed at all"u8));
    }

    static string ToHex(byte[] bytes) => BitConverter.ToString(bytes).Replace('-', ' ');

    static byte[] FromHex(string text) => Convert.FromHexString(text.Replace(" ", ""));

    [ExcludeFormatterFromSourceGeneratedResolver]
    internal sealed class Verbatim : IMessagePackFormatter<byte[]?>
    {
        public void Serialize(ref MessagePackWriter writer, byte[]? value, MessagePackSerializerOptions options) => writer.WriteRaw(value);

        public byte[] Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options) => throw new NotSupportedException();
    }
}
