namespace Playhouse.Gameplay;

/// <summary>Tells a task which answer was chosen, and what it was brought to.</summary>
public sealed class CollidedIdentifierPair : VisualIdentifier
{
    public CollidedIdentifierPair(int id, int[] identifiers, int[] collidedObjectIdentifiers) : base(id, identifiers) =>
        CollidedObjectIdentifiers = collidedObjectIdentifiers;

    public IReadOnlyList<int> CollidedObjectIdentifiers { get; }
}
