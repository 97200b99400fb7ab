namespace Playhouse.Gameplay;

/// <summary>A look: what a figure shows in each of its slots. A scene makes its own looks.</summary>
public class SkinData : Asset
{
    internal ISkinPartBehaviour[] _skinParts = [];
    internal IObjectIdentifier _skinIdentifier = null!;

    public IObjectIdentifier SkinIdentifier => _skinIdentifier;

    /// <summary>Null when the look has nothing for this slot.</summary>
    public ISkinPartBehaviour? GetSkinPart(IObjectIdentifier slotId) =>
        Array.Find(_skinParts, part => part.GetIdentifier().Matches(slotId));
}
