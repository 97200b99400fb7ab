namespace Playhouse.Games.Boats;

/// <summary>A rubber toy that a finger draws lazily through the sea. It never comes on board.</summary>
public sealed class RubberToyDrag() : JointDrag(FreeOrder, JointFrequency)
{
    internal const int FreeOrder = -4;

    private const float JointFrequency = 1;

    protected override void OnStart()
    {
        ListenUntilDestroyed(Finish.onFinish, SetInActive);
        ListenUntilDestroyed(Island.onOpenAction, DisableObject);
        ListenUntilDestroyed(Island.onCloseAction, EnableObject);
    }

    public override void ResetParent()
    {
        if (parent is { } home)
            Transform.SetParent(home);
    }

    public void EnableObject() => SceneObject.Active = true;

    public void DisableObject() => SceneObject.Active = false;
}
