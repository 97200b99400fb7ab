namespace Playhouse.Books;

/// <summary>Copies actions, so that the copies can work on other nodes.</summary>
internal static class ActionCloner
{
    /// <summary>Whether a node is one of the action's targets.</summary>
    public static bool WorksOn(this BaseAction action, Node node) => action.targetNode == node || action.targetNodes.Contains(node);

    /// <summary>A new action of the same kind. Null for kinds that can't be copied.</summary>
    public static BaseAction? MakeAnother(this BaseAction action) => action switch
    {
        ComponentAction => new ComponentAction(),
        ComponentInAction => new ComponentInAction(),
        ComponentOutAction => new ComponentOutAction(),
        ParticlesAction => new ParticlesAction(),
        TransformAction => new TransformAction(),
        HideShowAction => new HideShowAction(),
        SenderAction => new SenderAction(),
        TriggerAction => new TriggerAction(),
        TimelineAction => new TimelineAction(),
        AnimateAction => new AnimateAction(),
        HintAction => new HintAction(),
        TimerAction => new TimerAction(),
        RandomAction => new RandomAction(),
        TapAction => new TapAction(),
        SetParentAction => new SetParentAction(),
        ConditionAction => new ConditionAction(),
        TunnelAction => new TunnelAction(),
        DispatcherAction => new DispatcherAction(),
        AudioAction => new AudioAction(),
        DragAction => new DragAction(),
        _ => null,
    };

    /// <summary>Sets a new action up like another one of the scene, but without relations and target nodes.</summary>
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
