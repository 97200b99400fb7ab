namespace Stage;

/// <summary>One of the kinds of things in a pack, each with names of its own.</summary>
/// <param name="Word">For messages.</param>
internal sealed record ContentKind<T>(string Word, Func<LoadedPack, NameTable<T>> Table) where T : class;
