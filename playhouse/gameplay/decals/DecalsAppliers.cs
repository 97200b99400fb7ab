namespace Playhouse.Gameplay;

/// <summary>An applier with the numbers of the decals that it takes.</summary>
public readonly record struct DecalsAppliers(IObjectIdentifier Identifier, IDecalApplierBehaviour ApplierBehaviour);
