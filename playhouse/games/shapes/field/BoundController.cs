namespace Playhouse.Games.Shapes;

/// <summary>Puts the walls at the edges of the picture.</summary>
public sealed class BoundController : Component
{
    internal Transform? mLeft;
    internal Transform? mRight;
    internal Transform? mTop;
    internal Transform? mBottom;
    internal Camera? mCamera;

    protected override void OnWake() => UpdateBounds();

    /// <summary>Does nothing without a camera.</summary>
    public void UpdateBounds()
    {
        if (mCamera == null)
            return;
        Put(mLeft, (0, Screen.Height / 2f));
        Put(mRight, (Screen.Width, Screen.Height / 2f));
        Put(mTop, (Screen.Width / 2f, Screen.Height));
        Put(mBottom, (Screen.Width / 2f, 0));
    }

    /// <summary>Zero without a camera.</summary>
    /// <param name="screenPosition">A pixel of the picture.</param>
    /// <param name="bound">Gives the depth.</param>
    public Vector3 GetWorldPosition(Vector2 screenPosition, Transform bound) =>
        mCamera?.ToWorld(screenPosition, bound.Position.Z) ?? Vector3.Zero;

    private void Put(Transform? bound, Vector2 screenPosition) => bound?.Position = GetWorldPosition(screenPosition, bound);
}
