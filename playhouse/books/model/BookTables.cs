namespace Playhouse.Books;

/// <summary>Reads lists of a book's data, which come as plain lists or as arrays of one kind.</summary>
internal static class BookTables
{
    /// <summary>Null for what is no list. Entries of another type are left out.</summary>
    public static T[]? GetArray<T>(this Table data, string key) => ToArray<T>(data[key]);

    /// <inheritdoc cref="GetArray{T}"/>
    public static T[]? ToArray<T>(object? value) => value switch
    {
        T[] array => array,
        List<object?> list => [.. list.OfType<T>()],
        _ => null,
    };

    /// <summary>The tables of a list, without other entries; empty when there is none.</summary>
    public static IEnumerable<Table> GetTables(this Table data, string key) =>
        data[key] is List<object?> list ? list.OfType<Table>() : [];

    public static Table? GetTable(this Table data, string key) => data[key] as Table;

    /// <summary>0 when it has none, or one that is no number: it is there all the same, and nobody refers to it.</summary>
    public static int GetId(this Table record) => record["id"] is int or float or double ? record.GetInt("id", 0) : 0;

    /// <summary>A text, or the one for a language out of a table, whose usual one is called "default".</summary>
    /// <param name="takesEmpty">Whether an empty text of the language counts.</param>
    public static string? GetLocalized(this Table data, string key, string locale, bool takesEmpty) => data[key] switch
    {
        string text => text,
        Table texts when texts[locale] is string own && (takesEmpty || own != "") => own,
        Table texts => texts["default"] as string,
        _ => null,
    };
}
