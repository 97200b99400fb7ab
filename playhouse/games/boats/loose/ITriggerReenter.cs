namespace Playhouse.Games.Boats;

/// <summary>Something that may count as entering an area in which it already is.</summary>
public interface ITriggerReenter
{
    /// <summary>It was taken up since it entered. The area that answers clears it.</summary>
    bool CanReenterTrigger { get; set; }
}
