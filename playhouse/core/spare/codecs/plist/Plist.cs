namespace Playhouse.Core;

/// <summary>
/// Table trees as binary property lists, version "bplist00". An instance reads single objects by their numbers, of which a
/// negative one means the root.
/// </summary>
public sealed partial class Plist
{
    private const int SmallestSize = 33;

    /// <summary>Dates are seconds since then.</summary>
    internal static readonly DateTime FirstDate = new(2001, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    private readonly PlistObjects _objects;

    public Plist(byte[] data) => _objects = new PlistObjects(data);

    /// <summary>Leaves out what is null in tables and lists. Fails for kinds that property lists don't have.</summary>
    public static byte[] Encode(object? o) => new PlistWriter().Encode(o);

    /// <summary>Null for data that is too short for a property list. Fails where it leads out of itself, or in circles.</summary>
    public static object? Decode(byte[]? data) => data is { Length: >= SmallestSize } ? new Plist(data).Decode() : null;

    public object? Decode() => GetValue(-1);

    /// <summary>The object with a number, with all that it holds.</summary>
    public object? GetValue(int n) => new PlistTree(_objects).Value(n);

    /// <summary>Null when it is no table.</summary>
    public Table? GetHashtable(int n) => GetValue(n) as Table;

    /// <summary>Null when it is no list.</summary>
    public List<object?>? GetArrayList(int n) => GetValue(n) as List<object?>;

    /// <summary>Keys, and the numbers of their values. Null when it is no table.</summary>
    public KeyValue[]? GetDict(int n) => _objects.Table(n);

    /// <summary>The numbers of a list's items. Null when it is no list.</summary>
    public int[]? GetArray(int n) => _objects.List(n);

    /// <summary>A whole number; of a larger one only the lower 32 bits.</summary>
    public int GetInt(int n) => _objects.Plain(n) switch { int whole => whole, long whole => (int)whole, _ => 0 };

    public double GetNumber(int n) => _objects.Plain(n) switch { double real => real, int whole => whole, long whole => whole, _ => 0 };

    public bool GetBool(int n) => _objects.Plain(n) is true;

    public DateTime GetDate(int n) => _objects.Plain(n) is DateTime date ? date : default;

    public byte[]? GetData(int n) => _objects.Plain(n) as byte[];

    public string? GetString(int n) => _objects.Plain(n) as string;
}
