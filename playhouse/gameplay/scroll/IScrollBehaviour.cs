namespace Playhouse.Gameplay;

/// <summary>What a scroll does with its content. Press positions are points of the world.</summary>
public interface IScrollBehaviour
{
    /// <summary>A move ended with another object nearest to the center.</summary>
    event Action<int>? ChangedCurrentObjectId;

    /// <summary>Chooses the object that the next layout puts into the center; nobody is told.</summary>
    void SetCurrentIdOfObject(int id);

    /// <summary>Lays the objects out; from then on they scroll.</summary>
    void SetContentRoot(Transform rootTransform, IContentHolder contentHolder);

    void SetScrollConfiguration(BaseScrollConfiguration scrollConfiguration);

    void OnBeginScroll(Vector2 pressPosition);

    void OnContinueScroll(Vector2 pressPosition);

    void OnEndScroll(Vector2 pressPosition);

    /// <summary>Moves on by an object for each notch of the mouse wheel; positive ones bring what is to the right, or below.</summary>
    void OnWheelScroll(int notches);

    /// <summary>Lays the objects out anew, after some came or went.</summary>
    void UpdateContent();
}
