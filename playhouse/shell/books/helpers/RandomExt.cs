namespace Playhouse.Shell;

public static class RandomExt
{
    /// <summary>A new array; the given one stays as it is.</summary>
    public static T[] RandomizeOrder<T>(T[] array) => array.ToArray().Shuffle();
}
