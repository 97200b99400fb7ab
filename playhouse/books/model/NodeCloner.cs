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

    private static Table RecordOf(Node source)
    {
        var record = CopyOf(source.data);
        record["components"] = ComponentsOf(source);
        record["nodes"] = source.children.OfType<Node>().Select(RecordOf).ToList<object?>();
        return record;
    }

    /// <summary>Records drop their triangles once they are read, and sounds are loaded with the page: the node itself has both.</summary>
    private static Table ComponentsOf(Node source)
    {
        var records = source.meshComponent is { } shown
            ? new Table { [KindOf(shown)] = new Table { ["original"] = shown } }
            : CopyOf(source.data.GetTable("components") ?? []);
        if (source.audioComponent is { } heard)
            records["audio"] = new Table { ["original"] = heard };
        return records;
    }

    private static Table CopyOf(Table source)
    {
        var copy = new Table(source.Count);
        foreach (var (key, value) in source)
            copy[key] = value;
        return copy;
    }

    private static string KindOf(MeshComponent shown) => shown switch
    {
        FrameAnimationComponent => "frame_animation",
        ParticlesComponent => "particles",
        TapZoneComponent => "tapzone",
        _ => "mesh",
    };
}
