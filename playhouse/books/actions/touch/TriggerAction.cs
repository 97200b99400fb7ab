/*
 * Listens to the trigger events of the target node's mesh and invokes the "Enter" or "Exit"
 * relations for a listed node whose scene object owns the other collider. Start subscribes and
 * raises the collider counts of the nodes involved; StopPlaying undoes both, and isActive keeps
 * the two paired.
 */
namespace Playhouse.Books;

/// <summary>Tells when its target node meets one of its other nodes, and when they part.</summary>
public sealed class TriggerAction : BaseAction
{
    internal bool isActive;

    public override void Start()
    {
        base.Start();
        if (isActive || targetNodes.Length == 0 || targetNode.Alive()?.meshComponent is not { } mesh)
            return;
        isActive = true;
        mesh.triggerBegan += Enter;
        mesh.triggerEnded += Exit;
        CountUsers(1);
    }

    public override void StopPlaying()
    {
        if (!isActive)
            return;
        isActive = false;
        targetNode.Alive()?.meshComponent?.triggerBegan -= Enter;
        targetNode.Alive()?.meshComponent?.triggerEnded -= Exit;
        CountUsers(-1);
    }

    private void CountUsers(int more)
    {
        targetNode.Alive()?.meshComponent?.ColliderReferenceCount += more;
        foreach (var node in targetNodes)
            node.Alive()?.meshComponent?.ColliderReferenceCount += more;
    }

    private void Enter(Collider other) => Tell("Enter", other);

    private void Exit(Collider other) => Tell("Exit", other);

    private void Tell(string exit, Collider other)
    {
        // isActive is read again for each node, so that no further relations run once one of them
        // has stopped this action.
        foreach (var node in targetNodes)
            if (isActive && node.Alive()?.SceneObject == other.SceneObject)
                InvokeRelations(exit);
    }
}
