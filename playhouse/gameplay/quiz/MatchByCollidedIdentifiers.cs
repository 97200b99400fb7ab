namespace Playhouse.Gameplay;

/// <summary>Passes an answer that was brought to something that shares a number with it.</summary>
public sealed class MatchByCollidedIdentifiers : TaskPurpose
{
    public override bool Passed(ITaskPurposeData data) =>
        data is CollidedIdentifierPair pair && pair.CollidedObjectIdentifiers.Intersect(pair.Identifiers).Any();
}
