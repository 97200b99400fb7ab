using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Fits a row between two markers in the world, and lets the landscape go along with it.</summary>
public sealed class SelectionScroll : Component
{
    /// <summary>What is scrolled.</summary>
    internal LayoutRect _content = null!;
    internal Transform _leftEdge = null!;
    internal Transform _rightEdge = null!;
    internal LayersWithOffset _layersWithOffset = null!;
    internal ScrollCornersSnap _scrollCornersSnap = null!;

    protected override void OnStart() => StartCoroutine(Fit(Camera.Main!));

    private IEnumerator<Wait> Fit(Camera camera)
    {
        camera.Transform.SetPositionX(_leftEdge.Position.X + camera.HalfWidth);
        yield return Wait.EndOfFrame;
        _scrollCornersSnap.SnapToCorners();
        _content.ExtraSize = (camera.ToScreen(_rightEdge.Position).X - camera.ToScreen(_leftEdge.Position).X, 0);
        _layersWithOffset.SetupTarget(_content);
    }
}
