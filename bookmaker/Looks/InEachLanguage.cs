namespace Bookmaker;

/// <summary>Something that may differ between the languages of a book.</summary>
/// <param name="Usual">For the first language, and for all that have none of their own.</param>
internal sealed record InEachLanguage<T>(T Usual, IReadOnlyDictionary<string, T> Others)
{
    public static implicit operator InEachLanguage<T>(T same) => new(same, new Dictionary<string, T>());

    public IEnumerable<T> All => [Usual, .. Others.Values];

    /// <param name="language">As in "de"; null for the usual one.</param>
    public T In(string? language) => language != null && Others.TryGetValue(language, out var own) ? own : Usual;

    public InEachLanguage<TOther> Select<TOther>(Func<T, TOther> choose) =>
        new(choose(Usual), Others.ToDictionary(other => other.Key, other => choose(other.Value)));
}
