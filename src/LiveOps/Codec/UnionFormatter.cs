/*
 * Writes a value as an array of two, the tag and then the record, and reads it back by that tag.
 * The constructor builds a Member for each UnionAttribute on T and files it by tag for reading and
 * by record type for writing. The Member hands the body to the formatter that the options'
 * resolver has for the record.
 */
using System.Reflection;
using MessagePack;
using MessagePack.Formatters;

namespace LiveOps;

/// <summary>Writes a record behind its tag. A tag from a newer version reads as null, and the rest goes on.</summary>
sealed class UnionFormatter<T> : IMessagePackFormatter<T?> where T : class
{
    readonly Dictionary<int, IMember> _byTag = [];
    readonly Dictionary<Type, IMember> _byType = [];

    public UnionFormatter()
    {
        foreach (var union in typeof(T).GetCustomAttributes<UnionAttribute>(inherit: false))
        {
            // A nested type shares the type parameters of its outer type, so T comes first, then
            // the record.
            var member = typeof(Member<>).MakeGenericType(typeof(T), union.SubType);
            _byTag[union.Key] = _byType[union.SubType] = (IMember)Activator.CreateInstance(member, union.Key)!;
        }
    }

    public void Serialize(ref MessagePackWriter writer, T? value, MessagePackSerializerOptions options)
    {
        // The exact runtime type counts, so a record that T doesn't list is written as nil and
        // reads back as null.
        if (value is null || !_byType.TryGetValue(value.GetType(), out var member))
        {
            writer.WriteNil();
            return;
        }
        writer.WriteArrayHeader(2);
        writer.WriteInt32(member.Tag);
        member.Serialize(ref writer, value, options);
    }

    public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil())
            return null;
        if (reader.ReadArrayHeader() != 2)
            throw new InvalidOperationException($"Invalid Union data was detected. Type:global::{typeof(T).FullName}");
        // Throws when the nesting gets too deep. The decrement below must match it, or later
        // siblings would seem deeper than they are.
        options.Security.DepthStep(ref reader);
        T? value = null;
        // An unknown tag still has its body skipped, so the reader stands behind both elements,
        // ready for the next value.
        if (_byTag.TryGetValue(reader.ReadInt32(), out var member))
            value = member.Deserialize(ref reader, options);
        else
            reader.Skip();
        reader.Depth--;
        return value;
    }

    interface IMember
    {
        int Tag { get; }
        void Serialize(ref MessagePackWriter writer, T value, MessagePackSerializerOptions options);
        T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options);
    }

    sealed class Member<TRecord>(int tag) : IMember where TRecord : T
    {
        public int Tag => tag;

        public void Serialize(ref MessagePackWriter writer, T value, MessagePackSerializerOptions options) =>
            options.Resolver.GetFormatterWithVerify<TRecord>().Serialize(ref writer, (TRecord)value, options);

        public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
            options.Resolver.GetFormatterWithVerify<TRecord>().Deserialize(ref reader, options);
    }
}
