using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class TouchManager : SoleComponent<TouchManager>
{
    internal Camera mCamera = null!;
    internal int mTouchLayers;

    /// <summary>No finger moves or lets go of anything.</summary>
    public bool isPause { get; set; }

    protected override void OnWake() => Publish();
}
