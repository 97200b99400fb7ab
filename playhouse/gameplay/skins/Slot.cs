namespace Playhouse.Gameplay;

public sealed class Slot : ISlotBehaviour
{
    internal IObjectIdentifier _identifier = null!;

    /// <summary>Done whenever somebody has dressed the slot.</summary>
    internal IAction? _skinChangedAction;

    /// <summary>The object that shows what is in the slot.</summary>
    internal SceneObject _target = null!;

    public SceneObject GetSlot() => _target;

    public IObjectIdentifier GetIdentifier() => _identifier;

    public void DoSkinChangedAction() => _skinChangedAction?.DoAction();
}
