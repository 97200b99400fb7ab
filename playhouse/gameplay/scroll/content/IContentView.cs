namespace Playhouse.Gameplay;

/// <summary>One object of a scroll. The first calls may come before it woke, and far ones hear them while switched off.</summary>
public interface IContentView
{
    void SetIdOfObject(int id);

    /// <summary>A finger took hold of the content, or it sets out for a target.</summary>
    void OnStartScroll();

    /// <summary>The move is over; a snap may still follow.</summary>
    void OnEndScroll();

    /// <summary>It is the current object, after a layout or a move.</summary>
    void OnCenterPosition();

    /// <summary>Hands it what to call when it is tapped; again with every layout.</summary>
    void SubscribeToTap(ScrollToObject method);

    Transform GetTransform();
}
