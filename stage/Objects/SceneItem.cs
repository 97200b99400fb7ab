namespace Stage;

/// <summary>What scenes are made of: objects and their components.</summary>
public abstract class SceneItem : IDestroyable
{
    /// <summary>Never 0, never used again in this process.</summary>
    public int StableId { get; } = StableIds.Next();

    /// <summary>True once it was destroyed; ask with <c>Alive()</c>.</summary>
    public bool IsGone { get; internal set; }

    /// <summary>Its destruction has begun: it can't be switched on, moved or destroyed any more.</summary>
    internal bool IsGoing { get; set; }
}
