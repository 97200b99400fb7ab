namespace Playhouse.Gameplay;

/// <summary>A place on a figure that can show different things.</summary>
public interface ISlotBehaviour
{
    SceneObject GetSlot();

    IObjectIdentifier GetIdentifier();

    void DoSkinChangedAction();
}
