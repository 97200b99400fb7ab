namespace Playhouse.Gameplay;

/// <summary>What a look shows in one slot.</summary>
public interface ISkinPartBehaviour
{
    SceneObject GetSkinPart();

    /// <summary>The numbers of the slot that it belongs in.</summary>
    IObjectIdentifier GetIdentifier();
}
