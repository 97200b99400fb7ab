using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Gameplay;

/// <summary>
/// Takes things for equal that have a number in common. Not for dictionaries and sets: their hash codes may differ all the same.
/// </summary>
public class ObjectIdentifierComparer : IEqualityComparer<IObjectIdentifier>
{
    public bool Equals(IObjectIdentifier? x, IObjectIdentifier? y) =>
        ReferenceEquals(x, y) || (x != null && y != null && x.Identifiers.Intersect(y.Identifiers).Any());

    public bool Equals(IObjectIdentifier? x, int singleIdentifier) => x?.Identifiers.Contains(singleIdentifier) == true;

    public int GetHashCode([DisallowNull] IObjectIdentifier obj) =>
        obj.Identifiers.Aggregate(17, static (hash, identifier) => unchecked(hash * 32 + identifier));
}
