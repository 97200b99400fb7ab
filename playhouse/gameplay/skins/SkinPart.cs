namespace Playhouse.Gameplay;

public sealed class SkinPart : ISkinPartBehaviour
{
    /// <summary>
    /// Carries the look, as <see cref="Template.MakeAsleep"/> brings it. It never wakes and belongs to no scene: it goes with the data
    /// that refers to it, and nobody has to destroy it.
    /// </summary>
    internal SceneObject _skinPart = null!;
    internal IObjectIdentifier _slotIdentifier = null!;

    public SceneObject GetSkinPart() => _skinPart;

    public IObjectIdentifier GetIdentifier() => _slotIdentifier;
}
