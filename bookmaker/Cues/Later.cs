namespace Bookmaker;

/// <summary>A value that is known only when everything in the book has its number.</summary>
internal sealed class Later(Func<object?> value)
{
    public object? Value => value();

    public static Later Id(Cue cue) => new(() => cue.Id);
}
