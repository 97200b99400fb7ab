namespace Playhouse.Books;

/// <summary>Makes second ones of actions, which work on other nodes.</summary>
internal static class ActionCopy
{
    /// <summary>Whether it is told to do something to a node.</summary>
    public static bool WorksOn(this BaseAction action, Node node) => action.targetNode == node || action.targetNodes.Contains(node);

    /// <summary>Makes a new action one like another of the scene, but without relations and nodes.</summary>
    public static void TakeAfter(this BaseAction copy, BaseAction source)
    {
        copy.id = source.id;
        copy.player = source.player;
        copy.project = source.project;
        copy.scene = source.scene;
        copy.Initialize(source);
        copy.relations = [];
        copy.targetObjectId = -1;
        copy.targetObjectIds = null;
        copy.Prepare();
        copy.Awake();
    }
}
