namespace Playhouse.Gameplay;

internal static class IdentifierExtensions
{
    /// <summary>True if both have the same numbers in the same order.</summary>
    public static bool Matches(this IObjectIdentifier one, IObjectIdentifier other) => one.Identifiers.SequenceEqual(other.Identifiers);
}
