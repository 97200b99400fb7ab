namespace Playhouse.Gameplay;

/// <summary>The shuffles are no extension methods, as the core has those.</summary>
public static class ArrayExtension
{
    /// <summary>All that have this second index.</summary>
    public static T[] GetColumn<T>(this T[,] matrix, int columnNumber) =>
        [.. Enumerable.Range(0, matrix.GetLength(0)).Select(row => matrix[row, columnNumber])];

    /// <summary>All that have this first index.</summary>
    public static T[] GetRow<T>(this T[,] matrix, int rowNumber) =>
        [.. Enumerable.Range(0, matrix.GetLength(1)).Select(column => matrix[rowNumber, column])];

    /// <summary>In place; the list itself comes back.</summary>
    public static IList<T> Shuffle<T>(IList<T> array)
    {
        Chance.Shuffle(array);
        return array;
    }

    /// <summary>In place; the array itself comes back.</summary>
    public static T[] Shuffle<T>(T[] array)
    {
        Chance.Shuffle(array);
        return array;
    }
}
