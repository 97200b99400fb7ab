namespace Playhouse.Books;

/// <summary>Makes second ones of nodes.</summary>
internal static class NodeCloner
{
    /// <summary>
    /// Makes one below an element, as its record has it at the start, with all nodes below it. The next reset of the element takes it away.
    /// </summary>
    public static Node CopyInto(this Node source, BaseBehaviour parent)
    {
        var copy = parent.CreateChild<Node>(RecordOf(source));
        (parent.instantiatedChildren ??= []).Add(copy);
        copy.Reset();
        return copy;
    }

    /// <summary>Takes a copy away, unless its parent's reset has done so.</summary>
    public static void RemoveCopy(this Node copy)
    {
        if (copy.Alive() == null)
            return;
        copy.parent?.instantiatedChildren?.Remove(copy);
        copy.SceneObject.Destroy();
    }

    /// <summary>What can be seen comes from the node itself, since its record has forgotten the triangles.</summary>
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
