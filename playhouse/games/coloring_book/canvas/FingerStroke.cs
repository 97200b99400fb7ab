namespace Playhouse.Games.ColoringBook;

/// <summary>What one finger does on the sheet, from its press to its lift, with the tool and color that it began with.</summary>
internal abstract class FingerStroke
{
    /// <summary>Whether the stroke needs no more frames: the finger has lifted, and nothing spreads any more.</summary>
    public abstract bool IsOver { get; }

    /// <summary>What hangs at the finger until it lets go; null for tools that paint.</summary>
    public virtual Sprite? Held => null;

    /// <summary>
    /// Called in every frame until it <see cref="IsOver"/>, even while the finger rests or is beyond the edge of the paper.
    /// </summary>
    public abstract void Continue(Vector2 at, float seconds);

    /// <summary>Called when the finger has lifted, or was lost, at its last place.</summary>
    public abstract void Lift();

    /// <summary>Brings what still spreads to its end at once.</summary>
    public virtual void Finish() => Lift();

    /// <summary>A place on the edge of the color that spreads, by chance another at each call; null when there is none.</summary>
    public virtual Vector2? PickEdge() => null;
}
