using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What clothes, their rings and the hero tell each other, and which cloth moves: it is only one at a time.</summary>
/// <typeparam name="T">The game's own hub.</typeparam>
public abstract class ClothEvents<T> : SoleComponent<T> where T : ClothEvents<T>
{
    /// <summary>It comes in each frame, also while a cloth flies to the hero.</summary>
    public SceneEvent Move { get; } = new();

    /// <summary>The cloth that moves was worn until now.</summary>
    public SceneEvent MoveStartAppliedObject { get; } = new();

    /// <summary>A finger only tapped the cloth that moves, which was worn until now: the hero wears it again.</summary>
    public SceneEvent MoveCancelAppliedObject { get; } = new();

    public SceneEvent MoveTapStart { get; } = new();

    public SceneEvent MoveTapEnd { get; } = new();

    /// <summary>The hero has put the cloth on.</summary>
    public SceneEvent DropSuccess { get; } = new();

    /// <summary>The cloth has missed the hero.</summary>
    public SceneEvent DropFail { get; } = new();

    /// <summary>A cloth is back in its ring.</summary>
    public SceneEvent ReturnObject { get; } = new();

    /// <summary>A ring has turned, and nothing of it is in a hand.</summary>
    public SceneEvent ScrollMoveEnd { get; } = new();

    internal abstract SceneEvent DragStart { get; }

    internal abstract SceneEvent DragEnd { get; }

    /// <summary>The cloth that a finger has picked, until the hero has answered its drop.</summary>
    internal RingCloth<T>? MovingCloth { get; private set; }

    /// <summary>The one that flies by itself, to the hero or back. Until it is there, no other can be picked.</summary>
    internal RingCloth<T>? FlyingCloth { get; set; }

    internal bool IsFree => MovingCloth == null && FlyingCloth == null;

    protected override void OnWake() => Publish();

    public void SetCurrentMovingCloth(RingCloth<T> cloth) => MovingCloth = cloth;

    public void ResetCurrentMovingCloth() => MovingCloth = null;

    internal virtual void StartTap() => MoveTapStart.Raise();

    internal virtual void EndTap() => MoveTapEnd.Raise();

    /// <summary>The room goes, and with it whatever moves there. The hero stays, and must not wait for it.</summary>
    private protected void ForgetClothes()
    {
        if (MovingCloth != null)
            DragEnd.Raise();
        ResetCurrentMovingCloth();
        FlyingCloth = null;
    }
}
