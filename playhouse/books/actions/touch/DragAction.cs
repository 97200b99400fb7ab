using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Its nodes can be carried. The first that is let go at the target stays and ends the action; any other goes home.</summary>
public class DragAction : BaseAction
{
    private const string Tag = "drag-and-drop";

    /// <summary>Lifts what is carried above its page.</summary>
    private const int CarriedOrder = 100;

    /// <summary>In the world.</summary>
    internal Vector3 targetVector;

    /// <summary>The diameter of the target.</summary>
    internal float minDistance = 1;

    /// <summary>The id of a node whose tap zone keeps the dragged nodes inside; -1 for none.</summary>
    internal int areaId = -1;

    internal TapZoneComponent? area;

    /// <summary>Where each node came from, in the world; null until the first start.</summary>
    internal Vector3[]? startPosition;

    internal Vector3[]? startLocalPosition;

    /// <summary>One for each node, null for those that show nothing; null while nothing can be carried.</summary>
    internal DragAndDrop?[]? dragAndDrops;

    private string OwnTag => $"{Tag}-{id}";

    protected override void ReadSettings(Table data)
    {
        targetVector = data.Get("target_vector", Vector3.Zero);
        minDistance = data.GetFloat("min_distance", 1);
        areaId = data.Get("area_object_id", -1);
    }

    /// <summary>Tells nobody: the exit "Start" means that something is picked up.</summary>
    public override void Start()
    {
        if (areaId >= 0)
            area = project.Find<Node>(areaId).Alive()?.tapZoneComponent;
        if (dragAndDrops != null || targetNodes.Length == 0)
            return;
        startPosition = Array.ConvertAll(targetNodes, static node => node.Alive()?.Transform.Position ?? default);
        startLocalPosition = Array.ConvertAll(targetNodes, static node => node.Alive()?.Transform.LocalPosition ?? default);
        dragAndDrops = [.. targetNodes.Select(MakeDraggable)];
    }

    public override void StopPlaying()
    {
        foreach (var node in targetNodes)
            TweenUI.Stop(node, OwnTag);
        foreach (var draggable in dragAndDrops ?? [])
            if (draggable.Alive() is { } left)
                LetGo(left);
        dragAndDrops = null;
        startPosition = startLocalPosition = null;
    }

    /// <summary>The first node that settles ends it for all: the others are at once where they were going.</summary>
    public override void Complete()
    {
        for (var i = 0; i < dragAndDrops?.Length; i++)
            if (dragAndDrops[i] is { } draggable && targetNodes[i].Alive() is { } node)
                Settle(node, draggable);
        base.Complete();
    }

    /// <summary>One of its nodes is picked up.</summary>
    public virtual void DragStart(DragAndDrop dragAndDrop, Node node)
    {
        TweenUI.Iterate(null, tween =>
        {
            if (tween is TweenUI.TweenVector3 && tween.transform == node.Transform)
                tween.Stop();
        });
        SetShiftOrder(node, CarriedOrder);
        InvokeRelations("Start");
    }

    /// <summary>Whether something let go here, in the world, is at the target.</summary>
    public virtual bool IsValidDropPosition(Vector3 position)
    {
        var way = position - targetVector;
        return (scene.type == Scene.Type.Scene3D ? way : way.WithZ(0)).Length <= minDistance / 2;
    }

    /// <summary>One of its nodes is let go.</summary>
    public virtual void DragComplete(DragAndDrop dragAndDrop, Node node, Vector3 startPosition, Vector3 currentPosition)
    {
        if (IsValidDropPosition(currentPosition))
        {
            LetGo(dragAndDrop);
            Glide(node, TweenUI.Move(node, time).Global.To(targetVector), Complete);
        }
        else if (area != null)
        {
            SetShiftOrder(node, 0);
            InvokeRelations("Abort");
        }
        else
        {
            Glide(node, TweenUI.Move(node, time).To(startLocalPosition![dragAndDrop.index]), () => InvokeRelations("Abort"));
        }
    }

    /// <summary>Lifts all that a node shows, or lays it back.</summary>
    public virtual void SetShiftOrder(Node node, int order)
    {
        foreach (var element in node.ChildrenEnumerator.Prepend(node))
            element.meshComponent?.shiftSortingOrder = order;
        player.renderOrderManager.UpdateHierarchy(node);
    }

    private DragAndDrop? MakeDraggable(Node node, int index)
    {
        if (node.Alive()?.meshComponent is not { } mesh)
            return null;
        mesh.ColliderReferenceCount++;
        return node.SceneObject.Add(new DragAndDrop
        {
            index = index,
            node = node,
            dragAction = this,
            startPosition = startPosition![index],
            endPosition = targetVector,
            area = area,
        });
    }

    private void Settle(Node node, DragAndDrop draggable)
    {
        var glides = TweenUI.IsRunning(node, OwnTag);
        if (glides && draggable.Alive() == null)
            node.Transform.Position = targetVector;
        else if (area == null && (glides || draggable.dragging))
            node.Transform.LocalPosition = startLocalPosition![draggable.index];
    }

    /// <summary>It can't be carried any more.</summary>
    private void LetGo(DragAndDrop draggable)
    {
        if (draggable.dragging)
            SetShiftOrder(draggable.node, 0);
        draggable.node.meshComponent!.ColliderReferenceCount--;
        draggable.DestroyComponentNow();
    }

    private void Glide(Node node, TweenUI.Base way, Action then)
    {
        way.Ease(TweenUI.EaseType.easeOutQuad).OnStop(() => SetShiftOrder(node, 0)).OnComplete(then);
        Run(way, node, Tag, OwnTag);
    }
}
