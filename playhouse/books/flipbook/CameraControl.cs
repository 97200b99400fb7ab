namespace Playhouse.Books.FlipBook;

/// <summary>Flies the camera between the views of a book on the table.</summary>
public sealed class CameraControl : Component
{
    /// <summary>What it shows, and through what fingers reach the book.</summary>
    internal Camera rayCamera = null!;

    internal Cover cover = null!;
    internal Transform cameraWrapper = null!;
    internal Transform cameraTransform = null!;
    internal Transform rotator = null!;

    internal bool accelerometerEnabled = true;
    internal bool moveByHandEnabled = true;

    /// <summary>While it isn't 0, drags don't turn the view.</summary>
    internal int freezeMoveByHand;

    /// <summary>How many movements of the camera run.</summary>
    internal int cameraMoving;

    internal Vector3 targetPosition;
    internal Quaternion targetRotation = Quaternion.Identity;

    private CameraView _cameraView;

    public CameraView cameraView
    {
        get => _cameraView;
        set => _cameraView = value;
    }
}
