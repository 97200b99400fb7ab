namespace Playhouse.Books;

/// <summary>Copies nodes, with all that lies below them.</summary>
internal static class NodeCloner
{
    /// <summary>Adds a copy below an element, in the state of the node's record. The next reset of that element removes it.</summary>
    public static Node CopyInto(this Node source, BaseBehaviour parent)
    {
        var copy = parent.CreateChild<Node>(RecordOf(source));
        (parent.instantiatedChildren ??= []).Add(copy);
        copy.Reset();
        return copy;
    }

    /// <summary>Removes a copy, unless its parent's reset has done so.</summary>
    public static void RemoveCopy(this Node copy)
    {
        if (copy.Alive() == null)
            return;
        copy.parent?.instantiatedChildren?.Remove(copy);
        copy.SceneObject.Destroy();
    }

    /// <summary>The node's record, with the mesh taken from the node itself: records drop their triangles once they are read.</summary>
    private static Table RecordOf(Node source)
    {
        var record = new Table(source.data.Count);
        foreach (var (key, value) in source.data)
            record[key] = value;
        if (source.meshComponent is { } shown)
            record["components"] = new Table { [KindOf(shown)] = new Table { ["original"] = shown } };
        record["nodes"] = source.children.OfType<Node>().Select(RecordOf).ToList<object?>();
        return record;
    }

    private static string KindOf(MeshComponent shown) => shown switch
    {
        FrameAnimationComponent => "frame_animation",
        ParticlesComponent => "particles",
        TapZoneComponent => "tapzone",
        _ => "mesh",
    };
}
