using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Which of up to 128 keys or buttons are down.</summary>
public struct Held<T> where T : unmanaged, Enum
{
    UInt128 _bits;

    public bool this[T key]
    {
        readonly get => (_bits & Bit(key)) != 0;
        set => _bits = value ? _bits | Bit(key) : _bits & ~Bit(key);
    }

    static UInt128 Bit(T key) => UInt128.One << Unsafe.As<T, byte>(ref key);
}
