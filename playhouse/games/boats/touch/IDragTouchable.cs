namespace Playhouse.Games.Boats;

/// <summary>Something that a finger takes along. Places are pixels of the screen.</summary>
public interface IDragTouchable
{
    void OnTouchBegan(Vector3 screenPosition, int fingerId);

    /// <summary>Called in every frame, also while the finger rests.</summary>
    void OnTouchMoved(Vector3 screenPosition, int fingerId);

    void OnTouchEnded(Vector3 screenPosition, int fingerId);

    /// <summary>Called after the end of a short touch that stayed where it was.</summary>
    void OnClick();

    /// <summary>A longer touch is no tap.</summary>
    float ClickSeconds => HeldFinger.ClickDelayMax;

    /// <summary>It takes touches now.</summary>
    bool IsEnabled();
}
