namespace Playhouse.Core;

/// <summary>
/// The byte that tells what an array holds. Types that have a <see cref="BinMsgCode"/> as single values have the same here.
/// </summary>
internal static class BinMsgArrayCode
{
    public const int HighestRank = 4;

    /// <summary>An array of rank 2. Those of rank 3 and 4 follow.</summary>
    public const byte Rank2 = 33;
    public const byte Rank4 = 35;

    public const byte Queue = 39;
    public const byte Stack = 40;
    public const byte Texts = 48;

    /// <summary>
    /// The first of the codes without a meaning. They end with <see cref="LastReserved"/>, and queues and stacks lie among them.
    /// </summary>
    public const byte FirstReserved = 36;
    public const byte LastReserved = 47;

    /// <summary>Elements that are arrays of rank 1. Those of rank 2 to 4 follow.</summary>
    public const byte OfRank1 = 56;
    public const byte OfRank4 = 59;

    /// <summary>Elements of any other type, told by its names.</summary>
    public const byte Named = 31;
    public const byte NamedToo = 32;

    // The runtime never forgets a type of arrays, so a message must not make up ever more of them.
    private const int Deepest = 4;

    // The first code of a type is the one to write.
    private static readonly (byte Code, Type Type)[] _elements =
    [
        (0, typeof(object)), (BinMsgCode.True, typeof(bool)), (BinMsgCode.Byte, typeof(byte)), (BinMsgCode.Char, typeof(char)),
        (BinMsgCode.Short, typeof(short)), (BinMsgCode.UShort, typeof(ushort)),
        (BinMsgCode.Int, typeof(int)), (BinMsgCode.IntOf1, typeof(int)), (BinMsgCode.IntOf2, typeof(int)),
        (BinMsgCode.UInt, typeof(uint)), (BinMsgCode.UIntOf2, typeof(uint)),
        (BinMsgCode.Long, typeof(long)), (BinMsgCode.ULong, typeof(ulong)),
        (BinMsgCode.Float, typeof(float)), (BinMsgCode.Double, typeof(double)), (BinMsgCode.Date, typeof(DateTime)),
        (BinMsgCode.Vector2, typeof(Vector2)), (BinMsgCode.Vector3, typeof(Vector3)), (BinMsgCode.Vector4, typeof(Vector4)),
        (BinMsgCode.Color, typeof(Color)), (BinMsgCode.Color32, typeof(Color32)), (BinMsgCode.Rect, typeof(Rect)),
        (BinMsgCode.Spatial, typeof(Bounds)), (BinMsgCode.Spatial, typeof(Quaternion)),
        (Texts, typeof(string)), (49, typeof(Table)), (52, typeof(List<object>)), (60, typeof(Queue<object>)), (61, typeof(Stack<object>)),
    ];

    /// <summary>Null for a code that stands for no type.</summary>
    public static Type? TypeOf(byte code) => Array.Find(_elements, e => e.Code == code).Type;

    public static byte CodeOf(Type type)
    {
        if (type.IsArray && type.GetArrayRank() <= HighestRank)
            return (byte)(OfRank1 + type.GetArrayRank() - 1);
        var (code, found) = Array.Find(_elements, e => e.Type == type);
        return found == null ? Named : code;
    }

    /// <param name="depth">How many arrays lie around the type.</param>
    public static void CheckDepth(int depth)
    {
        if (depth > Deepest)
            throw new ArgumentOutOfRangeException(null, $"Arrays lie in each other more than {Deepest} deep");
    }
}
