namespace Playhouse.Games.Boats;

/// <summary>Something that answers fingers where it lies. Places are pixels of the screen.</summary>
public interface ITouchTarget
{
    /// <returns>True takes the finger until it is lifted.</returns>
    bool TouchBegan(Vector2 screenPosition, int fingerId);

    /// <summary>Called in every frame, also while the finger rests.</summary>
    void TouchMoved(Vector2 screenPosition, int fingerId);

    void TouchEnded(Vector2 screenPosition, int fingerId);

    void TouchCanceled(Vector2 screenPosition, int fingerId);

    /// <summary>Called after the end of a short touch that stayed where it was.</summary>
    void TouchClick(Vector2 screenPosition, int fingerId);

    /// <summary>A longer touch is no tap.</summary>
    float ClickSeconds => HeldFinger.ClickDelayMax;
}
