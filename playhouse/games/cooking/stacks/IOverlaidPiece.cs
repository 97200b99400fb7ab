using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A piece that can lie on others. Its value says whether it was dropped right.</summary>
public interface IOverlaidPiece : IValueSetter<bool>
{
    /// <summary>Whether another piece may be put on it.</summary>
    bool CanAddOn { get; }

    void MoveTo(Vector2 target);

    SceneObject GetMainObject();

    /// <summary>Whether it may join a pile.</summary>
    bool CanOverlaidPiece();

    /// <summary>Called when the pile is full.</summary>
    void SetOverflowed();

    /// <param name="last">Whether the piece is the topmost.</param>
    void SetLast(bool last);
}
