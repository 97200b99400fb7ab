namespace Stage;

/// <summary>
/// Orders everything below it, and on its own object, as one thing in the picture. Groups nest; switched off, it orders nothing.
/// </summary>
public class SortingGroup : Component, ISorted
{
    public int Order { get; set; }

    [NotCopied]
    public string SortingLayer
    {
        get => SortingLayers.NameOf(SortingLayerId);
        set => SortingLayerId = SortingLayers.IdOf(value);
    }

    public int SortingLayerId { get; set; }

    /// <summary>Has its place among all that the cameras see, whatever groups it is in.</summary>
    public bool SortsAtRoot { get; init; }

    /// <summary>Drawn after all cameras, with world units that are pixels of the picture.</summary>
    internal virtual bool IsOverlay => false;

    /// <summary>The one camera that sees it; null for all of them.</summary>
    internal virtual Camera? OnlyCamera => null;

    internal SortingNode Node { get; } = new();

    internal override void Enter() => SceneObject.Host.Painter.Sorting.Groups.Add(this);

    internal override void Leave()
    {
        SceneObject.Host.Painter.Sorting.Groups.Remove(this);
        Node.OnlyCamera = null;
    }
}
