using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Sends something through its places, and back to where it started.</summary>
public sealed class ToPositionMover : Component, IResettableBehaviour
{
    internal SequencedMoverAsync _mover = null!;

    public void Begin() => _mover.Visualize(CancellationToken.None).Forget();

    public void ResetToDefault() => _mover.ResetToDefault();
}
