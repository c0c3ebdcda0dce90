using MessagePack;
using MessagePack.Formatters;

namespace LiveOps;

/// <summary>A whole message whose values were counted before any was made: one byte can stand for a record that takes a hundred.</summary>
[MessagePackFormatter(typeof(CountedFormatter<>))]
readonly record struct Counted<T>(T Value);

sealed class CountedFormatter<T> : IMessagePackFormatter<Counted<T>>
{
    /// <summary>Many times what the whole balance has.</summary>
    const int MaxValues = 200_000;

    public void Serialize(ref MessagePackWriter writer, Counted<T> message, MessagePackSerializerOptions options) =>
        options.Resolver.GetFormatterWithVerify<T>().Serialize(ref writer, message.Value, options);

    public Counted<T> Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var scout = reader.CreatePeekReader();
        for (long seen = 0, announced = 1; seen < announced; seen++)
        {
            if (scout.NextMessagePackType == MessagePackType.Array)
                announced += scout.ReadArrayHeader();
            else if (scout.NextMessagePackType == MessagePackType.Map)
                announced += 2L * scout.ReadMapHeader();
            else
                scout.Skip();
            if (announced > MaxValues)
                throw new InvalidDataException($"The message has more than {MaxValues} values");
        }
        return new(options.Resolver.GetFormatterWithVerify<T>().Deserialize(ref reader, options));
    }
}
