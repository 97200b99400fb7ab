/*
 * Picks the buffer's fitting Write by the type of the elements, then writes them one by one. No
 * count is written, so a reader must know it from elsewhere. Without a buffer the type isn't even
 * looked at. A List of a class that implements ISerializable matches no case and throws, as
 * ICollection isn't covariant.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Writes whole collections.</summary>
public static class Writer
{
    /// <returns>False without a buffer or a collection.</returns>
    public static bool Write<T>(IWriter? buffer, ICollection<T>? collection) => buffer != null && collection switch
    {
        null => false,
        ICollection<bool> values => WriteEach(values, buffer.Write),
        ICollection<char> values => WriteEach(values, buffer.Write),
        ICollection<string> values => WriteEach(values, buffer.Write),
        ICollection<byte> values => WriteEach(values, buffer.Write),
        ICollection<int> values => WriteEach(values, buffer.Write),
        ICollection<float> values => WriteEach(values, buffer.Write),
        ICollection<ISerializable> values => WriteEach(values, value => value.Serialize(buffer)),
        _ => throw new NotImplementedException("Error. Serialization. Collection is trying to write unsupported type!"),
    };

    /// <summary>
    /// An empty collection writes nothing and gives true.
    /// </summary>
    private static bool WriteEach<T>(ICollection<T> collection, Func<T, bool> write)
    {
        foreach (var value in collection)
            write(value);
        return true;
    }
}
